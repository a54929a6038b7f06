import { setCurrentLocation } from '@/state/global/actions';
import { asked, backEnd, dispatch, run, showHook, wait } from '@/testing';
import { useOrders } from './queries';

const page = (current_page: number, first: number, next_page_url: string | null) => ({
  orders: { data: Array.from({ length: 10 }, (_, index) => ({ id: first + index })), current_page, next_page_url },
});

test('orders come page by page, until the back end has no more', async () => {
  backEnd({
    'GET orders?customer_id=3&limit=10&location_id=7': page(1, 1, 'next'),
    'GET orders?customer_id=3&limit=10&location_id=7&page=2': page(2, 11, null),
  });
  const orders = await showHook(() => useOrders({ customer_id: 3 }));
  await run(() => orders.current.loadMore!());
  expect(orders.current.rows).toHaveLength(20);
  expect(orders.current.loadMore).toBeUndefined();
  expect(asked()).toHaveLength(2);
});

test('another location is another list, and so it is asked for at once', async () => {
  backEnd({ 'GET orders?limit=10&location_id=7&search=': page(1, 1, null), 'GET orders?limit=10&location_id=8&search=': page(1, 50, null) });
  const orders = await showHook(() => useOrders({ search: '' }));
  dispatch(setCurrentLocation({ id: 8, name: 'Abuja' }));
  expect(orders.current.rows).toEqual([]);
  await wait();
  expect(orders.current.rows[0]).toEqual({ id: 50 });
  expect(asked()).toHaveLength(2);
});

test.each([
  ['a day', { from_date: '2024-03-05' }, 'from_date=05%2F03%2F2024T00%3A00%3A00&limit=10&location_id=7'],
  ['a moment', { to_date: new Date(2024, 2, 5, 23, 59, 59) }, 'limit=10&location_id=7&to_date=05%2F03%2F2024T23%3A59%3A59'],
  ['no date', { from_date: null, to_date: undefined }, 'limit=10&location_id=7'],
])('%s goes out in the form that the back end reads', async (_, filters, query) => {
  backEnd({ 'GET orders': page(1, 1, null) });
  await showHook(() => useOrders(filters));
  expect(asked()).toEqual([`orders?${query}`]);
});
