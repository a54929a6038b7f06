/*
 * Opens the menu in the real main navigator and presses its rows by their visible text. Results
 * are read from the route stack, the store, the requests sent and the recorded calls to outside
 * services. The last group follows the news about payment methods, which depends on the account's
 * flags, on a delay and on whether the menu is in view.
 */
import { ScrollView } from 'react-native';
import { screenHeight } from '@/components/screenSize';
import { setCurrentLocation, userOnGoogleSignin } from '@/state/global/actions';
import { setAccountInfo, setBankInfo, setStoreInfo } from '@/state/settings/actions';
import type { AccountInfo } from '@/state/settings/types';
import { asked, backEnd, dispatch, fireEvent, goBack, outside, press, run, said, screen, sent, showNavigator, stack, store, wait } from '@/testing';
import { MainStackNavigator } from '../MainStackNavigator';

/**
 * Flags of an account that has already seen the news. `openMore` uses them by default, so that the
 * news doesn't turn up in tests about something else.
 */
const viewed = { mobile_updates: { payment_methods_walkthrough: { status: 'viewed', app_version: '1', viewed_at: '' } } };
const calls = () => outside.calls.map(({ service, call }) => `${service}.${call}`);

/**
 * The records are in the store before the navigator mounts. `account` is spread last, so a test
 * can replace the defaults or, by an explicit `undefined`, take them away.
 */
async function openMore(account: AccountInfo = {}) {
  dispatch(
    setAccountInfo({ id: 1, name: 'Ada', app_flags: viewed, ...account }),
    setStoreInfo({ id: 7, name: 'Ada’s shop', meta: { onBoard: { completed: true } } }),
  );
  await showNavigator(<MainStackNavigator />);
  await run(() => fireEvent.press(screen.getByRole('button', { name: 'More' })));
}

beforeEach(() => {
  // Without a location the home screen loads nothing that would replace these records.
  dispatch(setCurrentLocation(null));
  backEnd({ 'GET locations/users/info': { data: {} }, '*': { success: true } });
});

test('entries open inside the tab where it has them, and above it otherwise', async () => {
  await openMore();
  expect(screen.getByRole('heading', { name: 'Ada’s shop' })).toBeTruthy();
  // The 7 is the id of the shop that `openMore` has stored: showing the menu is enough to ask for
  // its domains.
  expect(asked()).toContain('domain-integration/7/domains?page=1&limit=15');
  await press('Taxes');
  // TAX_TYPES is one of `moreTabRoutes` and opens within the tab; the bank summary further down is
  // not, and opens above the tabs.
  expect(stack()).toEqual(['MORE', 'TAX_TYPES']);
  await goBack();
  dispatch(setBankInfo({ account_name: 'Ada', account_number: '1', code: '058' }));
  await press('Bank Details');
  expect(stack()).toEqual(['MORE', 'BANK_INFORMATION_SUMARRY']);
});

test.each([
  ['a password', false, []],
  ['Google', true, ['googleSignIn.revokeAccess', 'googleSignIn.signOut']],
])('whoever signed in with %s signs out after a question', async (_, isGoogle, expected) => {
  store.dispatch(userOnGoogleSignin(isGoogle));
  await openMore();
  await press('Sign Out');
  await press('No');
  // A refused question must leave the session as it was.
  expect(store.getState().auth.idToken).toBe('TOKEN');
  await press('Sign Out');
  await press('Yes');
  expect(store.getState().auth.idToken).toBeNull();
  // The order counts: access is revoked before the sign-out. Whoever came by password causes
  // neither call.
  expect(calls().filter((call) => call.startsWith('googleSignIn'))).toEqual(expected);
  expect(calls()).toContain('supportChat.resetUser');
});

test('a check for updates offers what it finds and says when there is nothing', async () => {
  // Has to come before the menu opens, since the version text is worked out once, when the screen
  // mounts. 'v12' loses its first letter and becomes the ending '_12'.
  outside.answer('updates.runningLabel', 'v12');
  await openMore();
  expect(screen.getByText('Zavlo v1.9.0_12')).toBeTruthy();
  // The home screen has made a check of its own.
  outside.calls.length = 0;
  await press('Check for updates');
  expect(said()).toEqual(['There are no new updates available at this time.']);
  expect(screen.queryByText('New Update Available')).toBeNull();
  outside.fail('updates.check');
  await press('Check for updates');
  expect(said().at(-1)).toBe('An unexpected error occurred while checking for updates. Please try again later');
  const events = outside.calls.filter(({ call, args }) => call === 'logEvent' && String(args[0]).startsWith('zavlo_ota')).map(({ args }) => args[0]);
  // Two checks give two events: the first finds nothing and is logged as made, the second fails
  // and is logged as failed only.
  expect(events).toEqual(['zavlo_ota_update_checked_on_more', 'zavlo_ota_update_check_failed_on_more']);
});

test('the support opens, or is told to be missing', async () => {
  await openMore();
  await press('Chat with us');
  await press('Learn More about Zavlo');
  expect(calls()).toEqual(expect.arrayContaining(['supportChat.showConversations', 'supportChat.showFaqs']));
  outside.answer('supportChat.isAvailable', false);
  await press('Chat with us');
  expect(said().at(-1)).toBe('Please download the latest app version to use this feature. Thanks');
});

describe('the news about payment methods', () => {
  const text = /^We’ve separated payments methods/;

  test('is told once, half a second after the menu has opened', async () => {
    await openMore({ app_flags: {} });
    await wait(450);
    expect(screen.queryByText(text)).toBeNull();
    // 450 and 100 make 550 ms, just past the half second; the check before it lies just short of
    // it.
    await wait(100);
    expect(screen.getByText(text)).toBeTruthy();
    await press('Okay');
    await wait(1000);
    expect(screen.queryByText(text)).toBeNull();
    // That the news was seen is also sent to the back end, not only remembered on the screen.
    expect(sent().map(([call]) => call)).toContain('POST set/appflags');
  });

  test('is told of a row in view, however far the menu was scrolled, and only there', async () => {
    // What a view can measure of itself; without a screen it is for the test to say.
    const { measureLayout } = jest.requireActual<{ default: { measureLayout: jest.Mock } }>('@react-native/jest-preset/jest/MockNativeMethods').default;
    // Reports the row at 900 from the top of the menu, whatever is measured.
    measureLayout.mockImplementation((_menu, tell: (left: number, top: number) => void) => tell(0, 900));
    const scrolled = jest.spyOn(ScrollView.prototype, 'scrollTo');
    await openMore({ app_flags: {} });
    // Leaves before the delay is over, so it runs out behind the Home tab. Nothing may scroll
    // there; once the menu is back, 100 ms are enough, not another half second.
    await press('Home');
    await wait(500);
    expect(scrolled).not.toHaveBeenCalled();
    await press('More');
    await wait(100);
    // The row comes to lie a quarter of the screen below the top edge.
    expect(scrolled).toHaveBeenCalledWith({ y: 900 - screenHeight / 4 });
    expect(screen.getByText(text)).toBeTruthy();
  });

  test.each([
    ['not told again to those who have seen it', viewed, 0],
    ['told to others', {}, 1],
  ])('waits for the account, and is %s', async (_, app_flags, times) => {
    // Takes away the id and the flags, as before the account has loaded. Missing flags must not be
    // read as news not yet seen: the next step brings them, and only then is it decided.
    await openMore({ id: undefined, app_flags: undefined });
    await wait(1000);
    expect(screen.queryByText(text)).toBeNull();
    await run(() => dispatch(setAccountInfo({ id: 1, name: 'Ada', app_flags })));
    await wait(1000);
    expect(screen.queryAllByText(text)).toHaveLength(times);
  });
});
