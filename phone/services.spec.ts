import { expect, test } from '@playwright/test';
import { textsOn } from './hands';
import { servicesOn, startPhone } from './merchant';

/** By which call each service starts. */
const starts = [
  'RNSentry.initNativeSdk', 'MixpanelReactNative.initialize', 'RNAppsFlyer.initSdkWithPromise', 'NativeCustomerIO.initialize', 'RNUxcam.startWithConfiguration',
  'RNFreshchatSdk.init', 'RNGoogleSignin.configure',
];

test('every outside service starts when it has its key, and none without one', async () => {
  const startedWith = async (env: Record<string, string>) => {
    const phone = await startPhone('busy', { env });
    await phone.clock.pass(2000);
    expect(phone.errors).toEqual([]);
    return starts.filter((name) => phone.calls.some(({ module, call }) => `${module}.${call}` === name));
  };
  expect(await startedWith(servicesOn)).toEqual(starts);
  expect(await startedWith({})).toEqual([]);
});

/** A push as Android's notifications tell of it. */
const pushOf = (data: object, title: string | null = null) => ({
  date: Date.now(), request: { identifier: 'push', trigger: { type: 'push', channelId: null }, content: { title, data: { from: '123', ...data } } },
});
const tap = (notification: object) => ({ actionIdentifier: 'expo.modules.notifications.actions.DEFAULT', notification });

for (const [name, data, title, shown] of [
  ['an order', { order_id: '5000' }, 'New order', { screen: 'ORDER_DETAILS' }],
  ['a campaign', { 'CIO-Delivery-ID': 'd', 'CIO-Delivery-Token': 't', route: 'CUSTOMERS' }, 'New here?', { screen: 'CUSTOMERS', text: 'New here?' }],
] as const) {
  const settings = {
    env: servicesOn,
    modules: { NativeCustomerIOMessagingPush: { onMessageReceived: async (message: object) => JSON.stringify(message).includes('CIO-Delivery') } },
  };
  const push = tap(pushOf(data, title));

  test(`the push of ${name}, tapped while the app is closed`, async () => {
    const phone = await startPhone('busy', { ...settings, modules: { ...settings.modules, ExpoNotificationsEmitter: { getLastNotificationResponse: () => push } } });
    await phone.clock.pass(2000);
    expect(phone.screens.current()).toBe(shown.screen);
    if ('text' in shown) expect(textsOn(phone)).toContain(shown.text);
  });

  test(`the push of ${name}, tapped while the app is behind others`, async () => {
    const phone = await startPhone('busy', settings);
    phone.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', push);
    await phone.clock.pass(2000);
    expect(phone.screens.current()).toBe(shown.screen);
    if ('text' in shown) expect(textsOn(phone)).toContain(shown.text);
  });

  test(`the push of ${name}, while the app is in front`, async () => {
    const phone = await startPhone('busy', settings);
    phone.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotification', push.notification);
    await phone.clock.pass(2000);
    expect(phone.screens.current()).toBe('HOME_TAB');
    expect(phone.errors).toEqual([]);
  });
}
