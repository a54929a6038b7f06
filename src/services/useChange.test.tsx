import { act, renderHook } from '@testing-library/react-native';
import { useChange } from './useChange';

test('a change is sent once for two taps, whether its answer comes after the second or between them', async () => {
  const send = jest.fn<Promise<object>, [{ id: number }]>(async () => ({}));
  const { result } = renderHook(() => useChange({ send }));
  await act(async () => {
    const first = result.current.run({ id: 7 });
    expect(await result.current.run({ id: 7 })).toBe(false);
    expect(await first).toBe(true);
    expect(await result.current.run({ id: 7 })).toBe(false);
  });
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => { await result.current.run({ id: 8 }); });
  expect(send).toHaveBeenCalledTimes(2);
});

test('a failure is heard of at once, also one that the merchant is only told to check', async () => {
  const heard: string[] = [];
  const { result } = renderHook(() => useChange({
    send: () => Promise.reject(undefined),
    isOnce: true,
    handleFailed: ({ kind }) => heard.push(kind),
    reload: () => heard.push('reload'),
  }));
  await act(async () => { await result.current.run(); });
  expect(heard).toEqual(['unanswered', 'reload']);
});
