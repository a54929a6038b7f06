import { backEnd, later, settled, signIn } from '../backEnd.fixture';
import { initState, logout } from '../global/actions';
import { store } from '../store';
import * as actions from './actions';
import { identifyUser, reportStoreProfile } from './identity';

jest.mock('./identity');
const state = () => store.getState().settings;

beforeEach(() => {
  store.dispatch(logout());
  signIn();
});
afterEach(() => {
  jest.resetAllMocks();
  jest.restoreAllMocks();
});

test('the home screen’s prefetch brings shop, user and bank account', async () => {
  backEnd({
    'settings/store': [{ store: { name: 'Ada’s shop' }, wraps: { year: 1 }, expired_domains: null }],
    'settings/profile': [{ email: 'ada@example.com' }],
    'settings/bank': [{ account: { code: '044' } }],
  });
  store.dispatch(initState());
  await settled();
  expect(state()).toEqual({
    store: { name: 'Ada’s shop', wrapped: { year: 1 }, about_to_expire: [], expired_domains: [] },
    account: { email: 'ada@example.com' },
    bank: { code: '044' },
  });
  expect(reportStoreProfile).toHaveBeenCalledWith({ name: 'Ada’s shop' });
  expect(identifyUser).toHaveBeenCalledWith({ email: 'ada@example.com' });
});

const fails = () => { throw new Error('Not started'); };
test.each<[string, unknown, (() => void) | undefined, unknown[][]]>([
  ['a shop', { store: { name: 'new' } }, undefined, [['success', { name: 'new' }]]],
  ['a refusal in the body', { status: 422, store: { name: 'new' } }, undefined, []],
  ['no shop', {}, undefined, [['error', expect.anything()]]],
  ['a shop that customer messaging is not told of', { store: { name: 'new' } }, fails, [['error', expect.anything()]]],
])('whoever asked for the shop hears of %s', async (_, answer, report, calls) => {
  backEnd({ 'settings/store': [answer] });
  jest.mocked(reportStoreProfile).mockImplementation(report);
  store.dispatch(actions.setStoreInfo({ name: 'old' }));
  const callback = jest.fn();
  store.dispatch(actions.fetchStoreInfo(callback));
  await settled();
  expect(callback.mock.calls).toEqual(calls);
  expect(state().store.name).toBe(calls[0]?.[0] === 'success' ? 'new' : 'old');
});

test('a second request for the shop silences the first', async () => {
  const first = later();
  backEnd({ 'settings/store': [first.answer, { store: { name: 'second' } }] });
  const callback = jest.fn();
  store.dispatch(actions.fetchStoreInfo((status) => callback('first', status)));
  store.dispatch(actions.fetchStoreInfo((status) => callback('second', status)));
  await settled();
  first.give({ store: { name: 'first' } });
  await settled();
  expect(callback.mock.calls).toEqual([['second', 'success']]);
  expect(state().store.name).toBe('second');
});

test('senseless answers replace no account and no bank account', async () => {
  backEnd({ 'settings/profile': [{ email: 'ada@example.com' }, '<html>', { status: 403 }], 'settings/bank': [{ account: { code: '044' } }, '', { account: [] }] });
  for (const bank of [{ code: '044' }, { code: '044' }, {}]) {
    store.dispatch(actions.fetchAccountInfo());
    store.dispatch(actions.fetchBankInfo());
    await settled();
    expect(state()).toMatchObject({ account: { email: 'ada@example.com' } });
    expect(state().bank).toEqual(bank);
  }
});
