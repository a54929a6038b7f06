/*
 * Records the calls for session recording, each under the service name `uxCam`, which
 * `outside.fail('uxCam.logEvent')` also uses.
 */
import { outside } from './standIn';
import type { SessionRecording } from './uxCam';

export const sessionRecording: SessionRecording = {
  start: () => {
    outside.record('uxCam', 'start');
  },
  tagScreen: (name) => {
    outside.record('uxCam', 'tagScreen', name);
  },
  setUserIdentity: (identity) => {
    outside.record('uxCam', 'setUserIdentity', identity);
  },
  setUserProperty: (name, value) => {
    // An empty value is recorded too, whereas on phones null and undefined are skipped.
    outside.record('uxCam', 'setUserProperty', name, value);
  },
  logEvent: (event, properties) => {
    outside.record('uxCam', 'logEvent', event, properties);
  },
  hideScreen: (isHidden) => {
    outside.record('uxCam', 'hideScreen', isHidden);
  },
};
