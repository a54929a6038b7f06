import { saveIdToken } from '@/features/auth/public';
import { backEnd, settled } from '@/state/backEnd.fixture';
import { initState, logout } from '@/state/global/actions';
import { store } from '@/state/store';
import { addDiscount } from './actions';

const newest = '?orderBy=desc&orderByField=created_at';
const kept = () => store.getState().discounts;

beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
});
afterEach(() => { jest.restoreAllMocks(); });

test('the newest of both are fetched at each start; a failure leaves what was there', async () => {
  backEnd({ [`v2/1/discounts${newest}`]: [{ data: [{ id: 4 }] }, { status: 403 }], [`v2/1/coupons${newest}`]: [{ data: [] }, {}] });
  for (let start = 1; start <= 2; start++) {
    store.dispatch(initState());
    await settled();
    expect(kept()).toEqual({ discounts: { 4: { id: 4 } }, coupons: {} });
  }
});

test('a new discount is there before any was fetched', () => {
  store.dispatch(addDiscount({ id: 4 }));
  expect(kept().discounts).toEqual({ 4: { id: 4 } });
});
