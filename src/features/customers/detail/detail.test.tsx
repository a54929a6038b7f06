/*
 * Opens the customer's screen against a pretended back end and checks what is shown, what is
 * requested and where the app ends up. `show` answers the two requests the screen makes, for
 * customer 3 and for their orders, and opens it; tests that need failures set their own answers.
 * `backEnd` adds to or replaces earlier answers, so a test can change them while the screen is
 * open.
 */
import type { OrderRecord } from '@/features/orders/types';
import { queryCache } from '@/services/queryCache';
import { asked, backEnd, inTurn, later, noConnection, open, press, run, said, screen, scrollToEnd, signIn, status, wait, where } from '@/testing';
import type { CustomerRecord } from '../types';

/**
 * The exact request, compared as text further down: ten orders, at location 7.
 */
const theirOrders = 'GET orders?customer_id=3&limit=10&location_id=7';
/**
 * There is no next page unless a test names one.
 */
const ordersPage = (data: Partial<OrderRecord>[], next_page_url: string | null = null) => ({ orders: { data, current_page: 1, next_page_url } });
const show = async (customer: Partial<CustomerRecord>, orders = ordersPage([])) => {
  backEnd({ 'GET customers/3': { customer: { id: 3, name: 'Ada Obi', ...customer } }, [theirOrders]: orders });
  await open('CUSTOMER_DETAILS', { id: 3 });
};

test('the purchases are those of the first page, each with what was bought and for how much', async () => {
  const lace = { id: 3, name: 'Lace', quantity: 2, price: 1 };
  const orders = Array.from({ length: 10 }, (_, index) => ({
    id: index + 1,
    order_number: `${index + 1}`,
    items: index ? [lace] : [lace, lace],
    total: '1500',
    currency_code: 'NGN',
    formattedOrderDate: '5 March, 2024',
  }));
  // Nine full orders and a tenth with nothing but an id, so nine prices and one fixed title;
  // 'next' claims that there are more.
  await show({}, ordersPage([...orders.slice(0, 9), { id: 10 }], 'next'));
  expect(screen.getByText('#1 • 5 March, 2024')).toBeTruthy();
  expect(screen.getAllByText('₦1,500.00')).toHaveLength(9);
  // Order 1 has two entries and reads "& others"; orders 2 to 9 make the 8.
  expect(['Lace (2) & others', 'Lace (2)'].map((text) => screen.getAllByText(text).length)).toEqual([1, 8]);
  expect(screen.getByText('Placeholder Title')).toBeTruthy();
  await scrollToEnd();
  await press('Customer Information');
  await press('Recent Purchases');
  // Scrolling to the end and changing tabs twice has asked for nothing more. Sorted, since it
  // doesn't matter which of the two requests goes first.
  expect(
    asked()
      .map((path) => `GET ${path}`)
      .toSorted(),
  ).toEqual(['GET customers/3', theirOrders]);
  await press(/#2/);
  expect(where()).toEqual(['ORDER_DETAILS', { id: 2 }]);
});

// Each row holds the case, the record's fields, the texts that must show and those that must not.
test.each<[string, Partial<CustomerRecord>, string[], string[]]>([
  ['one number', { phone: '0803', alternative_phone: null, phone_valid: true }, ['Phone Number', '0803'], ['Email Address', 'Handle', 'Notes']],
  ['two numbers', { phone: '0803', alternative_phone: '0805' }, ['0803, 0805'], []],
  ['a billing address without a street', { billing_address: { type: 'BILLING', default: 1, street: '', city: 'Ikeja' } }, ['Name'], ['Billing Address']],
  [
    'a shipping address without a street',
    { shipping_address: { type: 'SHIPPING', default: 0, first_name: 'Ada', street: '', city: 'Ikeja' } },
    ['Shipping Address', 'Ada, Ikeja'],
    ['Billing Address'],
  ],
])('of a customer with %s is shown what is known', async (_, customer, shown, missing) => {
  await show(customer);
  await press('Customer Information');
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

test('a contact that does not work is marked, and the mark says so', async () => {
  // `email_valid` is left out, which counts as not valid.
  await show({ email: 'ada@example.com', phone: '0803', phone_valid: true });
  await press('Customer Information');
  expect(screen.queryByRole('button', { name: 'Invalid phone number' })).toBeNull();
  await press('Invalid email address');
  expect(screen.getByText('This customer has an invalid email address')).toBeTruthy();
});

test('a customer without a name is spoken of all the same', async () => {
  // The sentence and the heading have a fallback each: "This customer" and "Customer".
  await show({ name: null });
  expect(screen.getByText('This customer has no orders yet')).toBeTruthy();
  expect(screen.getByRole('heading', { name: 'Customer' })).toBeTruthy();
});

test('staff without the right to manage customers cannot edit them', async () => {
  signIn({ messaging: { view: true, manage: false } });
  await show({});
  expect(screen.getByText('Ada Obi has no orders yet')).toBeTruthy();
  expect(screen.queryByText('Edit')).toBeNull();
});

// A 404 has its own text; a refusal and an answer without a customer share the other.
test.each([
  ['is gone', status(404), 'Customer no longer exists'],
  ['can’t be loaded', status(403), 'An error occured while fetching customer'],
  ['is missing in the answer', {}, 'An error occured while fetching customer'],
])('a customer who %s closes the screen', async (_, answer, text) => {
  backEnd({ 'GET customers/3': answer, [theirOrders]: ordersPage([]), 'GET stats/home': {} });
  await open('CUSTOMER_DETAILS', { id: 3 });
  // It is asked for a second time.
  await wait(1500);
  expect([where(), said()]).toEqual([['HOME_TAB'], [text]]);
});

test('a request that never ends is left behind with the screen', async () => {
  // The first request is never answered and the second is, so the reopened screen shows the name
  // only if it sends a request of its own.
  backEnd({ 'GET customers/3': inTurn(later(), { customer: { id: 3, name: 'Ada Obi' } }), [theirOrders]: ordersPage([]) });
  await open('CUSTOMER_DETAILS', { id: 3 });
  expect(screen.getByText('Fetching customer...')).toBeTruthy();
  await press('Back');
  await open('CUSTOMER_DETAILS', { id: 3 });
  expect(screen.getByRole('heading', { name: 'Ada Obi' })).toBeTruthy();
});

test('a customer in view stays when the refresh fails', async () => {
  await show({});
  // Both requests fail now; a loaded customer must not be treated like one that never arrived,
  // which would close the screen.
  backEnd({ 'GET customers/3': noConnection, [theirOrders]: noConnection });
  await run(() => queryCache.refetchQueries());
  expect(screen.getByText('Your orders could not be refreshed')).toBeTruthy();
  expect(screen.getByRole('heading', { name: 'Ada Obi' })).toBeTruthy();
});

// None of these gives a usable id, so not even the orders are requested.
test.each([undefined, { id: 'x' }, { id: null }])('opened by a link with %j, the screen asks for nothing and closes', async (params) => {
  await open('CUSTOMER_DETAILS', params);
  expect([asked(), where(), said()]).toEqual([[], ['HOME_TAB'], ['Customer no longer exists']]);
});
