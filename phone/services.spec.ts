/*
 * Checks how the app deals with the services and system events around it: which services start,
 * which screen a push or a link opens, and how live events connect. The tests start a phone with
 * the environment and modules of their case, mostly let its clock pass so that waiting work gets
 * done, and then read the noted calls, the open screen or the errors. What launches a closed app
 * is an answer that a module holds ready at the start; what reaches a running one is sent through
 * `emit` or `emitFrom`.
 */
import { expect, test } from '@playwright/test';
import { expectNoFlaws } from './flaws';
import { textsOn } from './hands';
import { memoryOf, servicesOn, startPhone } from './merchant';

/** By which call each service starts. */
const starts = [
  'RNSentry.initNativeSdk',
  'MixpanelReactNative.initialize',
  'RNAppsFlyer.initSdkWithPromise',
  'NativeCustomerIO.initialize',
  'RNUxcam.startWithConfiguration',
  'RNFreshchatSdk.init',
  'RNGoogleSignin.configure',
];

test('every outside service starts when it has its key, and none without one', async () => {
  // Starts a phone of its own for each environment and expects no errors, so a missing key mustn't
  // make the app fail either. Calls come back under one name, such as `RNSentry.initNativeSdk`.
  const callsWith = async (env: Record<string, string>) => {
    // The token that the services are expected to receive further down; a call without an answer
    // would give them undefined.
    const modules = { ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'push-token' } };
    const { calls, clock, errors } = await startPhone('busy', { env, modules });
    await clock.pass(2000);
    expect(errors).toEqual([]);
    return calls.map(({ module, call, args }) => ({ name: `${module}.${call}`, args }));
  };
  const calls = await callsWith(servicesOn);
  // The filter runs over `starts`, so the order in which services start doesn't matter, and a
  // failure shows which one is missing.
  expect(starts.filter((start) => calls.some(({ name }) => name === start))).toEqual(starts);
  // Nothing that is typed shows in a recorded session.
  expect(calls.find(({ name }) => name === 'RNUxcam.startWithConfiguration')!.args[0]).toMatchObject({ occlusions: [{ type: 1 }] });
  // The question for notifications comes once, and only when they have a channel.
  const asked = calls.filter(({ name }) => /setNotificationChannelAsync|NotificationPermissionsModule\.request/.test(name));
  // Comparing the whole list settles number and order at once: a second request would add a row,
  // and one before the channel would swap them.
  expect(asked.map(({ name, args }) => [name.split('.')[1], args[0]])).toEqual([
    ['setNotificationChannelAsync', 'news'],
    ['requestPermissionsAsync', undefined],
  ]);

  // Whoever sends pushes knows where to, and so does the service that notices when the app is removed.
  for (const call of ['RNFreshchatSdk.setPushRegistrationToken', 'NativeCustomerIO.registerDeviceToken', 'RNAppsFlyer.updateServerUninstallToken'])
    expect(calls.find(({ name }) => name === call)?.args[0]).toBe('push-token');

  const without = (await callsWith({})).map(({ name }) => name);
  expect(starts.filter((start) => without.includes(start))).toEqual([]);
});

/** A notification as Android tells of it when the system has shown it: all that was sent but its own title and text. */
const shownBySystem = (data: { title?: string; [name: string]: string | undefined }) => ({
  date: Date.now(),
  request: { identifier: 'push', trigger: { type: 'push', channelId: null }, content: { title: data.title ?? null, data: { from: '123', ...data } } },
});
/**
 * The `CIO-Delivery` names are what `onMessageReceived` below looks for in a message; an order has
 * none, so it is answered with false.
 */
const campaign = { 'CIO-Delivery-ID': 'd', 'CIO-Delivery-Token': 't', route: 'CUSTOMERS' };

// Each row gives a name, the data sent, the screen that a tap has to open and the texts that have
// to show there. Three tests run for each: tapped while closed, tapped while behind others, and
// arriving in front.
for (const [name, data, opened, told] of [
  ['an order', { order_id: '5000' }, 'ORDER_DETAILS', []],
  ['a campaign', { ...campaign, title: 'New here?', body: 'Your customers wait' }, 'CUSTOMERS', ['New here?', 'Your customers wait', 'Okay']],
  ['a campaign without its texts', campaign, 'CUSTOMERS', []],
] as const) {
  // Built once per row while the tests are being collected, so its date is Node's time and not the
  // phone's. For the order, the content becomes { title: null, data: { from: '123', order_id:
  // '5000' } }.
  const push = { actionIdentifier: 'expo.modules.notifications.actions.DEFAULT', notification: shownBySystem(data) };
  const start = (launchedBy: object | null) =>
    startPhone('busy', {
      env: servicesOn,
      modules: {
        ExpoNotificationsEmitter: { getLastNotificationResponse: () => launchedBy },
        NativeCustomerIOMessagingPush: { onMessageReceived: async (message: object) => JSON.stringify(message).includes('CIO-Delivery') },
      },
    });

  for (const [where, launchedBy] of [
    ['is closed', push],
    ['is behind others', null],
  ] as const) {
    test(`the push of ${name}, tapped while the app ${where}`, async () => {
      const phone = await start(launchedBy);
      // Events aren't kept for later listeners, so this one has to wait until the app has started.
      // A closed app finds the push through `getLastNotificationResponse` instead.
      if (!launchedBy) phone.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', push);
      await phone.clock.pass(2000);
      expect(phone.screens.current()).toBe(opened);
      // Other texts on the screen are left out, but order and repeats count. A campaign without
      // texts mustn't even show the button.
      expect(textsOn(phone).filter((text) => ['New here?', 'Your customers wait', 'Okay'].includes(text))).toEqual(told);
    });
  }

  test(`the push of ${name}, while the app is in front`, async () => {
    const phone = await start(null);
    // Only the notification is sent, without an action, since nobody has tapped it. The app has to
    // stay where it is.
    phone.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotification', push.notification);
    await phone.clock.pass(2000);
    expect([phone.screens.current(), phone.errors]).toEqual(['HOME_TAB', []]);
  });
}

const invitation = 'https://join.example/staff?action=VerifyStaff&email=amina%40example.com&store=Adunni&token=welcome';

test('the link of an invitation opens the closed app, and one that runs', async () => {
  const closed = await startPhone(null, { modules: { IntentAndroid: { getInitialURL: async () => invitation } } });
  expect(closed.screens.current()).toBe('VERIFY_STAFF');
  await expectNoFlaws(closed);
  const running = await startPhone('busy');
  // A running app hears of a link by this event; the closed one above asked `getInitialURL`.
  running.emit('url', { url: invitation });
  await running.clock.pass(1000);
  expect(running.screens.current()).toBe('VERIFY_STAFF');
});

test('what Android hands over again at a later start is not followed twice', async () => {
  const push = { actionIdentifier: 'expo.modules.notifications.actions.DEFAULT', notification: shownBySystem({ order_id: '5000' }) };
  // Returns the map that the app wrote to along with the screen, so that the next start can be
  // given what this one kept.
  const start = async (modules: Record<string, Record<string, unknown>>, known: Map<string, string>) => {
    const { kept, secrets } = await memoryOf('busy');
    // `root` stays as `memoryOf` gives it, so what the earlier run wrote under that key doesn't
    // carry over; everything else it kept does.
    for (const [key, text] of known) if (key !== 'root') kept.set(key, text);
    const phone = await startPhone(null, { modules, kept, secrets });
    await phone.clock.pass(2000);
    return [phone.screens.current(), kept] as const;
  };
  for (const [modules, opened] of [
    [{ IntentAndroid: { getInitialURL: async () => invitation } }, 'VERIFY_STAFF'],
    [{ ExpoNotificationsEmitter: { getLastNotificationResponse: () => push } }, 'ORDER_DETAILS'],
  ] as const) {
    // Both starts get the same modules and thus the same link or push. Only the memory differs:
    // empty-handed, the first opens `VERIFY_STAFF`, say, and the second, knowing what the first
    // kept, has to stay on `HOME_TAB`.
    const [first, known] = await start(modules, new Map());
    const [second] = await start(modules, known);
    expect([first, second]).toEqual([opened, 'HOME_TAB']);
  }
});

test('a link of the attribution service opens its screen', async () => {
  const phone = await startPhone('busy', { env: servicesOn });
  // The data arrives as JSON text, not as an object. It names two places, and the more exact
  // `screen` has to win over `deep_link_value`.
  phone.emit('onDeepLinking', JSON.stringify({ deepLinkStatus: 'FOUND', status: 'success', data: { deep_link_value: 'more_tab', screen: 'DISCOUNTS' } }));
  await phone.clock.pass(1000);
  expect(phone.screens.current()).toBe('DISCOUNTS');
});

test('live events come over a secured connection where the phone allows no other', async () => {
  const phone = await startPhone('busy', { env: { EXPO_PUBLIC_PUSHER_HOST: 'live.example', EXPO_PUBLIC_PUSHER_KEY: 'key' } });
  await phone.clock.pass(3000);
  // The query is cut off, so the comparison covers only scheme, host, port and path.
  const addresses = phone.calls
    .filter(({ module, call }) => module === 'WebSocketModule' && call === 'connect')
    .map(({ args }) => (args[0] as string).split('?')[0]);
  // The order matters, plain first and then secured; attempts after the second don't.
  expect(addresses.slice(0, 2)).toEqual(['ws://live.example:80/app/key', 'wss://live.example:443/app/key']);
});
