import { backEnd, inTurn, later, noConnection, store, wait } from '@/testing';
import { initState } from '../global/actions';
import { SettingsActions as actions } from '.';
import { identifyUser, reportStoreProfile } from './identity';

jest.mock('./identity');
const state = () => store.getState().settings;

afterEach(() => {
  jest.resetAllMocks();
});

test('the home screen’s prefetch brings shop, user and bank account', async () => {
  backEnd({
    'GET settings/store': { store: { name: 'Ada’s shop' }, wraps: { year: 1 }, expired_domains: null },
    'GET settings/profile': { email: 'ada@example.com' },
    'GET settings/bank': { account: { code: '044' } },
    '*': noConnection,
  });
  store.dispatch(initState());
  await wait();
  expect(state()).toEqual({
    store: { name: 'Ada’s shop', wrapped: { year: 1 }, about_to_expire: [], expired_domains: [] },
    account: { email: 'ada@example.com' },
    bank: { code: '044' },
  });
  expect(reportStoreProfile).toHaveBeenCalledWith({ name: 'Ada’s shop' });
  expect(identifyUser).toHaveBeenCalledWith({ email: 'ada@example.com' });
});

const fails = () => {
  throw new Error('Not started');
};
test.each<[string, unknown, (() => void) | undefined, unknown[][]]>([
  ['a shop', { store: { name: 'new' } }, undefined, [['success', { name: 'new' }]]],
  ['a refusal in the body', { status: 422, store: { name: 'new' } }, undefined, []],
  ['no shop', {}, undefined, [['error', expect.anything()]]],
  ['a shop that customer messaging is not told of', { store: { name: 'new' } }, fails, [['error', expect.anything()]]],
])('whoever asked for the shop hears of %s', async (_, answer, report, calls) => {
  backEnd({ 'GET settings/store': answer });
  jest.mocked(reportStoreProfile).mockImplementation(report);
  store.dispatch(actions.setStoreInfo({ name: 'old' }));
  const callback = jest.fn();
  store.dispatch(actions.fetchStoreInfo(callback));
  await wait();
  expect(callback.mock.calls).toEqual(calls);
  expect(state().store.name).toBe(calls[0]?.[0] === 'success' ? 'new' : 'old');
});

test('a second request for the shop silences the first', async () => {
  const first = later();
  backEnd({ 'GET settings/store': inTurn(first, { store: { name: 'second' } }) });
  const callback = jest.fn();
  store.dispatch(actions.fetchStoreInfo((status) => callback('first', status)));
  store.dispatch(actions.fetchStoreInfo((status) => callback('second', status)));
  await wait();
  first.give({ store: { name: 'first' } });
  await wait();
  expect(callback.mock.calls).toEqual([['second', 'success']]);
  expect(state().store.name).toBe('second');
});

test('senseless answers replace no account and no bank account', async () => {
  backEnd({
    'GET settings/profile': inTurn({ email: 'ada@example.com' }, '<html>', { status: 403 }),
    'GET settings/bank': inTurn({ account: { code: '044' } }, '', { account: [] }),
  });
  for (const bank of [{ code: '044' }, { code: '044' }, {}]) {
    store.dispatch(actions.fetchAccountInfo());
    store.dispatch(actions.fetchBankInfo());
    await wait();
    expect(state()).toMatchObject({ account: { email: 'ada@example.com' } });
    expect(state().bank).toEqual(bank);
  }
});
