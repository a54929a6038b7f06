/*
 * Records what the app tells the attribution service instead of sending it, and passes emitted
 * links on to the listener. No developer key is asked for here, so calls are recorded even where a
 * phone would skip them.
 */
import type { Attribution } from './appsFlyer';
import { outside } from './standIn';

/** A link arrives by `outside.emit('appsFlyer.deepLink', { deepLinkStatus: 'FOUND', data: { deep_link_value: 'orders_tab' } })`. */
export const attribution: Attribution = {
  start: () => {
    outside.record('appsFlyer', 'start');
  },
  logEvent: async (event, properties) => {
    outside.record('appsFlyer', 'logEvent', event, properties);
  },
  setCustomerUserId: (id) => {
    outside.record('appsFlyer', 'setCustomerUserId', id);
  },
  setPushToken: (token) => {
    outside.record('appsFlyer', 'setPushToken', token);
  },
  onDeepLink: (listener) => outside.on('appsFlyer.deepLink', listener),
};
