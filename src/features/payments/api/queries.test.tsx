import { setCurrentLocation } from '@/state/global/actions';
import { asked, backEnd, dispatch, inTurn, noConnection, run, said, sent, showHook, wait } from '@/testing';
import { useMatchOrder, useSettlements, useTransactions } from './queries';

const payments = (order_id: number | null) => ({ transactions: { data: [{ id: 501, channel: 'TERMINAL', order_id }], current_page: 1, next_page_url: null } });
const match = { transaction_id: 501, order_id: 7, customer_id: 3 };

const openMatch = () => showHook(() => ({ list: useTransactions({ channel: 'TERMINAL', from_date: '2024-01-15' }), match: useMatchOrder(undefined, {}) }));
beforeEach(() =>
  backEnd({
    'GET transactions': inTurn(payments(null), payments(7)),
    'GET v1/orders': { orders: { data: [] } },
    'GET orders/7': { order: { id: 7 } },
    'GET stats/home': {},
  }),
);

test('a matched payment shows its order wherever payments are listed', async () => {
  backEnd({ 'POST match-order': { success: true, order: { id: 7, payment_status: 'PAID' } } });
  const screen = await openMatch();
  expect(asked()[0]).toBe('transactions?channel=TERMINAL&from_date=15%2F01%2F2024&limit=10&location_id=7&orderBy=desc&orderByField=created_at');
  expect(screen.current.list.rows[0]?.order_id).toBeNull();
  await run(() => Promise.all([screen.current.match.run(match), screen.current.match.run(match)]));
  expect(sent()).toEqual([['POST match-order', match]]);
  expect(screen.current.list.rows[0]?.order_id).toBe(7);
});

test('after a lost answer the merchant sees how the payment stands before another try', async () => {
  backEnd({ 'POST match-order': noConnection });
  const screen = await openMatch();
  await run(() => screen.current.match.run(match));
  expect(said().join()).toContain('Please check first');
  expect(screen.current.list.rows[0]?.order_id).toBe(7);
});

test('another location has settlements of its own, also where the list stays open', async () => {
  const page = (id: number) => ({ settlements: { data: [{ id }], current_page: 1, last_page: 2 } });
  const path = (location: number) => `GET settlements?limit=20&location_id=${location}&orderBy=desc&orderByField=created_at&page=1`;
  backEnd({ [path(7)]: page(1), [path(8)]: page(2) });
  const settlements = await showHook(useSettlements);
  dispatch(setCurrentLocation({ id: 8, name: 'Abuja' }));
  await wait();
  expect(settlements.current.rows.map(({ id }) => id)).toEqual([2]);
});
