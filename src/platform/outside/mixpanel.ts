/*
 * Sends events and user properties to Mixpanel through one client, which is made when this module
 * is first imported. With no project key the same interface is filled with empty functions, so
 * callers needn't check.
 */
import { Mixpanel } from 'mixpanel-react-native';
import { env } from '@/platform/env';

export interface ProductAnalytics {
  track: (event: string, properties?: object) => void;
  identify: (id: string) => void;
  setPeople: (properties: Record<string, unknown>) => void;
  forget: () => void;
}

/** Without a project key the service stays off: every call does nothing. */
function start(): ProductAnalytics {
  if (!env.MIXPANEL_PROJECT_KEY) return { track: () => {}, identify: () => {}, setPeople: () => {}, forget: () => {} };
  const client = new Mixpanel(env.MIXPANEL_PROJECT_KEY, true);
  // A failed start is swallowed, since nobody waits for it.
  client.init().catch(() => {});
  // Super properties go along with each later event, so `track` needn't add the source itself.
  const describe = () => client.registerSuperProperties({ Source: 'App' });
  describe();
  client.setLoggingEnabled(true);
  return {
    track: (event, properties) => client.track(event, properties),
    identify: (id) => {
      client.identify(id).catch(() => {});
    },
    setPeople: (properties) => client.getPeople().set(properties),
    forget: () => {
      client.reset();
      // The reset takes them too.
      describe();
    },
  };
}

export const mixpanelInstance = start();
