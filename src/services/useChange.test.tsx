import { act, renderHook } from '@testing-library/react-native';
import { alerts, showToast, toasts } from './feedback';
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
  await act(async () => {
    await result.current.run({ id: 8 });
  });
  expect(send).toHaveBeenCalledTimes(2);
});

test('a failure is heard of at once, also one that the merchant is only told to check: nothing lies over that', async () => {
  const heard: string[] = [];
  const { result } = renderHook(() =>
    useChange({
      send: () => {
        showToast('Please try again');
        return Promise.reject(undefined);
      },
      isOnce: true,
      handleFailed: ({ kind }) => heard.push(kind),
      reload: () => heard.push('reload'),
    }),
  );
  await act(async () => {
    await result.current.run();
  });
  expect(heard).toEqual(['unanswered', 'reload']);
  expect([toasts.items(), alerts.items()]).toMatchObject([[], [{ title: 'Please check first' }]]);
});

test('what somebody else has deleted is loaded again; for who was to delete it, it is done', async () => {
  const heard: unknown[] = [];
  const gone = {
    send: () => Promise.reject({ status: 404, headers: {} }),
    reload: () => heard.push('reload'),
    handleDone: (answer: unknown) => heard.push(answer),
  };
  const { result } = renderHook(() => [useChange(gone), useChange({ ...gone, isDeletion: true })] as const);
  await act(async () => {
    expect(await result.current[0].run()).toBe(false);
  });
  await act(async () => {
    expect(await result.current[1].run()).toBe(true);
  });
  expect(heard).toEqual(['reload', undefined]);
});
