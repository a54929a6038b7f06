/*
 * Records the calls to the messaging service instead of making them. Calls before the start are
 * recorded too, which a phone would drop; only the question about a push depends on the start.
 */
import type { CustomerMessaging } from './customerIo';
import { outside } from './standIn';

let isStarted = false;

export const customerMessaging: CustomerMessaging = {
  start: () => {
    isStarted = true;
    outside.record('customerIo', 'start');
  },
  identify: (email, attributes) => {
    outside.record('customerIo', 'identify', email, attributes);
  },
  forget: () => {
    outside.record('customerIo', 'forget');
  },
  setProfileAttributes: (attributes) => {
    outside.record('customerIo', 'setProfileAttributes', attributes);
  },
  track: (event, properties) => {
    outside.record('customerIo', 'track', event, properties);
  },
  setPushToken: (token) => {
    outside.record('customerIo', 'setPushToken', token);
  },
  // Before the start this is false and records nothing; afterwards only an answer of exactly true
  // counts.
  isOwnPush: async (message) => isStarted && outside.record('customerIo', 'isOwnPush', message) === true,
};
