import { saveIdToken } from '@/features/auth/public';
import { backEnd, settled } from '@/state/backEnd.fixture';
import { logout, setCustomizationOnboardingStatus } from '@/state/global/actions';
import { store } from '@/state/store';
import { postCustomizationOnboardingCompletedStatus, syncCustomizationOnboardingStatus } from './actions';

const status = () => store.getState().global.customizationOnboardingStatus;

beforeEach(() => {
  store.dispatch(logout());
  store.dispatch(saveIdToken('TOKEN', new Date('2099-01-01')));
});
afterEach(() => { jest.restoreAllMocks(); });

test.each([
  ['says 1: nothing changes', 1, 0, 0, 0],
  ['never heard of it: the phone follows', 0, 1, 0, 0],
  ['was never told: it is told again', 0, 2, 1, 1],
  ['agrees', 0, 0, 0, 0],
])('the account %s', async (_, flag, known, expected, requests) => {
  const sent = backEnd({ 'set/appflags': [{ status: true }] });
  store.dispatch(setCustomizationOnboardingStatus(known));
  store.dispatch(syncCustomizationOnboardingStatus(flag));
  await settled();
  expect([status(), sent.length]).toEqual([expected, requests]);
});

test.each([['is confirmed', { status: true }, 1], ['is not confirmed', {}, 2], ['is refused', new Response('{}', { status: 422 }), 2]])(
  'an introduction that was seen counts, and %s', async (_, answer, expected) => {
    backEnd({ 'set/appflags': [answer] });
    store.dispatch(postCustomizationOnboardingCompletedStatus());
    expect(status()).toBe(2);
    await settled();
    expect(status()).toBe(expected);
  },
);
