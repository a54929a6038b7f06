import { act, renderHook } from '@testing-library/react-native';
import { AroundApp } from '@/components/around.fixture';
import { setCurrentLocation } from '@/state/global/actions';
import { asked, backEnd, dispatch, inTurn, noConnection, said, sent, wait } from '@/testing';
import { useMatchOrder, useSettlements, useTransactions } from './queries';

const open = async <Result,>(useIt: () => Result) => {
  const { result } = renderHook(useIt, { wrapper: AroundApp });
  await wait();
  return result;
};
const payments = (order_id: number | null) => ({ transactions: { data: [{ id: 501, channel: 'TERMINAL', order_id }], current_page: 1, next_page_url: null } });
const match = { transaction_id: 501, order_id: 7, customer_id: 3 };

const openMatch = () => open(() => ({ list: useTransactions({ channel: 'TERMINAL', from_date: '2024-01-15' }), match: useMatchOrder({}) }));
beforeEach(() => backEnd({ 'GET transactions': inTurn(payments(null), payments(7)), 'GET v1/orders': { orders: { data: [] } }, 'GET stats/home': {} }));

test('a matched payment shows its order wherever payments are listed', async () => {
  backEnd({ 'POST match-order': { success: true, order: { id: 7, payment_status: 'PAID' } } });
  const screen = await openMatch();
  expect(asked()[0]).toBe('transactions?channel=TERMINAL&from_date=15%2F01%2F2024&limit=10&location_id=7&orderBy=desc&orderByField=created_at');
  expect(screen.current.list.rows[0]?.order_id).toBeNull();
  await act(async () => { await Promise.all([screen.current.match.run(match), screen.current.match.run(match)]); });
  await wait();
  expect(sent()).toEqual([['POST match-order', match]]);
  expect(screen.current.list.rows[0]?.order_id).toBe(7);
});

test('after a lost answer the merchant sees how the payment stands before another try', async () => {
  backEnd({ 'POST match-order': noConnection });
  const screen = await openMatch();
  await act(async () => { await screen.current.match.run(match); });
  await wait();
  expect(said().join()).toContain('Please check first');
  expect(screen.current.list.rows[0]?.order_id).toBe(7);
});

test('another location has settlements of its own, also where the list stays open', async () => {
  const page = (id: number) => ({ settlements: { data: [{ id }], current_page: 1, last_page: 2 } });
  const path = (location: number) => `GET settlements?limit=20&location_id=${location}&orderBy=desc&orderByField=created_at&page=1`;
  backEnd({ [path(7)]: page(1), [path(8)]: page(2) });
  const settlements = await open(useSettlements);
  dispatch(setCurrentLocation({ id: 8, name: 'Abuja' }));
  await wait();
  expect(settlements.current.rows.map(({ id }) => id)).toEqual([2]);
});
