/*
 * Opens the whole home screen over a real state and a back end with set answers, then checks what
 * is requested, stored, shown and navigated to. The groups cover loading and refreshing, the first
 * walk through the app and the state of the website. The tests after them deal with steps, rights,
 * shortcuts, notifications, odd records and figures. Many checks depend on time, so the waits and
 * the order of the answers are part of what is tested. The location is cleared before each test,
 * and loading starts only once there is one.
 */
import { AppState } from 'react-native';
import {
  setCurrentLocation,
  setLocations,
  setOnboardingStatus,
  setQuickActionWalkthrough,
  setStats,
  setStoreSetupStatus,
  showOnboardingTasksScreenOnSignIn,
  userHasSeenWalkthroughs,
} from '@/state/global/actions';
import type { HomeStats } from '@/state/global/types';
import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import type { StoreInfo } from '@/state/settings/types';
import {
  asked,
  backEnd,
  dispatch,
  events,
  fireEvent,
  inTurn,
  later,
  noConnection,
  open,
  outside,
  press,
  pressTwice,
  run,
  said,
  screen,
  signIn,
  signOut,
  stack,
  store,
  used,
  wait,
  where,
} from '@/testing';
import { generateSiteUrl } from './logic/websiteLink';

const lagos = { id: 1, name: 'Lagos' };
const abuja = { id: 2, name: 'Abuja' };
/**
 * Reads the state anew at each call, so it can be used before and after a step.
 */
const flags = () => store.getState().global;
/** How often the areas were told to fetch, seen by a request of one of them. */
const prefetches = () => asked().filter((path) => path === 'settings/bank').length;

// Each test decides for itself when the location is known: by setting it, or by letting this
// answer, which names Lagos, arrive.
beforeEach(() => {
  dispatch(setCurrentLocation(null));
  backEnd({ 'GET locations/users/info': { data: { assigned_locations: [lagos, abuja], logged_in_location: lagos } }, '*': {} });
});

describe('what the app loads', () => {
  // Four stages: no location, Lagos, Lagos under a new name, and Abuja. Only a new id may count as
  // another location.
  test('begins once the location is known, and again for another one, whose figures start afresh', async () => {
    const answer = later();
    backEnd({ 'GET locations/users/info': answer });
    await open('HOME_TAB');
    expect([prefetches(), asked().includes('locations/users/info')]).toEqual([0, true]);
    // Set before the location is known, to show that the first location does not wipe the figures
    // while a change of location does.
    dispatch(setStats({ orders: { today: 3 } }));
    answer.give({ data: { assigned_locations: [lagos], logged_in_location: lagos } });
    await wait();
    expect([prefetches(), asked().includes('stats/home?location_id=1'), flags().stats]).toEqual([1, true, { orders: { today: 3 } }]);
    // Still id 1, so the new name must cause no second round of requests and must leave the
    // figures alone.
    dispatch(setStats({ orders: { today: 4 } }), setCurrentLocation({ ...lagos, name: 'Lagos Island' }));
    await wait();
    expect([prefetches(), flags().stats]).toEqual([1, { orders: { today: 4 } }]);
    // From id 1 to id 2: a second round of requests, and figures emptied so that those of Lagos
    // are not shown for Abuja.
    dispatch(setCurrentLocation(abuja));
    await wait();
    expect([prefetches(), flags().stats]).toEqual([2, {}]);
  });

  // Collects the listeners that the app registers, so that a return to it can be played by calling
  // them.
  const listening = jest.spyOn(AppState, 'addEventListener');
  // Calls each listener collected since the last `mockClear` as if the app had come to the
  // foreground. The tests clear the list before they open the page, so listeners of earlier tests
  // stay out of it.
  const comeBack = () =>
    run(() => {
      for (const [, listen] of listening.mock.calls) listen('active');
    });

  test('holds the newest fees for whoever comes back, and says nothing where they can not be had', async () => {
    const price = (fee: number) => ({ shippingTypes: [{ id: 1, price: fee }] });
    const percent = (rate: number) => ({ taxTypes: [{ id: 1, percent: rate }] });
    // One answer per request, in turn: the first for the opening, the second for the first return
    // and a lost connection for the next.
    backEnd({ 'GET shippings': inTurn(price(500), price(700), noConnection), 'GET taxes': inTurn(percent(5), percent(7.5), noConnection) });
    dispatch(setCurrentLocation(lagos));
    listening.mockClear();
    await open('HOME_TAB');
    // Both rounds expect the same. The first return brings 700 and 7.5, and the second fails and
    // has to keep them without a message to the user.
    for (let time = 0; time < 2; time += 1) {
      await comeBack();
      await wait();
      const { shipping, tax } = store.getState();
      expect([shipping.shippingTypes?.[1]?.price, tax.taxTypes?.[1]?.percent, said()]).toEqual([700, 7.5, []]);
    }
  });

  test('holds the newest figures for whoever comes back, and none of yesterday for today', async () => {
    listening.mockClear();
    // Only today's count varies. The week stays at 9, so it can be told apart from a day's figure
    // that is out of date.
    const count = (today: number) => ({ today, week: 9 });
    const figures = (today: number) => ({
      stats: { total_sales: count(today), orders: count(5), product_sold: count(5), new_customers: count(5), website_visit: count(5) },
    });
    // 7 and 8 belong to the first day. Then come two failures, and the 0 at the end shows that a
    // real zero is displayed as ₦0 and not as a dash.
    backEnd({ 'GET stats/home': inTurn(figures(7), figures(8), noConnection, noConnection, figures(0)) });
    dispatch(setCurrentLocation(lagos));
    jest.setSystemTime(new Date('2026-05-15T21:00'));
    await open('HOME_TAB');
    // The figures start with the week. Pressing the period shown and then another one switches
    // between them.
    await press('This week');
    await press('Today');
    expect(screen.getByText('₦7')).toBeTruthy();
    await comeBack();
    expect(screen.getByText('₦8')).toBeTruthy();
    // Ten hours later, but past midnight: the 8 of 15 May must not stand as today's figure on 16
    // May.
    jest.setSystemTime(new Date('2026-05-16T07:00'));
    await comeBack();
    // With no connection there is nothing for the new day, so all five figures show a dash. The
    // week's ₦9, checked next, is still good enough to show.
    expect(screen.getAllByText('–')).toHaveLength(5);
    await press('Today');
    await press('This week');
    expect(screen.getByText('₦9')).toBeTruthy();
    await comeBack();
    await press('This week');
    await press('Today');
    expect(screen.getByText('₦0')).toBeTruthy();
  });

  test('waits for the store to be set up, but not when it is asked for', async () => {
    // With the setup status at 0 nothing loads by itself, even though the location is known.
    store.dispatch(setStoreSetupStatus(0));
    store.dispatch(setCurrentLocation(lagos));
    await open('HOME_TAB');
    expect(prefetches()).toBe(0);
    // Reads the props of the refresh control anew each time, because `refreshing` changes from one
    // render to the next.
    const pull = () => (screen.getByTestId('home').props as { refreshControl: { props: { refreshing: boolean; onRefresh: () => void } } }).refreshControl.props;
    await run(pull().onRefresh);
    expect([prefetches(), pull().refreshing]).toEqual([1, true]);
    await wait(1000);
    expect(pull().refreshing).toBe(false);
    // One request for the location at the opening and one for the pull: pulling asks for it again
    // even when it is known.
    expect(asked().filter((path) => path === 'locations/users/info')).toHaveLength(2);
  });
});

describe('the first walk through the app', () => {
  test('begins in the tab bar and ends at the website, with a way back', async () => {
    store.dispatch(userHasSeenWalkthroughs(false));
    await open('HOME_TAB');
    expect(flags().showTabbarWalkthrough).toBe(false);
    // The walk starts a little after the page opens, so the flag is still false at first and true
    // within 500 ms.
    await wait(500);
    expect(flags().showTabbarWalkthrough).toBe(true);

    dispatch(setQuickActionWalkthrough(true));
    await wait(700);
    expect(screen.getByText(/^Do tasks quickly or get help/)).toBeTruthy();
    // The request for the hint is taken back once the hint is on screen. Otherwise setting it to
    // true again, as the way back does, would change nothing.
    expect(flags().quickActionsWalkthrough).toBe(false);
    await press('Next');
    await wait(300);
    expect(screen.getByText('Your website is almost ready!')).toBeTruthy();
    // Back from the website to the quick actions, and from there back to the hint that belongs to
    // the tab bar.
    await press('Previous');
    await wait(700);
    await press('Previous');
    expect(flags().showMoreWalkthrough).toBe(true);
    dispatch(setQuickActionWalkthrough(true));
    await wait(700);
    // A press outside the quick actions hint moves on like "Next": the "Done" pressed afterwards
    // belongs to the website hint.
    fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
    await wait(700);
    await press('Done');
    expect(flags().userhasSeenWalkthrough).toBe(true);
  });

  test('leaves nothing to the next user when this one signs out at once', async () => {
    store.dispatch(userHasSeenWalkthroughs(false));
    await open('HOME_TAB');
    signOut();
    // Twice the 500 ms in which the walk begins otherwise, so a start left waiting after the
    // sign-out would show up here.
    await wait(1000);
    expect(flags().showTabbarWalkthrough).toBe(false);
  });

  test('gives way to the steps to the website, for those who chose them', async () => {
    store.dispatch(userHasSeenWalkthroughs(false));
    store.dispatch(setOnboardingStatus(0));
    store.dispatch(showOnboardingTasksScreenOnSignIn(true));
    await open('HOME_TAB');
    // The steps take the place of the home screen in the stack instead of lying on top of it, so
    // there is no home page to go back to.
    expect([stack(), where()]).toEqual([['STEP_TO_ACTIVATE_WEBSITE'], ['STEP_TO_ACTIVATE_WEBSITE', { firstTimeInApp: true }]]);
    await wait(1000);
    expect(flags().showTabbarWalkthrough).toBe(false);
  });
});

describe('the website', () => {
  const unfinished = { online: 0, meta: { onBoard: { completed: false } } };
  // Both kinds have finished the onboarding and are offline. `has_customized` alone separates a
  // first launch from a website closed for a while.
  const finished = (has_customized: boolean) => ({ online: 0, meta: { has_customized, onBoard: { completed: true } } });

  // Each row gives the store, the text of the bar and the screen a press leads to. The online
  // store has no bar, so its test ends before the press, and the unfinished one stays on the home
  // page, where a message names what is missing.
  test.each<[string, StoreInfo, string | null, string | undefined]>([
    ['online', { online: 1 }, null, undefined],
    ['not ready', unfinished, 'Your website is in maintenance mode', 'HOME_TAB'],
    ['ready to be launched', finished(false), 'Click here to launch your website', 'CUSTOMIZATION'],
    ['closed for a while', finished(true), 'Your website is in maintenance mode', 'STORE_MAINTENANCE'],
  ])('is %s', async (_, shop, text, route) => {
    store.dispatch(setStoreInfo(shop));
    await open('HOME_TAB');
    const bar = screen.queryByText(/^(Click here to launch|Your website is in)/);
    expect(bar && (bar.props as { children: string }).children).toBe(text);
    expect(screen.queryByText('Complete the next steps to launch your website') !== null).toBe(route === 'HOME_TAB');
    if (!text) return;
    await press(text);
    expect(where()[0]).toBe(route);
    expect(screen.queryByText('Complete the onboarding steps to launch your website.') !== null).toBe(route === 'HOME_TAB');
  });

  // Staff get the same sentence in both cases, and the search for a button by that name has to
  // find none: for them the bar is only text.
  test.each([false, true])('is opened by nobody but the owner: staff only read that it is closed. Customised: %s', async (has_customized) => {
    signIn({ orders: { view: true, manage: true } });
    store.dispatch(setStoreInfo(finished(has_customized)));
    await open('HOME_TAB');
    expect([screen.getByText('Your website is in maintenance mode'), screen.queryByRole('button', { name: /your website/i })]).toEqual([
      expect.anything(),
      null,
    ]);
  });

  // A null address means that nothing may reach the clipboard or the share sheet. The last row has
  // no link of its own and falls back to the default address.
  test.each<[string, StoreInfo, string | null]>([
    ['unfinished', { ...unfinished, url_link: 'https://www.ada.com/' }, null],
    ['closed for a while', { ...finished(true), url_link: 'https://www.ada.com/' }, 'https://www.ada.com/'],
    ['without an address', { online: '1' as never }, 'https://shop.example'],
  ])('is passed on with its whole address, but while it is %s', async (_, shop, address) => {
    store.dispatch(setStoreInfo(shop));
    await open('HOME_TAB');
    for (const name of ['Copy website link', 'Share link']) {
      await press(name);
      // getByText throws if the message is missing, so this also proves that each of the two
      // controls was held back.
      if (!address) await run(() => fireEvent.press(screen.getByText('Complete the onboarding steps to launch your website.')));
    }
    expect(used()).toEqual(
      address
        ? [
            ['copy', address],
            ['share', address],
          ]
        : [],
    );
  });

  // Addresses are shortened above 30 characters. 26 + 4 = 30 is shown whole, while 27 + 4 = 31
  // becomes 18 + 1 + 9 = 28 with the ellipsis. The last one goes from 37 to 14 + 1 + 13 = 28.
  test.each([
    ['https://www.ada.com/', 'ada.com'],
    ['http://ada.com', 'http:ada.com'],
    [`https://${'a'.repeat(26)}.com`, `${'a'.repeat(26)}.com`],
    [`https://${'a'.repeat(27)}.com`, `${'a'.repeat(18)}…aaaaa.com`],
    ['https://oluwaseunandsons-fabrics.shop.example/', 'oluwaseunandso….shop.example'],
  ])('%s is shown as %s', (address, shown) => {
    expect(generateSiteUrl(address)).toBe(shown);
  });
});

// The first step still open is the one offered, and the bank comes before the shipping. Four flags
// count as three steps in the last two rows, so flags and steps do not match one to one.
test.each([
  ['no step', {}, 'Add bank details to receive payments', '0/4'],
  [
    'all but the bank account',
    { payment_method: true, completed_store_info: true, hasShipping: true, created_first_product: true },
    'Add bank details to receive payments',
    '3/4',
  ],
  [
    'all but the shipping',
    { bank: true, payment_method: true, completed_store_info: true, created_first_product: true },
    'Add shipping prices on your website',
    '3/4',
  ],
])('an owner who has done %s is led on to the website', async (_, onBoard, step, count) => {
  store.dispatch(setStoreInfo({ meta: { onBoard } }));
  await open('HOME_TAB');
  expect(screen.getByText(count)).toBeTruthy();
  await press(step);
  expect(stack()).toEqual(['STEP_TO_ACTIVATE_WEBSITE']);
});

test('staff see neither shortcuts, nor steps to the website, nor figures that are not theirs', async () => {
  signIn({ orders: { view: true } });
  dispatch(setStoreInfo({ meta: { onBoard: {} } }));
  await open('HOME_TAB');
  expect(screen.queryByText('Complete the next steps to launch your website')).toBeNull();
  expect([screen.queryByText('Quick Actions'), screen.queryByText('Total sales'), screen.queryByRole('button', { name: 'Analytics' })]).toEqual([
    null,
    null,
    null,
  ]);
  // Signs in with other rights while the page is open: the figures and the analytics button have
  // to appear without opening it again.
  signIn({ analytics: { view: true } });
  await wait();
  expect(screen.getByText('Total sales')).toBeTruthy();
  await press('Analytics');
  expect(where()).toEqual(['ANALYTICS']);
});

// The second of the two quick presses must neither send the event again nor open another order.
// ORDERS lies beneath ORDER in the stack, so leaving the order ends at the list and not on the
// home page.
test('an order begun on the home page is counted once, and its end leads to the orders', async () => {
  await open('HOME_TAB');
  await pressTwice('Create Order');
  expect(events()).toEqual([['customerIo', 'zavlo_order_quick_action', {}]]);
  expect([where(), stack()]).toEqual([
    ['ORDER', { action: 'SCREEN_ADD_ORDER' }],
    ['ORDERS', 'ORDER'],
  ]);
});

// The second column is the whole stack after the press. "Get Support" leaves it as it was and
// opens the FAQs through an outside call instead, which no other shortcut may do.
test.each([
  ['New Product', ['PRODUCTS', 'PRODUCT']],
  ['Run Sales', ['MORE', 'DISCOUNTS']],
  ['Get Support', ['HOME_TAB']],
  ['Profile', ['HOME_TAB', 'PROFILE']],
])('"%s" leads to %j', async (shortcut, screens) => {
  await open('HOME_TAB');
  await press(shortcut);
  expect(stack()).toEqual(screens);
  expect(outside.calls.some(({ call }) => call === 'showFaqs')).toBe(shortcut === 'Get Support');
});

test('the notifications are asked for once at the start, and at each return', async () => {
  const fetches = () => asked().filter((path) => path.startsWith('notifications')).length;
  dispatch(setCurrentLocation(lagos));
  await open('HOME_TAB');
  // Exactly one: opening the page is both a start and an arrival, and the two must not each send a
  // request.
  expect(fetches()).toBe(1);
  await open('ORDERS');
  await open('HOME_TAB');
  expect(fetches()).toBe(2);
});

// A read date of null and an empty one both count as unread, and only the third entry has been
// read, which gives 2.
test('the bell says how much is unread', async () => {
  backEnd({
    'GET notifications': {
      notifications: [
        { id: 1, read_at: null },
        { id: 2, read_at: '' },
        { id: 3, read_at: '2026-01-01 10:00:00' },
      ],
    },
  });
  await open('HOME_TAB');
  await press('Notifications, 2 unread');
  expect(where()).toEqual(['NOTIFICATIONS']);
});

test.each([null, 5, [{}], { id: [] }])('whatever the back end left in the records, such as %j, the page opens', async (odd) => {
  // Builds a record in which each named field holds the odd value: with 5, `named('bank',
  // 'completed')` is { bank: 5, completed: 5 }.
  const named = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, odd]));
  // Puts the odd value at three depths: in the store itself, in place of `onBoard`, and inside
  // `onBoard`. A fault at one level would keep the page from reaching the next, so each gets its
  // own record.
  const shops = [named('url_link', 'currency', 'meta', 'online'), { meta: named('onBoard') }, { meta: { onBoard: named('bank', 'completed') } }];
  dispatch(
    setStats(named('total_sales', 'orders', 'product_sold', 'new_customers', 'website_visit')),
    setAccountInfo(named('avatar', 'name', 'app_flags', 'is_staff')),
    setLocations([odd, named('name', 'id')] as never),
  );
  for (const shop of shops) {
    dispatch(setStoreInfo(shop));
    await open('HOME_TAB');
    expect(screen.getByText('Quick Actions')).toBeTruthy();
  }
});

test('figures replace one another only whole', async () => {
  // Whole means that all five figures are there, even if some are empty objects.
  const all: HomeStats = { total_sales: { today: 1500, week: 9000 }, orders: { today: 2, week: 7 }, product_sold: {}, new_customers: {}, website_visit: {} };
  await open('HOME_TAB');
  dispatch(setStats(all));
  expect(screen.getByText('7')).toBeTruthy();
  // A part of the figures, without the other four, is not shown: the week's orders stay at 7 and
  // do not become 8.
  dispatch(setStats({ orders: { week: 8 } }));
  expect(screen.getByText('7')).toBeTruthy();
  await press('This week');
  await press('Today');
  expect(screen.getByText('₦1,500')).toBeTruthy();
  expect(screen.getByText('2')).toBeTruthy();
  // An empty record is different from a part: it clears the page, and all five figures turn to
  // dashes, as after a change of location.
  dispatch(setStats({}));
  expect(screen.getAllByText('–')).toHaveLength(5);
});
