/*
 * Checks that useAwaited lets an answer count just for the newest wait, and once.
 */
import { backEnd, open, run, showHook } from '@/testing';
import { useAwaited } from './useAwaited';

test('only the newest wait counts, once, and none after the screen was left', async () => {
  backEnd({ '*': {} });
  const shown = await showHook(() => useAwaited<string>());
  const told: boolean[] = [];
  const begin = async (...names: string[]) => {
    let ends: (() => boolean)[] = [];
    await run(() => {
      ends = names.map(shown.current.begin);
    });
    return ends;
  };
  const [first, second] = await begin('first', 'second');
  expect(shown.current.awaited).toBe('second');
  // The second begin replaced the first, so first gives false; second gives true and clears the
  // wait, hence false when called again.
  await run(() => {
    told.push(first!(), second!(), second!());
  });
  expect([told, shown.current.awaited]).toEqual([[false, true, false], undefined]);

  const [third] = await begin('third');
  // Losing focus ends the wait.
  await open('ORDERS');
  expect([third!(), shown.current.awaited]).toEqual([false, undefined]);
});
