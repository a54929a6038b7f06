import { fireEvent } from '@testing-library/react-native';
import { asked, backEnd, dispatch, inTurn, later, open, press, screen, sent, show, signIn, status, type, wait, where } from '@/testing';
import { setAccountInfo } from '@/state/settings/actions';
import { setOrderFilters } from '../state/actions';
import type { OrderRecord } from '../types';
import { OrdersItem } from './OrdersItem';

const ada: OrderRecord = {
  id: 812,
  order_number: '104',
  customer: { id: 5, name: 'Ada Obi' },
  total: '10000.00',
  currency_code: 'NGN',
  payment_status: 'PAID',
  shipping_status: null,
  created_at: '2024-03-05 14:07:00',
};
const musa: OrderRecord = { id: 813, order_number: '105', customer_details: { first_name: 'Musa' }, payment_status: null };
const page = (data: OrderRecord[], more = {}) => ({ orders: { data, current_page: 1, next_page_url: null, total: data.length, ...more } });
const around = {
  'GET locations/users/info': { data: { assigned_locations: [] } },
  'GET invoicenotes': { notes: [] },
  'GET stats/home': {},
  'GET settings/profile': {},
};
const attention = 'GET orders?limit=10&location_id=7&should_resolve=true';
/** What narrowed the list each time it was asked for. */
const lists = () =>
  asked()
    .filter((path) => path.startsWith('orders?') && !path.includes('should_resolve'))
    .map((path) => path.replace('orders?', '').replace('limit=10&location_id=7&', ''));

beforeEach(() =>
  dispatch(setAccountInfo({ id: 1, name: 'Ada', app_flags: { theme: 'x', mobile_updates: { invoice_note_walkthrough: { status: 'viewed' } } } } as never)),
);

const openList = (answers: Record<string, unknown> = {}) => {
  backEnd({ ...around, [attention]: page([]), 'GET orders': page([ada, musa]), ...answers });
  return open('ORDERS');
};

test('the list shows who bought what for how much; a tap opens the order', async () => {
  await openList();
  expect(lists()).toEqual(['paid_status=PAID%2CPARTIALLY_PAID&search=']);
  expect(screen.getByText('Showing paid and partially paid orders')).toBeTruthy();
  expect(screen.queryByText(/urgent attention/)).toBeNull();
  expect(screen.getByRole('button', { name: 'Ada Obi' })).toHaveTextContent('Ada Obi₦10,000.00#104Mar 05 2024PAIDUNFULFILLED');
  await press('Ada Obi');
  expect(where()).toEqual(['ORDER_DETAILS', { id: 812 }]);
});

test('a filter takes the place of the quick tabs until the last one is gone', async () => {
  await openList();
  await press('Unpaid');
  dispatch(setOrderFilters({ origin: 'instagram', status: 'OPEN', shipping_status: 'SHIPPED', payment_status: 'PAID' }));
  await wait();
  expect(screen.queryByRole('tab', { name: 'Unpaid' })).toBeNull();
  expect(['Channel', 'Status', 'Shipping Status', 'Payment Status', '+1 more'].filter((text) => screen.queryByText(text))).toEqual([
    'Channel',
    'Status',
    'Shipping Status',
    '+1 more',
  ]);
  expect(screen.getByRole('button', { name: 'Filter, 4 active' })).toBeTruthy();
  // Chosen and emptied again.
  dispatch(setOrderFilters({ origin: '' }));
  await wait();
  expect(screen.getByRole('tab', { name: 'Unpaid', selected: true })).toBeTruthy();
  dispatch(setOrderFilters({ origin: 'website' }));
  await press('Clear Filter');
  expect(lists()).toEqual([
    'paid_status=PAID%2CPARTIALLY_PAID&search=',
    'paid_status=UNPAID&search=',
    'channel=instagram&paid_status=PAID&search=&shipping_status=SHIPPED&status=OPEN',
    'channel=&paid_status=UNPAID&search=',
    'channel=website&search=',
    'paid_status=UNPAID&search=',
  ]);
});

test('a search says that it runs, that nothing matches and that it failed; the rows are moved only by what is known', async () => {
  const above = () => [/^Showing paid/, /^This shows both/, 'Select'].filter((text) => screen.queryByText(text)).length;
  const answer = later();
  await openList({ 'GET orders?limit=10&location_id=7&paid_status=PAID%2CPARTIALLY_PAID&search=bag': answer });
  await type('Search', 'bag');
  expect([screen.getByText('Searching for "bag"...'), above()]).toEqual([expect.anything(), 3]);
  answer.give(page([]));
  await wait();
  expect(screen.getByText('No orders match your search terms')).toBeTruthy();
  expect(screen.getByText('Try changing your search terms, or click on the + button above to add a new order')).toBeTruthy();
  const next = later();
  backEnd({ ...around, 'GET orders': next });
  await type('Search', 'bags');
  expect([screen.getByText('Searching for "bags"...'), above()]).toEqual([expect.anything(), 0]);
  next.give(page([ada]));
  await wait();
  expect(above()).toBe(3);
  backEnd({ ...around, 'GET orders': status(500) });
  await type('Search', 'ba');
  expect(screen.getByText('Your orders could not be loaded')).toBeTruthy();
});

test('with a filter set, the number of chosen orders stays in sight', async () => {
  await openList();
  await press('Select');
  await press('Select all');
  dispatch(setOrderFilters({ origin: 'instagram' }));
  await wait();
  expect(screen.getByText(/^Filters applied · Selected Items: [1-9]/)).toBeTruthy();
});

test('orders are no longer chosen once the merchant says so, though none are left', async () => {
  await openList();
  await press('Select');
  backEnd({ ...around, [attention]: page([]), 'GET orders': page([]) });
  fireEvent(screen.UNSAFE_getByProps({ refreshing: false }), 'refresh');
  await wait();
  await press('Cancel');
  expect(screen.getByRole('tab', { name: 'Paid' })).toBeTruthy();
});

test('staff who may only look at orders change none', async () => {
  signIn({ orders: { view: true, manage: false } });
  await openList();
  expect(screen.getByText('Ada Obi')).toBeTruthy();
  for (const name of ['Add order', 'Invoice note', 'Select', /^Order options/]) expect(screen.queryByRole('button', { name })).toBeNull();
  backEnd({ ...around, 'GET orders': page([]) });
  await press('Pending');
  expect(screen.queryByText('Record sale')).toBeNull();
});

test.each([
  ['no', [], 'ADD_INVOICE_NOTE'],
  ['some', [{ id: 1, title: 'Returns', content: '', active: 1 }], 'INVOICE_NOTE'],
])('with %s invoice notes their icon leads on, but not before they are known, which it shows', async (_, notes, route) => {
  const answer = later();
  await openList({ 'GET invoicenotes': inTurn(status(403), answer) });
  await press('Invoice note');
  expect([where(), screen.getByRole('button', { name: 'Invoice note' }).props.accessibilityState]).toEqual([
    ['ORDERS'],
    expect.objectContaining({ disabled: true }),
  ]);
  answer.give({ notes });
  await wait(500);
  await press('Invoice note');
  expect(where()).toEqual([route]);
});

test('what a quick tab shows is explained until that is dismissed', async () => {
  await openList({ 'POST set/appflags': {} });
  expect(screen.getByText(/^This shows both fully and partially paid orders/)).toBeTruthy();
  await press('Dismiss info');
  expect(sent()).toMatchObject([
    ['POST set/appflags', { theme: 'x', mobile_updates: { invoice_note_walkthrough: {}, order_filter__paid_tab: { status: 'viewed' } } }],
  ]);
  expect(screen.queryByText(/^This shows both/)).toBeNull();
  await press('Unpaid');
  expect(screen.getByText(/^Inventory on these orders/)).toBeTruthy();
});

describe('the orders that need attention', () => {
  const waiting = Array.from({ length: 10 }, (_, index) => ({ ...ada, id: index + 1, order_number: String(index + 1) }));

  test('are told of above the list, shown in a sheet and opened from a list of their own', async () => {
    await openList({ [attention]: page(waiting, { total: 23, next_page_url: 'next' }) });
    await press(/^23 orders require urgent attention\./);
    expect(screen.getByText('Urgent Action Required')).toBeTruthy();
    await press('Resolve Orders');
    expect(screen.getByText('These orders needs urgent attention')).toBeTruthy();
    await press('#3');
    expect(where()).toEqual(['ORDER_DETAILS', { id: 3 }]);
    expect(screen.queryByText('These orders needs urgent attention')).toBeNull();
  });

  test('are loaded again when the list is pulled down', async () => {
    await openList({ [attention]: page([ada]) });
    expect(screen.getByText('1 order requires urgent attention.')).toBeTruthy();
    backEnd({ ...around, [attention]: page([]), 'GET orders': page([ada]) });
    fireEvent(screen.UNSAFE_getByProps({ refreshing: false }), 'refresh');
    await wait();
    // Both twice: when they were opened, and now.
    expect(asked().filter((path) => path.startsWith('orders?'))).toHaveLength(4);
    expect(screen.queryByText(/urgent attention/)).toBeNull();
  });
});

describe('a row', () => {
  test('shows an odd order, also where a reservation is expected', async () => {
    await show(<OrdersItem item={{ id: 812, created_at: 'soon', origin: 'moon', customer_details: null, items: null, reserved_until: null }} reservedTime />);
    expect(screen.getByRole('button')).toHaveTextContent('Unnamed Customer₦0.00#812No date setUNFULFILLED');
  });

  test('counts down how long the goods are reserved, and no further than 0', async () => {
    const line = { id: 1, quantity: 7, price: 1 };
    const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();
    await show(<OrdersItem item={{ ...ada, items: [line, line, line], reserved_until: inSeconds(2) }} reservedTime />);
    expect(screen.getByText('Qty: 3')).toBeTruthy();
    expect(screen.queryByText(/Expires in/)).toBeNull();
    await wait(1000);
    expect(screen.getByText(/Expires in/)).toHaveTextContent('Expires in 00:00:01');
    await wait(5000);
    expect(screen.getByText(/Expires in/)).toHaveTextContent('Expires in 00:00:00');
  });
});
