import { setFirstOnlineOrder } from '@/features/orders/public';
import { setOnboardingStatus, userHasSeenWalkthroughs } from '@/state/global/actions';
import { setStoreInfo } from '@/state/settings/actions';
import type { AppFlags, StoreInfo } from '@/state/settings/types';
import { backEnd, dispatch, inTurn, noConnection, open, press, pressBackButton, said, screen, sent, signIn, status, store, wait, where } from '@/testing';

beforeEach(() => {
  backEnd({ '*': {} });
});

describe('the referral programme', () => {
  const news = () => screen.queryByText('Zavlo Referral Is Now Live') !== null;
  const viewed = { status: 'viewed', app_version: '1', viewed_at: '' };
  const showTo = async (shop: StoreInfo, app_flags?: AppFlags) => {
    backEnd({ 'GET settings/profile': { id: 1, name: 'Ada', app_flags } });
    dispatch(setStoreInfo({ online: 1, ...shop }));
    await open('HOME_TAB');
    await wait(1000);
  };

  test.each<[string, StoreInfo, AppFlags | undefined, boolean]>([
    ['has not joined', { id: 7 }, { mobile_updates: {} }, true],
    ['has joined', { id: 7, has_activated_referral: true }, { mobile_updates: {} }, false],
    ['is not known yet', {}, { mobile_updates: {} }, false],
    ['was told before', { id: 7 }, { mobile_updates: { referral_live_popup: viewed } }, false],
    ['has no notes of what it was told', { id: 7 }, {}, false],
  ])('is news to a merchant whose shop %s', async (_, shop, flags, isNews) => {
    await showTo(shop, flags);
    expect(news()).toBe(isNews);
  });

  test('is put away for good, also while the account still says otherwise', async () => {
    await showTo({ id: 7, online: 0, meta: { onBoard: { completed: true } } }, { mobile_updates: {} });
    await press('View Referrals');
    expect(where()).toEqual(['REFERRAL_DASHBOARD']);
    await open('HOME_TAB');
    await wait(1500);
    expect(news()).toBe(false);
    // The home screen is rebuilt after that.
    await press('Click here to launch your website');
    await open('HOME_TAB');
    await wait(1500);
    expect(news()).toBe(false);
    expect(sent()).toContainEqual([
      'POST set/appflags',
      expect.objectContaining({ mobile_updates: { referral_live_popup: expect.objectContaining({ status: 'viewed' }) as unknown } }),
    ]);
  });

  test('waits until the merchant was shown around and has finished the first steps', async () => {
    dispatch(userHasSeenWalkthroughs(false), setOnboardingStatus(0));
    await showTo({ id: 7 }, { mobile_updates: {} });
    for (const [step, isNews] of [
      [userHasSeenWalkthroughs(true), false],
      [setOnboardingStatus(1), true],
      [userHasSeenWalkthroughs(false), false],
    ] as const) {
      dispatch(step);
      await wait(500);
      expect(news()).toBe(isNews);
    }
  });
});

describe('the themes', () => {
  const old: StoreInfo = { id: 7, online: 1, is_using_themes: true, settings: { use_themes: false } };
  const moved: StoreInfo = { ...old, settings: { use_themes: true } };
  const offer = () => screen.queryByRole('button', { name: 'Start Upgrade' });
  const begin = async () => {
    dispatch(setStoreInfo(old));
    await open('HOME_TAB');
    await wait(1500);
  };

  test('are offered to the owner of a shop with the old template, and lead on', async () => {
    await begin();
    await pressBackButton();
    expect(offer()).not.toBeNull();
    backEnd({ 'POST themes/setup-store': { status: true }, 'GET settings/store': { store: moved } });
    await press('Start Upgrade');
    expect([said().at(-1), offer(), where()]).toEqual(['Upgrade Complete / You can now explore new themes', null, ['NEW_STORE_THEME']]);
  });

  test('are not forced on those who cannot have them now', async () => {
    backEnd({ 'POST themes/setup-store': inTurn(status(422, { message: 'Not now' }), noConnection) });
    await begin();
    await press('Start Upgrade');
    expect(offer()).not.toBeNull();
    await pressBackButton();
    await wait(500);
    expect(offer()).toBeNull();
  });

  test('are no longer offered once the shop turns out to have them; nor to a merchant who is still shown around, nor to staff', async () => {
    await begin();
    dispatch(setStoreInfo(moved));
    expect(offer()).toBeNull();
    dispatch(userHasSeenWalkthroughs(false), setStoreInfo(old));
    await wait(1500);
    expect(offer()).toBeNull();
    signIn({ analytics: { view: true } });
    dispatch(setStoreInfo(old));
    await wait(1500);
    expect(offer()).toBeNull();
  });
});

test.each([
  ['the owner, who can run sales', null, true],
  ['staff, who can not', { orders: { view: true } }, false],
])('an order that was never celebrated still is after a restart, by %s', async (_, rights, isLedOn) => {
  signIn(rights);
  dispatch(setStoreInfo({ id: 7, online: 1 }), setFirstOnlineOrder({ id: 812 }));
  await open('HOME_TAB');
  await wait(500);
  expect(screen.getByText(/^You've made your first online sale/)).toBeTruthy();
  expect([/Create discounts/, 'Run Sales'].map((text) => screen.queryByText(text) !== null)).toEqual([isLedOn, isLedOn]);
  await pressBackButton();
  expect(store.getState().orders.firstOnlineOrder).toBeNull();
});
