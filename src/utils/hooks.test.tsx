/*
 * Runs two hooks inside a rendered component and records in a list which functions they called,
 * with which name or value.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useInterval, useStateWithCallbackLazy } from './hooks';

test('the interval runs the newest function, and none without a delay', () => {
  jest.useFakeTimers();
  const runs: string[] = [];
  const useNamed = ({ name, delay }: { name: string; delay: number | null }) =>
    useInterval(() => {
      runs.push(name);
    }, delay);
  const { rerender, unmount } = renderHook(useNamed, { initialProps: { name: 'first', delay: null as number | null } });
  jest.advanceTimersByTime(5000);
  // The timer starts here. The third name comes 500 ms later with the same delay, which doesn't
  // restart it, so the ticks at 1000 and 2000 ms both find the newest function.
  rerender({ name: 'second', delay: 1000 });
  jest.advanceTimersByTime(500);
  rerender({ name: 'third', delay: 1000 });
  jest.advanceTimersByTime(1500);
  unmount();
  jest.advanceTimersByTime(5000);
  expect(runs).toEqual(['third', 'third']);
  jest.useRealTimers();
});

test('a state tells once when it has changed, also to the value that it had', () => {
  const told: string[] = [];
  const { result, rerender } = renderHook(() => useStateWithCallbackLazy('a'));
  // Each change has an `act` of its own, so its effect runs before the next; batched together,
  // only the last function would be called.
  for (const next of ['b', 'b']) act(() => result.current[1](next, (value) => told.push(value)));
  // Drawing again without a change must not call the function a second time.
  rerender({});
  act(() => result.current[1]('c'));
  expect(told).toEqual(['b', 'b']);
  expect(result.current[0]).toBe('c');
});
