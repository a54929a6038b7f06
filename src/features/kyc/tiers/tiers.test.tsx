/*
 * Drives whole screens with a simulated back end and checks where the owner ends up, what was sent
 * and what is shown. The first group covers choosing a tier, including a failed save and a late
 * answer. The second covers the settlement limit page for different sets of verified checks, and
 * its downtime notice. State is dispatched before a screen opens, except where a change on an open
 * page is the point.
 */
import { setAccountInfo, setStoreInfo } from '@/state/settings/actions';
import { asked, backEnd, dispatch, inTurn, later, noConnection, open, press, said, screen, sent, signIn, wait, where } from '@/testing';
import { setKycServiceProviderStatus } from '../state/actions';

/**
 * Put into the `_verified_at` fields to mark a check as passed.
 */
const done = '2024-03-05 14:20:00';
const ada = { id: 1, name: 'Ada Obi', first_name: 'Ada', last_name: 'Obi', date_of_birth: '1990-05-05 00:00:00' };
const shop = { id: 7, business_name: 'Ada Ltd' };
const save = 'PUT settings/profile';
// The starting point has no verified check, no desired tier and no `cac`; a test adds what it
// needs.
beforeEach(() => dispatch(setAccountInfo(ada), setStoreInfo(shop)));

describe('the choice of a tier', () => {
  test('is saved before the tier opens, with the name as it stands by now, and kept for another try', async () => {
    const corrected = { ...ada, first_name: 'Adaeze' };
    // Answers are used up in order. The first save fails and the second gives the tier as a
    // string. Two profile reads have happened by the time of the failure, so the second try gets
    // the third answer, with the corrected name.
    backEnd({ [save]: inTurn(noConnection, { user: { desired_kyc_tier: '2' } }), 'GET settings/profile': inTurn(ada, ada, corrected, noConnection) });
    await open('KYC_INFORMATION');
    await press('Tier 2');
    expect([where(), said(), asked()]).toEqual([['KYC_INFORMATION'], ['Error! / Opps an error occurred'], ['settings/profile', 'settings/profile']]);
    await press('Tier 2');
    expect(where()).toEqual(['KYC_VERFICATION_SCREEN', { verificationTier: 'tierTwo' }]);
    // Index 1 is the second save, as the failed one was sent too. It carries the name from the
    // latest profile, not the one dispatched at the start.
    expect(sent()[1]).toEqual([save, { first_name: 'Adaeze', last_name: 'Obi', date_of_birth: ada.date_of_birth, desired_kyc_tier: 2 }]);
  });

  test('needs no request when it was made before; a tier that is reached can’t be chosen', async () => {
    // Both checks make tier 1 reached, and the desired tier equals the one pressed below, so the
    // list of sent requests must stay empty.
    dispatch(setAccountInfo({ ...ada, bvn_verified_at: done, nin_verified_at: done, desired_kyc_tier: 2 }));
    await open('KYC_INFORMATION');
    expect(screen.getByRole('button', { name: 'Tier 1' })).toBeDisabled();
    await press('Tier 2');
    expect([where()[0], sent()]).toEqual(['KYC_VERFICATION_SCREEN', []]);
  });

  test('opens nothing over a screen that the owner has gone to meanwhile', async () => {
    // Holds the save open until `give` is called, which leaves time to move to another screen
    // first.
    const answer = later();
    backEnd({ [save]: answer, 'GET settings/profile': ada, '*': {} });
    await open('KYC_INFORMATION');
    await press('Tier 1');
    await open('PROFILE');
    answer.give({});
    // Lets the late answer be handled before the check; otherwise the test could pass before
    // anything had a chance to open.
    await wait();
    expect(where()).toEqual(['PROFILE']);
  });
});

describe('what the tiers allow', () => {
  // Each row holds the verified part for the title, the account's checks, the shop's `cac`, the
  // expected buttons in order, the hint, and the route with its parameters after pressing the
  // upgrade to tier 2.
  test.each<[string, object, unknown, string[], string, unknown[]]>([
    [
      'nothing',
      {},
      null,
      ['Upgrade to tier 1', 'Upgrade to tier 2'],
      'Verify your BVN, NIN and CAC',
      ['KYC_PROMPT', { skipTierSelectionScreen: true, verificationTier: 'tierTwo' }],
    ],
    [
      'the bank number',
      { bvn_verified_at: done },
      null,
      ['Complete tier 1 verification', 'Upgrade to tier 2'],
      'Verify your BVN and NIN',
      ['KYC_VERFICATION_SCREEN', { verificationTier: 'tierTwo' }],
    ],
    [
      'the person',
      { bvn_verified_at: done, nin_verified_at: done },
      null,
      ['Upgrade to tier 2'],
      'Verify your CAC document to upgrade to tier 2',
      ['KYC_VERFICATION_SCREEN', { verificationTier: 'tierTwo' }],
    ],
  ])('with %s verified', async (_, checks, cac, buttons, hint, next) => {
    dispatch(setAccountInfo({ ...ada, ...checks }), setStoreInfo({ ...shop, cac }));
    await open('SETTLEMENT_LIMIT');
    // Compares the whole list, so a surplus, missing or misplaced tier button fails. Buttons
    // without "tier" in their name are left out.
    expect(screen.getAllByRole('button', { name: /tier/ })).toEqual(buttons.map((name) => screen.getByRole('button', { name })));
    expect(screen.getByText(hint)).toBeTruthy();
    await press('Upgrade to tier 2');
    expect(where()).toEqual(next);
  });

  test('at the highest one nothing is left to do', async () => {
    // The `cac` is what differs from the last row above, where tier 2 is still on offer.
    dispatch(
      setAccountInfo({ ...ada, bvn_verified_at: done, nin_verified_at: done }),
      setStoreInfo({ ...shop, cac: 'RC1' }),
      setKycServiceProviderStatus({ kyc_uptime: false }),
    );
    await open('SETTLEMENT_LIMIT');
    expect([screen.queryAllByRole('button').length, screen.getAllByText('Current Limit').length]).toEqual([1, 1]);
  });

  test('the notice of the services comes with the page or not at all, and never to staff', async () => {
    const notice = () => screen.queryByText(/We are currently experiencing downtime/);
    await open('SETTLEMENT_LIMIT');
    // Comes while the page is already open, so the notice must stay away until the page is left
    // and opened again.
    dispatch(setKycServiceProviderStatus({ kyc_uptime: false }));
    expect(notice()).toBeNull();
    await press('Back');
    await open('SETTLEMENT_LIMIT');
    expect(notice()).not.toBeNull();
    signIn({});
    // Dispatched again after the sign-in, so that a missing status can't be the reason why the
    // notice is absent.
    dispatch(setKycServiceProviderStatus({ kyc_uptime: false }));
    await open('SETTLEMENT_LIMIT');
    expect(notice()).toBeNull();
  });
});
