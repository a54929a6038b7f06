import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';

/** Counts a step towards a payment terminal: `trackTerminal('ZAVLO_GET_TERMINAL_ACTION')`. */
export function trackTerminal(event: keyof typeof AnalyticsConstants): void {
  void trackEvent(AnalyticsConstants[event], {}, ['customer_io', 'mixpanel', 'uxcam']);
}
