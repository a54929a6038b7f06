import { act, renderHook } from '@testing-library/react-native';
import { AroundApp } from '@/components/around.fixture';
import { queryCache } from '@/services/queryCache';
import { backEnd, settled } from '@/state/backEnd.fixture';
import { logout, setCurrentLocation } from '@/state/global/actions';
import { store } from '@/state/store';
import { useOrders } from './queries';

const page = (current_page: number, first: number, next_page_url: string | null) =>
  ({ orders: { data: Array.from({ length: 10 }, (_, index) => ({ id: first + index })), current_page, next_page_url } });

const wait = () => act(settled);
const open = async (filters: Parameters<typeof useOrders>[0]) => {
  const hook = renderHook(useOrders, { initialProps: filters, wrapper: AroundApp });
  await wait();
  return hook.result;
};

beforeEach(() => {
  queryCache.clear();
  store.dispatch(logout());
  store.dispatch(setCurrentLocation({ id: 7, name: 'Ikeja' }));
});

test('orders come page by page, until the back end has no more', async () => {
  const requests = backEnd({ 'orders?limit=10&customer_id=3&location_id=7': [page(1, 1, 'next')], 'orders?limit=10&page=2&customer_id=3&location_id=7': [page(2, 11, null)] });
  const orders = await open({ customer_id: 3 });
  act(() => orders.current.loadMore!());
  await wait();
  expect(orders.current.rows).toHaveLength(20);
  expect(orders.current.loadMore).toBeUndefined();
  expect(requests).toHaveLength(2);
});

test('another location is another list, and so it is asked for at once', async () => {
  const requests = backEnd({ 'orders?limit=10&search=&location_id=7': [page(1, 1, null)], 'orders?limit=10&search=&location_id=8': [page(1, 50, null)] });
  const orders = await open({ search: '' });
  act(() => { store.dispatch(setCurrentLocation({ id: 8, name: 'Abuja' })); });
  expect(orders.current.rows).toEqual([]);
  await wait();
  expect(orders.current.rows[0]).toEqual({ id: 50 });
  expect(requests).toHaveLength(2);
});

test.each([
  ['a day', { from_date: '2024-03-05' }, '&from_date=05%2F03%2F2024T00%3A00%3A00'],
  ['a moment', { to_date: new Date(2024, 2, 5, 23, 59, 59) }, '&to_date=05%2F03%2F2024T23%3A59%3A59'],
  ['no date', { from_date: null, to_date: undefined }, ''],
])('%s goes out in the form that the back end reads', async (_, filters, sent) => {
  const requests = backEnd({});
  await open(filters);
  expect(requests).toEqual([expect.stringMatching(/^orders\?/)]);
  expect(requests[0]!.replace('orders?limit=10', '').replace('&location_id=7', '')).toBe(sent);
});
