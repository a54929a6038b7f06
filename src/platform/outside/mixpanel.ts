import { Mixpanel } from 'mixpanel-react-native';
import { env } from '@/platform/env';

export interface ProductAnalytics {
  track: (event: string, properties?: object) => void;
  identify: (id: string) => void;
  setPeople: (properties: Record<string, unknown>) => void;
}

/** Without a project key the service stays off: every call does nothing. */
function start(): ProductAnalytics {
  if (!env.MIXPANEL_PROJECT_KEY) return { track: () => {}, identify: () => {}, setPeople: () => {} };
  const client = new Mixpanel(env.MIXPANEL_PROJECT_KEY, true);
  client.init().catch(() => {});
  client.registerSuperProperties({ Source: 'App' });
  client.setLoggingEnabled(true);
  return {
    track: (event, properties) => client.track(event, properties),
    identify: (id) => { client.identify(id).catch(() => {}); },
    setPeople: (properties) => client.getPeople().set(properties),
  };
}

export const mixpanelInstance = start();
