import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { OrderRecord } from '@/features/orders/types';
import { navigationRef, openRoute } from '@/navigation/core/navigate';
import { queryCache } from '@/services/queryCache';
import { backEnd, later } from '@/state/backEnd.fixture';
import { current, open, press, startAnew, toastTexts, wait } from '../screens.fixture';
import type { CustomerRecord } from '../types';
import CustomerDetails from './index';

const theirOrders = 'orders?limit=10&customer_id=3&location_id=7';
const ordersPage = (data: Partial<OrderRecord>[], next_page_url: string | null = null) => ({ orders: { data, current_page: 1, next_page_url } });
const show = async (customer: Partial<CustomerRecord>, orders = ordersPage([])) => {
  const requests = backEnd({ 'customers/3': [{ customer: { id: 3, name: 'Ada Obi', ...customer } }], [theirOrders]: [orders] });
  await open('CUSTOMER_DETAILS', CustomerDetails, { id: 3 });
  return requests;
};

beforeEach(() => startAnew());

test('the purchases are those of the first page, each with what was bought and for how much', async () => {
  const lace = { id: 3, name: 'Lace', quantity: 2, price: 1 };
  const orders = Array.from({ length: 10 }, (_, index) => ({ id: index + 1, order_number: `${index + 1}`, items: index ? [lace] : [lace, lace], total: '1500', currency_code: 'NGN', formattedOrderDate: '5 March, 2024' }));
  const requests = await show({}, ordersPage([...orders.slice(0, 9), { id: 10 }], 'next'));
  expect(screen.getByText('#1 • 5 March, 2024')).toBeTruthy();
  expect(screen.getAllByText('₦1,500.00')).toHaveLength(9);
  expect(['Lace (2) & others', 'Lace (2)'].map((text) => screen.getAllByText(text).length)).toEqual([1, 8]);
  expect(screen.getByText('Placeholder Title')).toBeTruthy();
  const nativeEvent = { contentOffset: { x: 0, y: 500 }, contentSize: { width: 400, height: 640 }, layoutMeasurement: { width: 400, height: 600 } };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent });
  await press('Customer Information', 'tab');
  await press('Recent Purchases', 'tab');
  expect(requests.toSorted()).toEqual(['customers/3', theirOrders]);
  await press(/#2/);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'ORDER_DETAILS', params: { id: 2 } });
});

test.each<[string, Partial<CustomerRecord>, string[], string[]]>([
  ['one number', { phone: '0803', alternative_phone: null, phone_valid: true }, ['Phone Number', '0803'], ['Email Address', 'Handle', 'Notes']],
  ['two numbers', { phone: '0803', alternative_phone: '0805' }, ['0803, 0805'], []],
  ['a billing address without a street', { billing_address: { type: 'BILLING', default: 1, street: '', city: 'Ikeja' } }, ['Name'], ['Billing Address']],
  ['a shipping address without a street', { shipping_address: { type: 'SHIPPING', default: 0, first_name: 'Ada', street: '', city: 'Ikeja' } }, ['Shipping Address', 'Ada, Ikeja'], ['Billing Address']],
])('of a customer with %s is shown what is known', async (_, customer, shown, missing) => {
  await show(customer);
  await press('Customer Information', 'tab');
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

test('a contact that does not work is marked, and the mark says so', async () => {
  await show({ email: 'ada@example.com', phone: '0803', phone_valid: true });
  await press('Customer Information', 'tab');
  expect(screen.queryByRole('button', { name: 'Invalid phone number' })).toBeNull();
  await press('Invalid email address');
  expect(screen.getByText('This customer has an invalid email address')).toBeTruthy();
});

test('a customer without a name is spoken of all the same', async () => {
  await show({ name: null });
  expect(screen.getByText('This customer has no orders yet')).toBeTruthy();
  expect(screen.getByRole('heading', { name: 'Customer' })).toBeTruthy();
});

test('staff without the right to manage customers cannot edit them', async () => {
  startAnew({ messaging: { view: true, manage: false } });
  await show({});
  expect(screen.getByText('Ada Obi has no orders yet')).toBeTruthy();
  expect(screen.queryByText('Edit')).toBeNull();
});

test.each([
  ['is gone', new Response('{}', { status: 404 }), 'Customer no longer exists'],
  ['can’t be loaded', new Response('{}', { status: 403 }), 'An error occured while fetching customer'],
  ['is missing in the answer', {}, 'An error occured while fetching customer'],
])('a customer who %s closes the screen', async (_, answer, text) => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  backEnd({ 'customers/3': [answer] });
  await open('CUSTOMER_DETAILS', CustomerDetails, { id: 3 });
  // It is asked for a second time.
  await act(() => jest.advanceTimersByTimeAsync(1500));
  await wait();
  jest.useRealTimers();
  expect([current(), toastTexts()]).toEqual(['CUSTOMERS', [text]]);
});

test('a request that never ends is left behind with the screen', async () => {
  backEnd({ 'customers/3': [later().answer, { customer: { id: 3, name: 'Ada Obi' } }], [theirOrders]: [ordersPage([])] });
  await open('CUSTOMER_DETAILS', CustomerDetails, { id: 3 });
  expect(screen.getByText('Fetching customer...')).toBeTruthy();
  await press('Back');
  act(() => openRoute('CUSTOMER_DETAILS', { id: 3 }));
  await wait();
  expect(screen.getByRole('heading', { name: 'Ada Obi' })).toBeTruthy();
});

test('a customer in view stays when the refresh fails', async () => {
  await show({});
  backEnd({});
  await act(() => queryCache.refetchQueries());
  expect(screen.getByText('Your orders could not be refreshed')).toBeTruthy();
  expect(screen.getByRole('heading', { name: 'Ada Obi' })).toBeTruthy();
});

test.each([undefined, { id: 'x' }, { id: null }])('opened by a link with %j, the screen asks for nothing and closes', async (params) => {
  const requests = backEnd({});
  await open('CUSTOMER_DETAILS', CustomerDetails, params);
  expect([requests, current(), toastTexts()]).toEqual([[], 'CUSTOMERS', ['Customer no longer exists']]);
});
