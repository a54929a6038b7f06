/*
 * Checks how the verified marks of the account and the store become a stage, step labels, an offer
 * and a destination, and how news of the verifying services becomes a notice. The first tables
 * call the logic directly; the later tests dispatch records and read the result through the
 * selectors or the screen. The store is live, so the order of the dispatches is part of each case.
 */
import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import { backEnd, dispatch, inTurn, press, run, screen, show, signIn, store, wait, where } from '@/testing';
import { ProviderNotice } from './cards/ProviderNotice';
import { getKycNextStage } from './logic/getKycNextStage';
import { stepLabels } from './logic/stepLabels';
import { openVerification } from './logic/verification';
import { fetchKycServiceProviderStatus, setKycServiceProviderStatus } from './state/actions';
import { getDesiredTier, getProviderNotice, getVerificationStage, isVerificationOffered } from './state/selectors';

const done = '2024-03-05 14:20:00';

// The marks stand in the order bank number, national number, business. The stage is the first
// check that is missing, while the count takes in every finished one: with the business alone the
// count is 1, yet the bank number still comes next. An empty string counts as not verified.
test.each([
  ['nothing', [null, undefined, null], ['KYC_BVN_STAGE', 0, true, 'Verify your identity to get paid']],
  ['the business alone', ['', null, { rc: 1 }], ['KYC_BVN_STAGE', 1, false, 'BVN verification']],
  ['the bank number', [done, null, null], ['KYC_NIN_STAGE', 1, false, 'NIN verification']],
  ['the person', [done, done, null], ['KYC_CAC_STAGE', 2, false, 'Upgrade to tier 2']],
  ['everything', [done, done, true], ['KYC_COMPLETE', 3, false, '']],
] as const)('with %s verified', (_, [bvn, nin, cac], expected) => {
  const stage = getKycNextStage(bvn, nin, cac);
  expect([stage.kycStage, stage.number_of_steps_completed, stage.kycLevelZero, stage.kycTitle]).toEqual(expected);
});

// `hasCompany` adds the third step. A company verified early shows as completed there, while the
// first open step before it stays in progress.
test.each<[string, [bvn?: string, nin?: string, cac?: unknown], boolean, string[]]>([
  ['nothing', [], false, ['In progress', 'Pending']],
  ['the company before the person', [undefined, undefined, 'RC1'], true, ['In progress', 'Pending', 'Completed']],
  ['the person', [done, done], true, ['Completed', 'Completed', 'In progress']],
])('the steps of a tier, with %s verified', (_, checks, hasCompany, expected) => {
  expect(stepLabels(getKycNextStage(checks[0], checks[1], checks[2]), hasCompany).map((label) => label.status)).toEqual(expected);
});

describe('what the owner is offered, and where it leads', () => {
  // A shop that is set up is needed for any offer, so each case starts with one.
  beforeEach(() => {
    store.dispatch(setStoreInfo({ id: 7, meta: { onBoard: { completed: true } } }));
  });

  // The desired tier may come as a number, as text or as null. Only the owner who has reached the
  // wanted tier 1 is offered nothing; without a choice the way leads to tier 2.
  test.each<[string, { bvn?: boolean; nin?: boolean; tier?: number | string | null }, boolean, string, string | undefined]>([
    ['nothing verified', { tier: 2 }, true, 'KYC_PROMPT', undefined],
    ['on the way to tier 1', { bvn: true, tier: 1 }, true, 'KYC_VERFICATION_SCREEN', 'tierOne'],
    ['on the way to tier 2', { bvn: true, tier: 2 }, true, 'KYC_VERFICATION_SCREEN', 'tierTwo'],
    ['no tier chosen', { bvn: true, tier: null }, true, 'KYC_VERFICATION_SCREEN', 'tierTwo'],
    ['at tier 1 as wanted', { bvn: true, nin: true, tier: '1' }, false, 'KYC_VERFICATION_SCREEN', 'tierTwo'],
    ['at tier 1, wanting more', { bvn: true, nin: true, tier: '2' }, true, 'KYC_VERFICATION_SCREEN', 'tierTwo'],
  ])('%s', async (_, { bvn, nin, tier }, isOffered, route, verificationTier) => {
    await show(<></>);
    dispatch(setAccountInfo({ id: 1, bvn_verified_at: bvn ? done : null, nin_verified_at: nin ? done : null, desired_kyc_tier: tier }));
    expect(isVerificationOffered(store.getState())).toBe(isOffered);
    // Called even where nothing is offered: the route depends on the stage and the tier, not on
    // the offer.
    await run(() => openVerification(getVerificationStage(store.getState()), getDesiredTier(store.getState())));
    const [name, params] = where();
    expect([name, (params as { verificationTier?: string } | undefined)?.verificationTier]).toEqual([route, verificationTier]);
  });

  // `true` and an object with a date count as verified just as a time does, so the business is
  // what remains.
  test('nothing more for a check that is marked in another way than by its time', () => {
    dispatch(setAccountInfo({ id: 1, bvn_verified_at: true as never, nin_verified_at: { date: done } as never }));
    expect(getVerificationStage(store.getState()).kycStage).toBe('KYC_CAC_STAGE');
  });

  test('nothing before the records have come, before the shop is ready, or to staff', () => {
    // A function, because the store has to be read anew after each dispatch.
    const offered = () => isVerificationOffered(store.getState());
    expect(offered()).toBe(false);
    store.dispatch(setAccountInfo({ id: 1 }));
    expect(offered()).toBe(true);
    store.dispatch(setStoreInfo({ id: 7, meta: { onBoard: { completed: false } } }));
    expect(offered()).toBe(false);
    signIn({});
    store.dispatch(setStoreInfo({ id: 7, meta: { onBoard: { completed: true } } }));
    // The shop and the account are given again after the sign-in, so the refusal comes from who is
    // signed in and not from a missing record.
    store.dispatch(setAccountInfo({ id: 1 }));
    expect(offered()).toBe(false);
  });
});

test('the state of the verifying services is what was last heard of them', async () => {
  const known = () => store.getState().kyc.providerDetails;
  const down = { kyc_uptime: false };
  // Four answers in turn. The first is taken. The 404 is not, although its body says that the
  // services are up, and neither is the page of HTML: both leave the earlier state. An empty
  // object is a valid answer without news and resets the state to null.
  backEnd({ 'GET websocket-connection/current-states': inTurn({ data: down }, { status: 404, data: { kyc_uptime: true } }, '<html>', {}) });
  for (const expected of [down, down, down, null]) {
    store.dispatch(fetchKycServiceProviderStatus());
    await wait();
    expect(known()).toEqual(expected);
  }
});

test('the notice of the services goes by a tap, until there is other news', async () => {
  const [down, restored] = [/experiencing downtime/, /has been restored/];
  dispatch(setKycServiceProviderStatus({ kyc_uptime: false }));
  await show(<ProviderNotice />);
  // The tap closes the notice for this piece of news only; a notice of another kind, dispatched
  // below, shows again.
  await press(down);
  expect(screen.queryByText(down)).toBeNull();
  dispatch(setKycServiceProviderStatus({ kyc_uptime: true, kyc_display_service_restored_banner: true }));
  expect(screen.getByText(restored)).toBeTruthy();
});

// The flags are read loosely: 1 counts as up and the text "0" as down. Being down goes before the
// banner, so false together with the banner still gives "down". Services that are up without the
// banner, or of which nothing is known, give no notice.
test.each([
  [null, undefined],
  [{ kyc_uptime: 1 }, undefined],
  [{ kyc_uptime: '0' }, 'down'],
  [{ kyc_uptime: false, kyc_display_service_restored_banner: true }, 'down'],
  [{ kyc_uptime: true, kyc_display_service_restored_banner: 1 }, 'restored'],
])('of services that answer %j the notice is %p', (status, notice) => {
  store.dispatch(setKycServiceProviderStatus(status as never));
  expect(getProviderNotice(store.getState())).toBe(notice);
});
