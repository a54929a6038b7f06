/*
 * Sends the set-up commands through the store to a faked back end, and checks the request, the
 * callback's arguments and the messages shown.
 */
import { setStoreInfo } from '@/state/settings/actions';
import { backEnd, said, sent, status, store, wait } from '@/testing';
import { basicSetupUpdate, prevalidateStoreSetupData, setSetupStore, setUpdateStoreSetup } from './actions';

const details = { store_name: 'Ada', subdomain: 'ada', orders_per_week: '0-10', staff_number: '0', number_of_stores: '0' };
const refusal = { message: 'The name is taken.' };
const callback = jest.fn();

// The table of refusals builds its commands around this one mock before any test runs, so the mock
// is cleared between tests and not replaced.
beforeEach(() => {
  callback.mockReset();
});

test('an update is for the present shop, whatever id is asked for, and loads its record again', async () => {
  store.dispatch(setStoreInfo({ id: 7 }));
  backEnd({ 'POST auth/update-store': { status: true }, 'GET settings/store': { store: { id: 7, name: 'Ada' } } });
  store.dispatch(setUpdateStoreSetup({ name: 'Ada', store_id: '8' }, callback));
  await wait();
  // The '8' asked for gives way to the present shop's 7, sent as a string.
  expect(sent()).toEqual([['POST auth/update-store', { name: 'Ada', store_id: '7' }]]);
  expect(callback.mock.calls).toEqual([['success', { status: true }]]);
  expect(store.getState().settings.store.name).toBe('Ada');
});

test.each([
  ['a check of the details', 'POST auth/setup-store/prevalidate', prevalidateStoreSetupData(details, callback), []],
  ['a new shop', 'POST auth/setup-store', setSetupStore({}, callback), [refusal.message]],
  ['an update', 'POST auth/update-store', setUpdateStoreSetup({}, callback), [refusal.message]],
])('the refusal of %s reaches its sender; who is told by whom differs', async (_, call, command, shown) => {
  backEnd({ [call]: status(422, refusal) });
  store.dispatch(command);
  await wait();
  expect(callback.mock.calls).toMatchObject([['error', { status: 422, data: refusal }]]);
  // The check shows no message of its own and leaves that to its sender; the other two show the
  // refusal as well as passing it on.
  expect(said()).toEqual(shown);
});

test('of two commands in a row only the second is answered', async () => {
  backEnd({ 'POST auth/setup-store/basic_setup': { store: {} } });
  const first = jest.fn();
  const request = { ...details, physical_store: '0', reason_for_starting_array: [] };
  store.dispatch(basicSetupUpdate(request, first));
  store.dispatch(basicSetupUpdate(request, callback));
  await wait();
  // The second command cancels the first while it waits, so the first callback isn't called at
  // all, not even with 'error'.
  expect([first.mock.calls.length, callback.mock.calls.length]).toEqual([0, 1]);
});
