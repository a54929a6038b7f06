/*
 * Drives the whole notifications screen as a user would, by opening it, pressing rows and tabs,
 * and reading what is shown. Each test first lays down the answers of the back end, then opens the
 * screen, then looks at the route, the texts and the requests sent. Answers given in turn stand
 * for a failure and the try after it, and one that is held back keeps a row in its opening state.
 * The clock is set before each test, because headings and missing dates depend on it.
 */
import { ActivityIndicator } from 'react-native';
import { asked, backEnd, dispatch, inTurn, later, open, outside, press, pressTwice, said, screen, sent, status, wait, where } from '@/testing';
import { getNotifications } from '../state/actions';
import type { Notification } from '../types';

/**
 * The given data is spread after the title and body, so a case can blank the title, and the last
 * argument can replace any field, the id included.
 */
const told = (id: number, type: string, data: Notification['data'], more: Partial<Notification> = {}): Notification => ({
  id,
  type: `App\\Notifications\\${type}`,
  read_at: null,
  created_at: '2026-05-15 09:05:00',
  data: { title: `Number ${id}`, body: 'About it', ...data },
  ...more,
});
const show = async (...notifications: unknown[]) => {
  backEnd({ 'GET notifications': { notifications } });
  await open('NOTIFICATIONS');
};
// With the clock at 10:00 on May 15, the default date of 09:05 that day falls under "Today".
beforeEach(() => {
  jest.setSystemTime(new Date('2026-05-15T10:00'));
  backEnd({ 'PATCH notifications/1/read': {} });
});

// Where the target is still NOTIFICATIONS, the press marks the row read but leads nowhere. Ids may
// come as text: "710" opens product 710. An order without an address opens all the same, with an
// empty id.
test.each<[string, string, Notification['data'], [string, unknown?]]>([
  ['an order', 'Order\\NewOrder', { action_url: 'https://dash.example/orders/812' }, ['ORDER_DETAILS', { id: 812 }]],
  ['an order without an address', 'Order\\NewOrder', {}, ['ORDER_DETAILS', { id: '' }]],
  ['a product', 'Product\\LowStock', { product_id: '710' }, ['PRODUCT_DETAILS', { id: 710 }]],
  ['a product that it does not name', 'Product\\LowStock', {}, ['NOTIFICATIONS']],
  ['a transfer', 'Transaction\\TransferReceivedNotification', {}, ['TRANSACTIONS']],
  ['a transfer without a title', 'Transaction\\TransferReceivedNotification', { title: '' }, ['NOTIFICATIONS']],
  ['a settlement', 'Settlement\\SettlementNotification', { transaction_date: '2024-03-04' }, ['SETTELEMENT_DETAIL', { transaction_date: '2024-03-04' }]],
  ['a settlement without a title', 'Settlement\\SettlementNotification', { title: '', transaction_date: '2024-03-04' }, ['NOTIFICATIONS']],
  ['a domain', 'Domain\\DomainRenewal', { domain_id: 31 }, ['DOMAIN_DETAIL', { domain: { id: 31 } }]],
  ['the shop', 'Store\\StoreNotice', {}, ['NOTIFICATIONS']],
])('one about %s is marked read and opens it', async (_, type, data, target) => {
  backEnd({
    'GET stats/home': {},
    'GET settlements': { settlements: { data: [], current_page: 1, last_page: 1 } },
    'GET domain-integration/31/info': { meta: { id: 31 } },
  });
  await show(told(1, type, data));
  await press(/About it/);
  expect(where()).toEqual(target);
  expect(sent()).toEqual([['PATCH notifications/1/read']]);
  // The first load, and the one that follows once the row has been marked read.
  expect(asked().filter((path) => path.startsWith('notifications'))).toHaveLength(2);
});

test('a day has its heading, and the newest comes first', async () => {
  // The order goes by the outer created_at: number 4 has none, counts as 10:00 now and so stands
  // before number 2 of 08:00. The time shown comes from the data instead: number 2 shows 07:15,
  // and number 3 shows 21:30 though it is sorted as 00:01.
  await show(
    told(1, 'Store', {}, { created_at: '2026-05-13 23:59:00', read_at: '' }),
    told(2, 'Store', { created_at: '2026-05-15 07:15:00' }, { created_at: '2026-05-15 08:00:00' }),
    told(3, 'Store', { created: '2026-05-14 21:30:00' }, { created_at: '2026-05-14 00:01:00' }),
    told(4, 'Store', {}, { created_at: undefined }),
  );
  const texts = screen.getAllByText(/^(Number|Today|May)/).map((text) => (text.props as { children: string }).children);
  expect(texts).toEqual(['Today', 'Number 4', 'Number 2', 'May 14, 2026', 'Number 3', 'May 13, 2026', 'Number 1']);
  expect([screen.getByText('21:30'), screen.getByText('07:15')]).toHaveLength(2);
});

test.each([
  ['domain', 'Domain\\DomainRenewal', 'domain-integration/31/info', { meta: { id: 31 } }, ['Something went wrong / It may have been deleted meanwhile']],
  ['settlement', 'Settlement\\SettlementNotification', 'settlements', { settlements: { data: [] } }, []],
])('while a %s is looked up no other row opens; a failure opens nothing, and who has gone is not led back', async (_, type, path, found, texts) => {
  // Handed out as the second answer, so the first press fails with a 404 and the second stays open
  // until the test gives what was found.
  const answer = later();
  backEnd({ [`GET ${path}`]: inTurn(status(404), answer), 'PATCH notifications/2/read': {} });
  await show(told(1, type, { domain_id: 31 }), told(2, 'Product\\LowStock', { product_id: 710 }));
  const signs = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length;
  await press(/Number 1/);
  expect([where()[0], said(), signs()]).toEqual(['NOTIFICATIONS', texts, 0]);
  await press(/Number 1/);
  // A product would open at once, but the row before it is still being looked up, so this press is
  // dropped.
  await press(/Number 2/);
  expect([where()[0], signs()]).toEqual(['NOTIFICATIONS', 1]);
  await press('Back');
  // The record arrives only after the screen was left, and must not pull the user away from the
  // home tab.
  answer.give(found);
  await wait();
  expect(where()[0]).toBe('HOME_TAB');
});

test('one without an id opens, but cannot be marked read', async () => {
  await show({ ...told(1, 'Product\\LowStock', { product_id: 710 }), id: null });
  await press(/Number 1/);
  // The missing id is read as an empty text, for which no request is made; the product is found by
  // its own id.
  expect([where()[0], sent()]).toEqual(['PRODUCT_DETAILS', []]);
});

test('all are marked read at once, by one request', async () => {
  const unread = told(1, 'Store', {});
  backEnd({
    'GET notifications': inTurn({ notifications: [unread] }, { notifications: [{ ...unread, read_at: '2026-05-15' }] }),
    'POST notifications/mark-all-read': inTurn(status(422), {}),
  });
  await open('NOTIFICATIONS');
  expect(screen.getByLabelText('Unread')).toBeTruthy();
  await press(/^Mark all/);
  expect(screen.getByLabelText('Unread')).toBeTruthy();
  // Two presses while one request runs count as one. With the refused try before them that makes
  // two requests in all.
  await pressTwice(/^Mark all/);
  expect(sent()).toHaveLength(2);
  // The second list has its only notification read, so the mark and the button go together.
  expect([screen.queryByLabelText('Unread'), screen.queryByText(/^Mark all/)]).toEqual([null, null]);
});

test('none is not the same as a failed load', async () => {
  // An answer without a list stands for none; one that is a refusal, or holds nothing at all, doesn't.
  backEnd({ 'GET notifications': inTurn(status(403), { status: 403 }, {}, { success: true }) });
  await open('NOTIFICATIONS');
  // Each round sees one of the first three answers fail and asks for the next; the fourth, which
  // holds something but no list, shows the empty state.
  for (let tries = 0; tries < 3; tries += 1) {
    expect(screen.getByText('Your notifications could not be loaded')).toBeTruthy();
    await press('Try again');
  }
  expect(screen.getByText('There are no notifications at the moment')).toBeTruthy();
});

test('a fetch of the home page that takes the place of this one’s tells how it went', async () => {
  backEnd({ 'GET notifications': inTurn(later(), status(500)) });
  await open('NOTIFICATIONS');
  // The screen's own fetch is never answered, and this one passes no callback. Its failure has to
  // reach the screen all the same, or the list would go on loading for good.
  dispatch(getNotifications());
  await wait();
  expect(screen.getByText('Your notifications could not be loaded')).toBeTruthy();
});

test.each([{ id: 1 }, { id: 1, type: 5, data: 'none', created_at: {} }, { id: 1, data: { title: {}, created: 'soon' } }])(
  '%j is shown without a title',
  async (notification) => {
    await show(notification, null);
    // Finding exactly one heading also shows that the broken notification and the null beside it
    // share a day: neither has a usable date, so both count as now.
    expect(screen.getByText('Today')).toBeTruthy();
  },
);

test('the maker’s articles open in the browser, those without a text don’t', async () => {
  const articles = {
    items: [
      { sys: { createdAt: '2026-03-05T10:00:00Z' }, fields: { title: 'Sell more', slug: 'sell-more', tags: ['Tips'] } },
      { sys: { createdAt: '2026-03-04T10:00:00Z' } },
    ],
  };
  // The first load of the articles fails, and the second try gets the list.
  backEnd({ '*': inTurn(status(500), articles) });
  await show();
  await press('Updates');
  expect(screen.getByText('Your articles could not be loaded')).toBeTruthy();
  await press('Try again');
  expect(asked().at(-1)).toMatch(/limit=50/);
  expect([screen.getByText('Mar 05 2026'), screen.getByText('Mar 04 2026'), screen.getByText('Tips')]).toHaveLength(3);
  // The second entry has no fields: its date is still shown, but there is nothing to open.
  expect(screen.getAllByRole('link')[1]).toBeDisabled();
  await press('Sell more');
  // Other calls to the outside are left out, so that only the report of the opened article is
  // compared.
  expect(outside.calls.filter(({ args }) => args[0] === 'zavlo_article_read').map(({ args }) => args[1])).toEqual([{ title: 'Sell more' }]);
});
