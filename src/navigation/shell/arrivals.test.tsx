/*
 * Runs the whole navigator with the outside services faked, and checks where a link or a tapped
 * push leads. Each test emits an event through `outside`, as the service would, then reads the
 * navigation state, the store or the recorded service calls. The app must be drawn before an event
 * is emitted, because the services mount only after the first screen.
 */
import { setStoreSetupStatus } from '@/state/global/actions';
import { backEnd, dispatch, later, outside, press, run, screen, showAlone, store } from '@/testing';
import { navigateToRoute, navigationRef } from '../core/navigate';
import { RootNavigator } from '../RootNavigator';
import { ErrorBoundary } from './ErrorBoundary';
import { SDKProvider } from './SDKProvider';

/**
 * Gives the recorded calls of the named services as "service.call", in the order they were made.
 */
const calls = (...services: string[]) => outside.calls.filter(({ service }) => services.includes(service)).map(({ service, call }) => `${service}.${call}`);
const popup = () => store.getState().global.showNotificationPopupModal.visible;
const order = { id: 5 };

type State = { index?: number; routes: { name: string; state?: State }[] };
/** The tab in view with the screens in it, those above the tabs, and what the last one was given. Whatever arrives, the app stays. */
function shown(): [string, unknown] {
  // `ErrorBoundary` would turn a crash into its own page, so without this check a failed screen
  // could pass unnoticed.
  expect(screen.queryByText('Something went wrong')).toBeNull();
  // The navigators are nested: the root's first route holds the container, and the container's
  // first route holds the tabs. Whatever follows in the container lies above the tabs.
  const container = (navigationRef.getRootState() as State).routes[0]!.state!;
  const tabs = container.routes[0]!.state!;
  const tab = tabs.routes[tabs.index!]!;
  // Joined from bottom to top, as in "ORDERS_TAB ORDERS ORDER_DETAILS". The text doesn't tell
  // whether the last screen lies within the tab or above the tabs.
  const names = [tab, ...(tab.state?.routes ?? []), ...container.routes.slice(1)].map(({ name }) => name.trim());
  return [names.join(' '), navigationRef.getCurrentRoute()?.params];
}

beforeEach(async () => {
  // A screen whose record doesn't come stays open.
  backEnd({ 'GET orders/5': { order }, '*': later() });
  await showAlone(
    <ErrorBoundary>
      <SDKProvider>
        <RootNavigator />
      </SDKProvider>
    </ErrorBoundary>,
  );
  // Drops what the services were called with while starting, so that an empty list in a test means
  // that the event itself caused no call.
  outside.calls.length = 0;
});

describe('a link', () => {
  // Emits what AppsFlyer reports for a link; the status is a separate field, so a value can arrive
  // with a link that wasn't found.
  const follow = (data: unknown, deepLinkStatus = 'FOUND') => run(() => outside.emit('appsFlyer.deepLink', { deepLinkStatus, data }));

  // The params are compared whole, so what is left out counts as much as what arrives: the text
  // '7' becomes the number 7, '../settings' and `bodyStyle` don't come through, and 'ab-1' stays
  // text.
  test.each<[string, object, ReturnType<typeof shown>]>([
    ['a tab', { deep_link_value: 'orders_tab' }, ['ORDERS_TAB ORDERS', undefined]],
    ['a route by its registered name', { deep_link_value: 'delete_account' }, ['HOME_TAB DELETE_ACCOUNT', { deep_link_value: 'delete_account' }]],
    [
      'a second route',
      { deep_link_value: 'orders_tab', deep_link_sub1: 'ORDER_DETAILS', id: '7' },
      ['ORDERS_TAB ORDERS ORDER_DETAILS', { deep_link_value: 'orders_tab', deep_link_sub1: 'ORDER_DETAILS', id: 7 }],
    ],
    [
      'a screen within a tab, with the tab’s own beneath it',
      { deep_link_value: 'more_tab', screen: 'DISCOUNTS' },
      ['MORE_TAB MORE DISCOUNTS', { deep_link_value: 'more_tab', screen: 'DISCOUNTS' }],
    ],
    [
      'a screen without what is no id and no style',
      { deep_link_value: 'delete_account', id: '../settings', bodyStyle: 'x', store_id: 'ab-1' },
      ['HOME_TAB DELETE_ACCOUNT', { deep_link_value: 'delete_account', store_id: 'ab-1' }],
    ],
  ])('opens %s', async (_, data, expected) => {
    await follow(data);
    expect(shown()).toEqual(expected);
  });

  // The optional third entry is the status, 'FOUND' where a row gives none. The word 'constructor'
  // is there because every plain object inherits a property of that name, so a careless lookup
  // would find something.
  test.each<[string, unknown, string?]>([
    ['nothing', undefined],
    ['no value', {}],
    ['a value that is no text', { deep_link_value: 7 }],
    ['an unknown value', { deep_link_value: 'constructor' }],
    ['a misspelt call for help', { deep_link_value: 'Open_support' }],
    ['a value that was not found', { deep_link_value: 'orders_tab' }, 'NOT_FOUND'],
    ['an unknown second route', { deep_link_value: 'home_tab', deep_link_sub1: 'order_details' }],
    ['an unknown screen of the tabs', { deep_link_value: 'main_tabs', screen: 'HOME' }],
    ['the navigator’s own fields', { deep_link_value: 'main_tabs', state: 'x', initial: 'x', path: 'x', pop: 'x', merge: 'x', key: 'x' }],
    ['a payment page in a state of the navigators', { deep_link_value: 'main_tabs_container', state: { routes: [{ name: 'PAYSTACK_WEBVIEW' }] } }],
    ['a payment page', { deep_link_value: 'paystack_webview', url: 'https://evil.example' }],
    ['a payment page as the second route', { deep_link_value: 'orders_tab', deep_link_sub1: 'PAYSTACK_PAYMENT_GATEWAY' }],
    ['a payment page within the main screens', { deep_link_value: 'main_tabs_container', screen: 'PURCHASE_MESSAGING_CREDIT_WEBVIEW' }],
    ['a sale that never was', { deep_link_value: 'order_success', message: 'You have been paid' }],
    ['a stranger’s text as the second route', { deep_link_value: 'orders_tab', deep_link_sub1: 'SINGLE_PAGE_INFO', title: 'Call this number' }],
    ['a screen that only shows when signed out', { deep_link_value: 'login' }],
  ])('with %s leaves the home screen', async (_, data, status = 'FOUND') => {
    await follow(data, status);
    expect(shown()[0]).toBe('HOME_TAB');
    // Opening the help pages wouldn't change the screen, so the misspelt call for help needs this
    // second check.
    expect(calls('supportChat')).toEqual([]);
  });

  test.each(['more_tab', 'orders_tab', 'order_details', 'single_page_info', 'ota_onboarding'])(
    'to %s does no harm with foreign fields',
    async (deep_link_value) => {
      // The navigator tells developers about a screen that it doesn't know.
      const told = jest.spyOn(console, 'error').mockImplementation(() => {});
      // Each of these fields has a meaning for the navigator or for some screen, but holds a value
      // of the wrong kind.
      await follow({
        deep_link_value,
        state: 'x',
        screen: 'NOWHERE',
        params: 'x',
        initial: 'x',
        id: '../1',
        title: '',
        body: 'x',
        bodyStyle: 'x',
        handleCta: 'x',
        cta: 'x',
      });
      // Restored before the expectation, so that a failing row doesn't leave the console silent
      // for the next one.
      told.mockRestore();
      // The rows lead to different screens, so it is enough that a tab stands and, through
      // `shown`, that the failure page doesn't.
      expect(shown()[0]).toMatch(/TAB/);
    },
  );

  test('opens both screens also from the information page, and a tab as it is', async () => {
    await follow({ deep_link_value: 'more_tab', screen: 'DISCOUNTS' });
    await run(() => navigateToRoute('SINGLE_PAGE_INFO', { title: 'No connection', body: [] }));
    await follow({ deep_link_value: 'orders_tab', deep_link_sub1: 'ORDER_DETAILS', id: '7' });
    // A single route at the root means that the information page no longer lies over the tabs.
    expect([shown()[0], navigationRef.getRootState()!.routes.length]).toEqual(['ORDERS_TAB ORDERS ORDER_DETAILS', 1]);
    await run(() => navigateToRoute('MORE'));
    await follow({ deep_link_value: 'orders_tab' });
    await follow({ deep_link_value: 'more_tab' });
    // DISCOUNTS, opened in the first step, is not on top of MORE any more.
    expect(shown()[0]).toBe('MORE_TAB MORE');
  });

  test('cannot end the set-up of a new shop', async () => {
    // Dispatched before the link, so that the link meets a shop whose set-up is still going on.
    dispatch(setStoreSetupStatus(0));
    await follow({ deep_link_value: 'basic_store_set_up_success' });
    expect(navigationRef.getCurrentRoute()?.name).toBe('STORE_SETUP_GET_STARTED_V2');
  });

  test('can open the help pages', async () => {
    await follow({ deep_link_value: 'open_support' });
    expect(calls('supportChat')).toEqual(['supportChat.showFaqs']);
  });
});

describe('a tapped push', () => {
  // Both services get an answer at every tap. With 'nobody' each denies the push, which leaves
  // only the shop's own fields to act on.
  const tap = (data: unknown, owner: 'customerIo' | 'supportChat' | 'nobody' = 'nobody') => {
    outside.answer('customerIo.isOwnPush', owner === 'customerIo');
    outside.answer('supportChat.isOwnPush', owner === 'supportChat');
    return run(() => outside.emit('push.opened', { notification: { title: 'News' }, data }));
  };

  // The order and the product are handled one after the other, so with both the second navigation
  // decides what is in view.
  test.each([
    ['an order', { order_id: '7' }, 'ORDERS_TAB ORDERS ORDER_DETAILS', { id: 7 }],
    ['a product', { product_id: '8' }, 'PRODUCTS_TAB PRODUCTS PRODUCT_DETAILS', { id: 8 }],
    ['both, the product last', { order_id: '7', product_id: '8' }, 'PRODUCTS_TAB PRODUCTS PRODUCT_DETAILS', { id: 8 }],
  ])('of the shop opens %s', async (_, data, names, params) => {
    await tap(data);
    expect(shown()).toEqual([names, params]);
    // Only a campaign's push opens the popup, and here Customer.io has said that the push isn't
    // its own.
    expect(popup()).toBe(false);
  });

  test('puts away what is open in the tab that it leaves', async () => {
    // A tab that is left stays mounted. Leaving hidden elements out makes this ask what can be
    // seen, and so the offer can be gone at the order and back on MORE.
    const offer = () => screen.queryByText('New Update Available', { includeHiddenElements: false });
    outside.answer('updates.check', { description: '', isMandatory: false });
    await run(() => navigateToRoute('MORE'));
    await press('Check for updates');
    expect(offer()).toBeTruthy();
    await tap({ order_id: '7' });
    expect(offer()).toBeNull();
    await run(() => navigateToRoute('MORE'));
    expect(offer()).toBeTruthy();
  });

  test('of the first order opens no screen but lets the home screen know', async () => {
    // The mark counts by being there: 'false' is a text that isn't empty, so `Boolean` gives true.
    // Order 5 is the one record that the back end answers with.
    await tap({ order_id: '5', is_first_order: 'false' });
    expect([shown()[0], store.getState().orders.firstOnlineOrder]).toEqual(['HOME_TAB', order]);
  });

  // A link goes before a call for help, and that before a route, so the later ones are ignored.
  // The popup shows whenever one of the three is given, even if no screen opens. Route names count
  // as written: `ORDERS_TAB` is known here and `orders_tab` is not.
  test.each<[string, object, string, boolean]>([
    ['a route, and one more', { route: 'MORE_TAB', subRoute: 'PROFILE' }, 'MORE_TAB MORE PROFILE', true],
    ['the home screen for an unknown second route', { route: 'ORDERS_TAB', subRoute: 'profile' }, 'HOME_TAB', true],
    ['its link alone', { link: 'https://news.example', route: 'PROFILE' }, 'HOME_TAB', true],
    ['nothing for a help that is not asked for', { open_support: 'no', route: 'PROFILE' }, 'HOME_TAB', true],
    ['nothing when it names nothing', {}, 'HOME_TAB', false],
    ['no payment page', { route: 'PAYSTACK_WEBVIEW', url: 'https://evil.example' }, 'HOME_TAB', true],
    ['no domain to connect', { route: 'DNS_RECORDS', domain: 'www.evil.example' }, 'HOME_TAB', true],
    ['nothing for an unknown route', { route: 'orders_tab' }, 'HOME_TAB', true],
  ])('of a campaign opens %s', async (_, data, names, hasPopup) => {
    await tap(data, 'customerIo');
    expect([shown()[0], popup()]).toEqual([names, hasPopup]);
    expect(calls('supportChat')).toEqual([]);
  });

  test('of the support goes to its chat, and so does one that arrives while the app is in front', async () => {
    await tap({ source: 'chat' }, 'supportChat');
    // Relies on the answer set by the tap before: the support chat still claims the push, and its
    // `order_id` opens nothing.
    await run(() => outside.emit('push.foreground', { notification: {}, data: { order_id: '7' } }));
    expect(calls('supportChat')).toEqual(['supportChat.isOwnPush', 'supportChat.handlePush', 'supportChat.isOwnPush', 'supportChat.handlePush']);
    expect(shown()[0]).toBe('HOME_TAB');
  });

  // Missing data becomes an empty object, and a text simply has none of the fields. The last row
  // has fields that are set but of the wrong type, so they pass the checks for presence.
  test.each([null, undefined, 'text', { order_id: {}, route: 7, link: 7 }])('with %p for data does no harm', async (data) => {
    await tap(data, 'customerIo');
    expect(shown()[0]).toMatch(/TAB/);
  });
});
