import { act, signOut, wait } from '@/testing';
import { awaitPayment } from './awaitPayment';
import { isChanging } from './recordChanges';

const credits = { key: 'credits', name: 'Messaging credits' };

test.each([
  ['at once', 1, 0, false],
  ['some seconds later', 3, 7, false],
  ['later still: the merchant may try again by then', 4, 7, false],
  ['never', Infinity, 7, false],
])('a payment that is booked %s is noticed, and nothing is sold again during the first seconds', async (_, lookThatFinds, lockedSeconds, isLocked) => {
  let looks = 0;
  const hasCome = async () => (looks += 1) >= lookThatFinds;
  let found: boolean | undefined;
  void awaitPayment(credits, hasCome).then((isFound) => {
    found = isFound;
  });
  expect(isChanging(credits.key)).toBe(true);
  await wait(lockedSeconds * 1000);
  expect(isChanging(credits.key)).toBe(isLocked);
  await wait(80_000);
  expect([found, looks]).toEqual([lookThatFinds !== Infinity, Math.min(lookThatFinds, 6)]);
});

test('nobody looks for it after a sign-out', async () => {
  const hasCome = jest.fn(async () => false);
  void awaitPayment(credits, hasCome);
  await wait();
  signOut();
  await act(() => wait(80_000));
  expect(hasCome).toHaveBeenCalledTimes(1);
});
