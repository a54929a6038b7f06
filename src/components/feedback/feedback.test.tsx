/*
 * Runs the dialogs, toasts and banners through the functions that callers use, with all three
 * hosts drawn around a real navigator. Calls fill the shared queues, the hosts draw from them, and
 * fake timers move the clock, so a test can check the very millisecond at which a message must
 * still be there. The queues belong to modules and not to the drawn tree, which is why they are
 * emptied after each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { OverlayHost } from '@/components/overlays/Overlay';
import { navigationRef } from '@/navigation/core/navigate';
import { alerts, banners, showAlert, ShowFlashMessage, showToast, showZavloFeedback, toasts, type AlertOptions, type BannerRequest } from '@/services/feedback';
import { handleNetworkError } from '@/services/network';
import { AlertHost } from './AlertHost';
import { BannerHost } from './BannerHost';
import { ToastHost } from './ToastHost';

const Stack = createNativeStackNavigator();
const Blank = () => null;
let goBack: (() => void) | undefined;

// The fake clock must be in place before the hosts are drawn, or timers they start would run in
// real time.
beforeEach(() => {
  jest.useFakeTimers();
  // Keeps the listener that was added last, so that `goBack` can play the back button. Its
  // `remove` does nothing: `goBack` still calls a listener after its owner has let go of it.
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((event, listener) => {
    goBack = () => listener({ type: event } as never);
    return { remove: () => {} };
  });
  render(
    <>
      <OverlayHost>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="HOME" component={Blank} />
            <Stack.Screen name="SINGLE_PAGE_INFO" component={Blank} />
          </Stack.Navigator>
        </NavigationContainer>
        <AlertHost />
      </OverlayHost>
      <BannerHost />
      <ToastHost />
    </>,
  );
});
afterEach(() => {
  act(() => {
    // The three queues hold different types of items, so no single type fits `remove` here; hence
    // the cast.
    for (const queue of [alerts, banners, toasts]) for (const item of queue.items()) queue.remove(item as never);
  });
  jest.useRealTimers();
});
/**
 * Whatever the timers change is drawn when `act` ends. Two passes in a row therefore differ from
 * one long pass: the second starts from the redrawn tree.
 */
const pass = (ms: number) =>
  act(() => {
    jest.advanceTimersByTime(ms);
  });
/**
 * Matches the whole text, and throws if it is there twice, so true also means that it is shown
 * once.
 */
const isShown = (text: string) => screen.queryByText(text) !== null;

describe('a dialog', () => {
  const okPress = jest.fn();
  const cancelPress = jest.fn();
  const ask = (options: AlertOptions = {}) => act(() => showAlert({ title: 'Delete it?', okPress, cancelPress, showCancel: true, ...options }));
  // Clears the calls but keeps implementations: the `BackHandler` mock from the outer
  // `beforeEach`, which runs first, stays in force.
  beforeEach(() => jest.clearAllMocks());

  test.each([
    ['OK', okPress, cancelPress],
    ['Cancel', cancelPress, okPress],
  ])('"%s" runs its function once and closes', (label, expected, other) => {
    ask();
    const button = screen.getByRole('button', { name: label });
    // The second tap comes before the dialog is redrawn.
    act(() => {
      for (let tap = 0; tap < 2; tap += 1) fireEvent.press(button);
    });
    pass(1000);
    expect(expected).toHaveBeenCalledTimes(1);
    expect(other).not.toHaveBeenCalled();
    expect(isShown('Delete it?')).toBe(false);
  });

  test.each([
    [
      'going back',
      () =>
        act(() => {
          goBack?.();
        }),
    ],
    ['a tap outside', () => fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }))],
  ])('%s closes it and runs nothing', (_, leave) => {
    ask();
    pass(1000);
    leave();
    pass(1000);
    expect(isShown('Delete it?')).toBe(false);
    // A call without arguments would still leave an empty list here, so this fails on any call at
    // all.
    expect([okPress, cancelPress].flatMap((press) => press.mock.calls)).toEqual([]);
  });

  test('one opened by another lies above it and outlives it', () => {
    // The second dialog is asked for inside the first one's `okPress`, so closing the first must
    // not take the second along.
    ask({ okPress: () => showAlert({ title: 'Really?' }) });
    fireEvent.press(screen.getByText('OK'));
    pass(1000);
    expect([isShown('Delete it?'), isShown('Really?')]).toEqual([false, true]);
  });
});

describe('toasts', () => {
  // No duration is passed, so `showToast` chooses it. The sets compare which values occur, not how
  // often or in which order.
  test('live 400, 500, 600 or 700 ms', () => {
    act(() => {
      for (let i = 0; i < 200; i += 1) showToast(`${i}`);
    });
    expect(new Set(toasts.items().map(({ duration }) => duration))).toEqual(new Set([400, 500, 600, 700]));
  });

  test('are shown one after the other, and the same text once', () => {
    act(() => {
      for (const text of ['Copied', 'Saved', 'Copied']) showToast(text, { duration: 500 });
    });
    expect([isShown('Copied'), isShown('Saved')]).toEqual([true, false]);
    // "Copied" stays 500 + 6 × 50 = 800 ms, so at 799 it is still there. The next 400 ms cover its
    // last millisecond and the fade of 200.
    pass(799);
    expect(isShown('Copied')).toBe(true);
    pass(400);
    expect([isShown('Copied'), isShown('Saved')]).toEqual([false, true]);
    pass(1000);
    // "Saved" needs 500 + 5 × 50 + 200 = 950 ms of the last 1000. The queue is empty only because
    // the second "Copied" went with the first.
    expect(toasts.items()).toEqual([]);
  });

  // The times follow from the reading speed: 400 + 60 × 50 = 3400, while 400 + 500 × 50 = 25400 is
  // cut to 5000. A link gets 5000 however short its text is.
  test.each<[string, () => unknown, number]>([
    ['a sentence', () => showToast('a'.repeat(60), { duration: 400 }), 3400],
    ['a long text', () => showToast('a'.repeat(500), { duration: 400 }), 5000],
    ['a link', () => showZavloFeedback({ body: 'Offline', hasInfoScreen: true }), 5000],
  ])('%s stays until it could be read', (_, show, time) => {
    act(() => {
      show();
    });
    pass(time - 1);
    expect(toasts.items()).toHaveLength(1);
    // One millisecond is left of the stay, then 200 for the fade.
    pass(300);
    expect(toasts.items()).toEqual([]);
  });

  test('the network feedback leads to help and then goes', () => {
    // React Navigation warns of the function that the page's button gets.
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    act(() => handleNetworkError());
    expect(screen.getByText(/^You don't seem to be connected/)).toBeTruthy();
    fireEvent.press(screen.getByRole('link', { name: 'How can I fix this issue?' }));
    // No time has passed since the tap, so it is the link that ends the toast and not its timer.
    expect(toasts.items()).toEqual([]);
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'SINGLE_PAGE_INFO',
      params: { title: 'Troubleshooting Network/Internet    Connection Issues', subtitle: '', cta: 'Learn More About Zavlo', body: { length: 11 } },
    });
  });

  test('a feedback without options names the unknown error and has no link', () => {
    // The braces and `void` keep the result from `act`, which would turn asynchronous if it were
    // handed a promise.
    act(() => {
      void showZavloFeedback();
    });
    expect(isShown('There’s an error and we’re trying to fix it.')).toBe(true);
    expect(screen.queryByRole('link')).toBeNull();
  });
});

describe('banners', () => {
  const flash = (options: Partial<BannerRequest>) => act(() => ShowFlashMessage({ message: 'Saved', ...options }));

  test('go after three seconds, whatever the caller asked for, or when tapped', () => {
    flash({ duration: 5000 });
    pass(2999);
    expect(isShown('Saved')).toBe(true);
    // Ends the three seconds in a pass of its own, so that the banner's leaving is under way
    // before the next 300 ms run.
    pass(1);
    pass(300);
    expect(isShown('Saved')).toBe(false);

    flash({});
    fireEvent.press(screen.getByText('Saved'));
    pass(300);
    expect(isShown('Saved')).toBe(false);
  });

  test('the general word on a failure gives way to the dialog that knows more of it', () => {
    for (const isGeneral of [true, false]) flash({ message: isGeneral ? 'Oops...' : 'Deleted', isGeneral });
    // The clock stands still here, so "Oops..." can go only because of the dialog, not because its
    // time is up.
    act(() => showAlert({ title: 'Please check first' }));
    expect(['Oops...', 'Deleted', 'Please check first'].map(isShown)).toEqual([false, true, true]);
  });

  test('two that come together are both seen, and the same text once', () => {
    for (const message of ['Saved', 'Deleted', 'Saved']) flash({ message });
    expect([screen.getAllByText('Saved').length, isShown('Deleted')]).toEqual([1, true]);
    fireEvent.press(screen.getByText('Deleted'));
    pass(300);
    expect([isShown('Saved'), isShown('Deleted')]).toEqual([true, false]);
    pass(3000);
    pass(300);
    expect([isShown('Saved'), isShown('Deleted')]).toEqual([false, false]);
  });
});

// The casts let through what the types forbid, as a server's answer might at run time.
test('a record in place of a text is left out, and the next message comes', () => {
  const record = { email: ['Taken'] } as never;
  act(() => {
    ShowFlashMessage({ message: record, description: 'Not saved', type: 'unheard of' as never });
    showAlert({ title: 'Action Failed', desc: record });
    for (const toast of [record, undefined as never, 'Try again']) showToast(toast);
  });
  expect(['Not saved', 'Action Failed'].map(isShown)).toEqual([true, true]);
  // A toast without text stays at most 700 ms and fades for 200, so a pass of 1000 is enough for
  // one. Two of them wait before "Try again".
  for (let toast = 0; toast < 2; toast += 1) pass(1000);
  expect(isShown('Try again')).toBe(true);
});
