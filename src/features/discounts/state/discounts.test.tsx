import { initState } from '@/state/global/actions';
import { backEnd, inTurn, noConnection, status, store, wait } from '@/testing';
import { addDiscount } from './actions';

const newest = '?orderBy=desc&orderByField=created_at';
const kept = () => store.getState().discounts;

test('the newest of both are fetched at each start; a failure leaves what was there', async () => {
  backEnd({
    [`GET v2/1/discounts${newest}`]: inTurn({ data: [{ id: 4 }] }, status(403), { status: 403 }),
    [`GET v2/1/coupons${newest}`]: inTurn({ data: [] }, {}),
    '*': noConnection,
  });
  for (let start = 1; start <= 3; start++) {
    store.dispatch(initState());
    await wait();
    expect(kept()).toEqual({ discounts: { 4: { id: 4 } }, coupons: {} });
  }
});

test('a new discount is there before any was fetched', () => {
  store.dispatch(addDiscount({ id: 4 }));
  expect(kept().discounts).toEqual({ 4: { id: 4 } });
});
