import { banners } from '@/services/feedback';
import { settled } from '@/state/backEnd.fixture';
import { setStoreInfo } from '@/state/settings/actions';
import { store } from '@/state/store';
import { backEnd, startAnew } from '../screens.fixture';
import { basicSetupUpdate, prevalidateStoreSetupData, setSetupStore, setUpdateStoreSetup } from './actions';

const details = { store_name: 'Ada', subdomain: 'ada', orders_per_week: '0-10', staff_number: '0', number_of_stores: '0' };
const refusal = { message: 'The name is taken.' };
const callback = jest.fn();

beforeEach(() => {
  startAnew();
  callback.mockReset();
});
afterEach(() => { jest.restoreAllMocks(); });

test('an update is for the present shop, whatever id is asked for, and loads its record again', async () => {
  store.dispatch(setStoreInfo({ id: 7 }));
  const sent = backEnd({ 'POST auth/update-store': [200, { status: true }], 'GET settings/store': [200, { store: { id: 7, name: 'Ada' } }] });
  store.dispatch(setUpdateStoreSetup({ name: 'Ada', store_id: '8' }, callback));
  await settled();
  expect(sent).toEqual([{ call: 'POST auth/update-store', body: { name: 'Ada', store_id: '7' } }]);
  expect(callback.mock.calls).toEqual([['success', { status: true }]]);
  expect(store.getState().settings.store.name).toBe('Ada');
});

test.each([
  ['a check of the details', 'POST auth/setup-store/prevalidate', prevalidateStoreSetupData(details, callback), []],
  ['a new shop', 'POST auth/setup-store', setSetupStore({}, callback), [refusal.message]],
  ['an update', 'POST auth/update-store', setUpdateStoreSetup({}, callback), [refusal.message]],
])('the refusal of %s reaches its sender; who is told by whom differs', async (_, call, command, said) => {
  backEnd({ [call]: [422, refusal] });
  store.dispatch(command);
  await settled();
  expect(callback.mock.calls).toMatchObject([['error', { status: 422, data: refusal }]]);
  expect(banners.items().map(({ message }) => message)).toEqual(said);
});

test('of two commands in a row only the second is answered', async () => {
  backEnd({ 'POST auth/setup-store/basic_setup': [200, { store: {} }] });
  const first = jest.fn();
  const request = { ...details, physical_store: '0', reason_for_starting_array: [] };
  store.dispatch(basicSetupUpdate(request, first));
  store.dispatch(basicSetupUpdate(request, callback));
  await settled();
  expect([first.mock.calls.length, callback.mock.calls.length]).toEqual([0, 1]);
});
