/*
 * Records analytics calls instead of sending them, and adds the source to events as the phone's
 * client would.
 */
import type { ProductAnalytics } from './mixpanel';
import { outside } from './standIn';

const superProperties = { Source: 'App' };

export const mixpanelInstance: ProductAnalytics = {
  track: (event, properties) => {
    // The event's own properties come last, so one named `Source` would win.
    outside.record('mixpanel', 'track', event, { ...superProperties, ...properties });
  },
  identify: (id) => {
    outside.record('mixpanel', 'identify', id);
  },
  setPeople: (properties) => {
    outside.record('mixpanel', 'setPeople', properties);
  },
  forget: () => {
    outside.record('mixpanel', 'forget');
  },
};
