/*
 * Checks which services an event reaches, in which order, and that a failing one never troubles
 * the caller. The services' calls are read back from `outside.calls`.
 */
import { outside } from '@/platform/outside/standIn';
import { logUXcam, trackEvent } from './analytics';

const told = () => outside.calls.map(({ service, call, args }) => [`${service}.${call}`, ...args]);
// Also clears the failures set by `outside.fail`, which would otherwise reach into the next test.
beforeEach(() => outside.reset());

type Destinations = Parameters<typeof trackEvent>[2];
test.each<[Destinations, string[]]>([
  [undefined, ['appsFlyer']],
  [true, ['appsFlyer']],
  ['customer_io', ['customerIo', 'appsFlyer']],
  [
    ['mixpanel', 'appsflyer', 'uxcam'],
    ['mixpanel', 'uxCam', 'appsFlyer'],
  ],
])('an event for %j', async (destinations, services) => {
  await trackEvent('zavlo_order_add', { total: 5 }, destinations);
  // Attribution comes last and once, even when `appsflyer` is chosen: `deliver` has no branch for
  // that name.
  expect(outside.calls.map(({ service }) => service)).toEqual(services);
  for (const { args } of outside.calls) expect(args).toEqual(['zavlo_order_add', expect.objectContaining({ total: 5 })]);
});

// A failure of `uxCam` is caught on its own, so the rest go on. One of `mixpanel` ends the loop:
// `customerIo` and `appsFlyer` get nothing. The failing service is still listed, as `record` keeps
// a call before it throws.
test.each<[failing: string, reached: string[]]>([
  ['uxCam.logEvent', ['uxCam', 'mixpanel', 'customerIo', 'appsFlyer']],
  ['mixpanel.track', ['uxCam', 'mixpanel']],
  ['appsFlyer.logEvent', ['uxCam', 'mixpanel', 'customerIo', 'appsFlyer']],
])('the caller never learns that %s failed', async (failing, reached) => {
  outside.fail(failing);
  await expect(trackEvent('zavlo_login', undefined, ['uxcam', 'mixpanel', 'customer_io'])).resolves.toBeUndefined();
  expect(outside.calls.map(({ service }) => service)).toEqual(reached);
});

test('session recording', () => {
  logUXcam('tagScreen', { screenName: 'ORDERS' });
  logUXcam('userIdentity', { user: 'ada@shop.example' });
  // Without a kind, the default `userProperty` applies.
  logUXcam(undefined, { userProperty: { propertyName: 'plan', value: 'pro' } });
  expect(told()).toEqual([
    ['uxCam.tagScreen', 'ORDERS'],
    ['uxCam.setUserIdentity', 'ada@shop.example'],
    ['uxCam.setUserProperty', 'plan', 'pro'],
  ]);
});
