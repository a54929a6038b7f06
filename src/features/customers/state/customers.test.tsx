import { backEnd, inTurn, later, noConnection, said, status, store, wait } from '@/testing';
import { fetchAllCustomers, setCustomers, updateCustomer } from './actions';
import { getAllCustomers, getCustomerById, getFormattedCustomers } from './selectors';

const newest = 'GET customers?orderByField=created_at&orderBy=desc';
const page = (...data: object[]) => ({ customers: { data, current_page: 1 } });
const ada = { id: 1, name: 'Ada', handle: 'ada', created_at: '2024-03-05 14:20:00' };
const obi = { id: 2, name: 'Obi', created_at: '2024-03-06 09:00:00' };
const state = () => store.getState();

test('a refresh replaces what was kept; only the answer to the last one counts', async () => {
  const first = later();
  backEnd({ [newest]: inTurn(first, page(ada, obi)) });
  const fetched = jest.spyOn(globalThis, 'fetch');
  store.dispatch(setCustomers({ 9: { id: 9 } }));
  store.dispatch(fetchAllCustomers());
  store.dispatch(fetchAllCustomers());
  await wait();
  expect(fetched.mock.calls.map(([, init]) => init!.signal!.aborted)).toEqual([true, false]);
  first.give(page({ id: 3 }));
  await wait();
  expect(getFormattedCustomers(state())).toEqual([obi, ada]);
});

test.each([
  ['a refusal', status(403)],
  ['a refusal in the body', { status: 403 }],
  ['no customers', {}],
  ['no list', { customers: {} }],
  ['a page of the network', '<html>'],
  ['nothing', noConnection],
])('%s leaves the customers as they were, without a word', async (_, answer) => {
  backEnd({ [newest]: answer });
  store.dispatch(setCustomers({ 1: ada }));
  store.dispatch(fetchAllCustomers());
  await wait();
  expect(getAllCustomers(state())).toEqual({ 1: ada });
  expect(said()).toEqual([]);
});

test('a change keeps the fields that it does not name, and may bring a new customer', () => {
  store.dispatch(updateCustomer(ada));
  store.dispatch(updateCustomer({ id: 1, handle: 'ada.obi' }));
  expect(getCustomerById(state(), 1)).toEqual({ ...ada, handle: 'ada.obi' });
  expect(getCustomerById(state(), 2)).toBeNull();
});
