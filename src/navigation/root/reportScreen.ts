import { startEvents } from '@/constants/startEvents';
import { logUXcam, trackEvent } from '@/services/analytics';

/** Tells the outside services of a change of screen, by the route's own name. Gives the name that counts as reported from then on. */
export function reportScreen(name: string | undefined, reported: string | undefined): string | undefined {
  try {
    if (name === undefined) throw new Error('No current route');
    if (name !== reported) {
      void trackEvent(`screen_view_${name.toLowerCase()}`, { screen_name: name }, true);
      logUXcam('tagScreen', { screenName: name });
    }
    return name;
  } catch (error) {
    const text = error instanceof Error ? JSON.stringify({ message: error.message }) : JSON.stringify(error);
    void trackEvent(startEvents.ZAVLO_ANALYTICS_ERROR, { error: text?.slice(0, 100) });
    return reported;
  }
}
