import UXCam, { type Configuration } from 'react-native-ux-cam';
import { env } from '@/platform/env';

export interface SessionRecording {
  start: () => void;
  tagScreen: (name: string) => void;
  setUserIdentity: (identity: string) => void;
  /** A property without a value is left as it is. */
  setUserProperty: (name: string, value?: string | number | null) => void;
  logEvent: (event: string, properties?: object) => void;
  /** Leaves out all that is on the screen, until it is told otherwise. */
  hideScreen: (isHidden: boolean) => void;
}

/** Without an application key the service's code is never even loaded. */
const isOn = env.UX_CAM !== '';

/** What the package calls `OcclusionType.OccludeAllTextFields`, and doesn't hand out. */
const ALL_TEXT_FIELDS = 1;

export const sessionRecording: SessionRecording = {
  start() {
    if (!isOn) return;
    // The phones' part knows the last option, its types don't.
    const configuration: Configuration & { enableImprovedScreenCapture: boolean } = {
      userAppKey: env.UX_CAM,
      enableAutomaticScreenNameTagging: false,
      enableImprovedScreenCapture: true,
      // Passwords, codes, bank accounts and identity numbers are typed on many screens: no field is recorded.
      occlusions: [{ type: ALL_TEXT_FIELDS }],
    };
    UXCam.optIntoSchematicRecordings();
    UXCam.startWithConfiguration(configuration);
  },
  tagScreen(name) {
    if (isOn) UXCam.tagScreenName(name);
  },
  setUserIdentity(identity) {
    if (isOn) UXCam.setUserIdentity(identity);
  },
  setUserProperty(name, value) {
    if (isOn && value !== undefined && value !== null) UXCam.setUserProperty(name, value);
  },
  logEvent(event, properties) {
    if (isOn) UXCam.logEvent(event, properties ?? null);
  },
  hideScreen(isHidden) {
    if (isOn) UXCam.occludeSensitiveScreen(isHidden);
  },
};
