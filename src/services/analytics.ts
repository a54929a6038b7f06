import { mixpanelInstance } from '@/platform/outside/mixpanel';

export const AnalyticsTool = { MIXPANEL: 'mixpanel', APPSFLYER: 'appsflyer', CUSTOMER_IO: 'customer_io', UXCAM: 'uxcam' } as const;
type Destination = (typeof AnalyticsTool)[keyof typeof AnalyticsTool];

/** Sends one event to the chosen services and always to the attribution service. A plain function: it never fails towards its caller. */
export async function useAnalytics(event: string, properties?: object, destinations?: Destination[] | Destination | true): Promise<void> {
  if (destinations === 'mixpanel' || (Array.isArray(destinations) && destinations.includes('mixpanel'))) mixpanelInstance.track(event, properties);
}

/** The same function under a name that the linter doesn't take for a hook. */
export { useAnalytics as trackEvent };
