import { act, renderHook } from '@testing-library/react-native';
import { AroundApp } from '@/components/around.fixture';
import { queryCache } from '@/services/queryCache';
import { backEndByCall, later, settled, type Answer } from '@/state/backEnd.fixture';
import { logout } from '@/state/global/actions';
import { store } from '@/state/store';
import { updateOrder } from '../state/actions';
import { forgetDeletedOrders } from './kept';
import { useOrder, useOrders } from './queries';
import { useOrderChange } from './useOrderChange';

const unpaid = { id: 7, order_number: '104', payment_status: 'UNPAID', total: 500 };
const list: Answer = [200, { orders: { data: [unpaid, { id: 8 }], current_page: 1, next_page_url: null } }];
const answers = { 'GET orders/7': [200, { order: unpaid }] as Answer | Promise<Answer>, 'GET orders?limit=10&search=': list };

/** A list, and an order that a push has opened by its id as a text. */
const open = async () => {
  const hook = renderHook(() => ({ order: useOrder('7'), orders: useOrders({ search: '' }), pay: useOrderChange({ send: () => pay() }) }), { wrapper: AroundApp });
  await act(settled);
  return hook.result;
};
let pay: () => Promise<unknown>;

beforeEach(() => {
  queryCache.clear();
  store.dispatch(logout());
});
afterEach(() => { jest.restoreAllMocks(); });

test('what is paid reads so everywhere at once, and can be paid again only when the order has been loaded anew', async () => {
  backEndByCall(answers);
  const shown = await open();
  const reload = later<Answer>();
  backEndByCall({ ...answers, 'GET orders/7': reload.answer, 'GET orders?limit=10&search=': reload.answer });
  const paid = { ...unpaid, payment_status: 'PAID', store: { id: 1 } };
  pay = jest.fn(async () => ({ success: true, order: paid }));
  act(() => { void shown.current.pay.run(); });
  await act(settled);
  const everywhere = [shown.current.order.data?.order, shown.current.orders.rows[0], store.getState().orders.orders?.[7]];
  expect(everywhere).toEqual(Array(3).fill({ ...unpaid, payment_status: 'PAID' }));
  expect(shown.current.pay.isBusy).toBe(true);
  act(() => { void shown.current.pay.run(); });
  expect(pay).toHaveBeenCalledTimes(1);
  reload.give([200, { order: paid, orders: { data: [], current_page: 1 } }]);
  await act(settled);
  expect(shown.current.pay.isBusy).toBe(false);
});

test('a deleted order leaves the lists before they have been fetched again', async () => {
  backEndByCall(answers);
  const shown = await open();
  store.dispatch(updateOrder(unpaid));
  backEndByCall({ ...answers, 'GET orders?limit=10&search=': later<Answer>().answer });
  forgetDeletedOrders(7);
  await act(settled);
  expect(shown.current.orders.rows).toEqual([{ id: 8 }]);
  expect(store.getState().orders.orders).toEqual({});
});
