import { setCustomizationOnboardingStatus } from '@/state/global/actions';
import { backEnd, dispatch, sent, status, store, wait } from '@/testing';
import { postCustomizationOnboardingCompletedStatus, syncCustomizationOnboardingStatus } from './actions';

const known = () => store.getState().global.customizationOnboardingStatus;

test.each([
  ['says 1: nothing changes', 1, 1, 1, 0],
  ['never heard of it: the phone follows', 0, 1, 0, 0],
  ['was never told: it is told again', 0, 2, 1, 1],
  ['agrees', 0, 0, 0, 0],
])('the account %s', async (_, flag, before, expected, requests) => {
  backEnd({ 'POST set/appflags': { status: true } });
  dispatch(setCustomizationOnboardingStatus(before));
  dispatch(syncCustomizationOnboardingStatus(flag));
  await wait();
  expect([known(), sent().length]).toEqual([expected, requests]);
});

test.each([
  ['is confirmed', { status: true }, 1],
  ['is not confirmed', {}, 2],
  ['is refused', status(422), 2],
])('an introduction that was seen counts, and %s', async (_, answer, expected) => {
  backEnd({ 'POST set/appflags': answer });
  dispatch(postCustomizationOnboardingCompletedStatus());
  expect(known()).toBe(2);
  await wait();
  expect(known()).toBe(expected);
});
