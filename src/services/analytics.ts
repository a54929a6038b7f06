import { attribution } from '@/platform/outside/appsFlyer';
import { customerMessaging } from '@/platform/outside/customerIo';
import { mixpanelInstance } from '@/platform/outside/mixpanel';
import { sessionRecording } from '@/platform/outside/uxCam';
import { hideSecretsIn } from '@/utils/secrets';

export const AnalyticsTool = { MIXPANEL: 'mixpanel', APPSFLYER: 'appsflyer', CUSTOMER_IO: 'customer_io', UXCAM: 'uxcam' } as const;
type Destination = (typeof AnalyticsTool)[keyof typeof AnalyticsTool];

function deliver(destination: Destination, event: string, properties?: object) {
  if (destination === 'mixpanel') mixpanelInstance.track(event, properties);
  if (destination === 'customer_io') customerMessaging.track(event, properties);
  if (destination === 'uxcam') {
    try {
      sessionRecording.logEvent(event, properties);
    } catch {
      // Recording is the least of them: the others still get the event.
    }
  }
}

/**
 * Sends one event to the chosen services and always to the attribution service. A plain function: its caller never
 * sees it fail. `true` chooses none.
 */
export async function useAnalytics(event: string, properties?: object, destinations: Destination[] | Destination | true = []): Promise<void> {
  try {
    for (const destination of Array.isArray(destinations) ? destinations : [destinations]) {
      if (destination !== true) deliver(destination, event, properties);
    }
    // It gets every event, also those that carry somebody's record, and has no use for an e-mail address.
    await attribution.logEvent(event, hideSecretsIn(properties) as object | undefined);
  } catch {
    // Statistics never stand in the way of what they count.
  }
}

/** The same function under a name that the linter doesn't take for a hook. */
export { useAnalytics as trackEvent };

export const UXCAM_TYPES = { userProperty: 'userProperty', tagScreen: 'tagScreen', userIdentity: 'userIdentity' } as const;
interface RecordingData {
  screenName?: string;
  /** The e-mail address. */
  user?: string;
  userProperty?: { propertyName: string; value?: string | number | null };
}

/** Tells the session recording which screen is shown, who uses the app, or something about the user. */
export function logUXcam(kind: keyof typeof UXCAM_TYPES = 'userProperty', { screenName = '', user = '', userProperty }: RecordingData): void {
  if (kind === 'tagScreen') sessionRecording.tagScreen(screenName);
  else if (kind === 'userIdentity') sessionRecording.setUserIdentity(user);
  else if (userProperty) sessionRecording.setUserProperty(userProperty.propertyName, userProperty.value);
}
