/*
 * Drives the verification pages against a simulated back end, and checks what is on the screen,
 * what was sent and where the owner ends up. `start` puts an account and a shop into the state and
 * opens the stepper above the limits page; `verify` then types a number and presses the button.
 * Tests that need answers set them before they open a page: `inTurn` gives one after the other,
 * `later` holds one back until `give` is called.
 */
import { initialState } from '@/state/settings/reducer';
import { SetRedirectKycTo } from '@/state/global/actions';
import { setAccountInfo, setBankInfo, setStoreInfo } from '@/state/settings/actions';
import {
  backEnd,
  dispatch,
  events,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  press,
  pressBackButton,
  pressTwice,
  said,
  screen,
  sent,
  stack,
  status,
  type,
  wait,
  where,
} from '@/testing';

const done = '2024-03-05 14:20:00';
/**
 * Tier 1 is also what `start` opens by default, so the stepper has no tier to save and `sent()`
 * holds just what a test submits.
 */
const ada = { id: 1, name: 'Ada Obi', first_name: 'Ada', last_name: 'Obi', desired_kyc_tier: 1 };
/**
 * Eleven digits, the length that the form asks for; it does for both kinds of number.
 */
const number = '22212345678';
const link = { BVN: 'POST kyc/linkBVN', NIN: 'POST kyc/linkNIN' };
const match = 'GET settings/bank-account/match-kyc';
const bank = { account_name: 'ADA OBI', account_number: '0123456789', code: '058' };

/** The stepper above the page that it was opened from. */
async function start(account: object, verificationTier: 'tierOne' | 'tierTwo' = 'tierOne') {
  // `account` is spread last, so a test names just the fields that differ from `ada`.
  dispatch(setAccountInfo({ ...ada, ...account }), setStoreInfo({ id: 7, business_name: 'Ada Ltd' }));
  await open('SETTLEMENT_LIMIT');
  await open('KYC_VERFICATION_SCREEN', { verificationTier });
}
const verify = async (kind: 'BVN' | 'NIN', text = number) => {
  await type(`Enter ${kind}`, text);
  await press('Verify');
};
// Takes away the bank account that some tests set: with one, `finish` compares names before it
// leads on.
afterEach(() => dispatch(setBankInfo(initialState.bank)));

describe('a number', () => {
  test.each([
    ['2221234567', 'too short'],
    ['2221234567a', 'with a letter'],
    ['22212 34567', 'with a blank'],
  ])('%s (%s) is not sent', async (text) => {
    await start({});
    // Checked before anything is typed: an empty field keeps the button off too.
    expect(screen.getByRole('button', { name: 'Verify' })).toBeDisabled();
    await verify('BVN', text);
    expect([screen.queryByText('Must be 11 digits') !== null, sent()]).toEqual([true, []]);
  });

  // The last two rows bring no text from the back end, so the form falls back on its own `failure`
  // text.
  test.each<[string, unknown, string]>([
    ['refused with a reason', status(422, { message: 'Wrong name' }), 'Wrong name'],
    ['refused without one', status(400), 'We couldn’t verify your Bank Verification Number (BVN)'],
    ['without an answer', noConnection, 'We couldn’t verify your Bank Verification Number (BVN)'],
  ])('that is %s can be corrected', async (_, answer, reason) => {
    // The first try gets the row's answer and the second succeeds. The profile still has no BVN
    // date, so the step stays.
    backEnd({ [link.BVN]: inTurn(answer, {}), 'GET settings/profile': { ...ada, bvn_verified_at: null } });
    await start({});
    await verify('BVN');
    expect(screen.getByText(reason)).toBeTruthy();
    // One failure event goes to the three services that `useVerificationForm` names, hence 3
    // entries.
    expect(
      events()
        .map(([service, event]) => `${service as string} ${event as string}`)
        .filter((event) => event.includes('bvn')),
    ).toHaveLength(3);
    // This clears the result and leaves the form alone, so the number needn't be typed again.
    await press('Try again');
    expect(field('Enter BVN')).toHaveProp('value', number);
    await press('Verify');
    expect(screen.getByText('BVN Verified')).toBeTruthy();
    expect(sent()).toEqual([
      [link.BVN, { bvn: number }],
      [link.BVN, { bvn: number }],
    ]);
    // Who has proved it knows it: no report may.
    expect(JSON.stringify(events())).not.toContain(number);
  });

  test('gives way to the next step once the record has come, and is sent once', async () => {
    // The reload behind the first "Done" fails, so the step stays with its message; the second
    // brings the BVN date and with it the NIN step.
    backEnd({ [link.BVN]: {}, 'GET settings/profile': inTurn(noConnection, { ...ada, bvn_verified_at: done }) });
    await start({});
    await type('Enter BVN', number);
    await pressTwice('Verify');
    await press('Done');
    expect(screen.getByText('BVN Verified')).toBeTruthy();
    await press('Done');
    expect([screen.queryByText('BVN Verified'), field('Enter NIN').props.value, sent().length]).toEqual([null, '', 1]);
  });

  test('may take the authorities two minutes', async () => {
    const answer = later();
    backEnd({ [link.BVN]: answer });
    await start({});
    await verify('BVN');
    // These are milliseconds, so two minutes: a request given up sooner would fail the test.
    await wait(120_000);
    answer.give({});
    await wait();
    expect(screen.getByText('BVN Verified')).toBeTruthy();
  });

  test('can be given up halfway without a second question', async () => {
    backEnd({ [link.BVN]: status(422) });
    await start({});
    await verify('BVN');
    // The overlay asks its one question here. If leaving the filled form asked another, the
    // stepper would still be on the stack.
    await press('Cancel');
    await press('Yes, Cancel');
    expect([stack(), said()]).toEqual([['HOME_TAB'], []]);
  });
});

test('who leaves while a number is checked can’t send it again, and finds the next step', async () => {
  const answer = later();
  backEnd({ [link.BVN]: answer, 'GET settings/profile': { ...ada, bvn_verified_at: done } });
  await start({});
  await verify('BVN');
  await press('Back');
  await press('Leave');
  await open('KYC_VERFICATION_SCREEN', { verificationTier: 'tierOne' });
  await type('Enter BVN', number);
  // This is a newly opened page, yet it knows of the check that the page before it started, and so
  // can't send a second one.
  expect(screen.getByRole('button', { name: 'Verifying' })).toBeDisabled();
  // The page that sent the number is no longer in front, so `handleDone` flashes a message and
  // reloads the account itself; the new record then brings the NIN step.
  answer.give({});
  await wait();
  expect([sent().length, said().at(-1)]).toEqual([1, 'Verification Successful / BVN Verification']);
  expect(field('Enter NIN')).toBeOnTheScreen();
});

describe('the end of the first tier', () => {
  const verified = { ...ada, bvn_verified_at: done, nin_verified_at: done };
  // Used twice: as part of the back end's answer, and as the parameter that the attention page is
  // expected to get.
  const attention = { message: 'Held by Musa' };

  // A `match_status` of 1 counts as a match; false, or an answer without data, as a mismatch.
  // `leave` looks at the mismatch before the redirect, so the attention page wins over the place
  // the owner came from.
  test.each<[string, { account?: object; answer?: unknown; redirect?: string }, unknown[]]>([
    ['leads home', {}, ['HOME_TAB']],
    ['leads home with an account in the owner’s name', { account: bank, answer: { data: { match_status: 1 } } }, ['HOME_TAB']],
    ['leads to the account in another name', { account: bank, answer: { data: { match_status: false }, ...attention } }, ['BANK_ACCOUNT_ATTENTION', attention]],
    ['leads to an account of which nothing is known', { account: bank, answer: attention }, ['BANK_ACCOUNT_ATTENTION', attention]],
    [
      'leads there also when the owner came from elsewhere',
      { account: bank, answer: attention, redirect: 'SETTLEMENT_LIMIT' },
      ['BANK_ACCOUNT_ATTENTION', attention],
    ],
    ['leads back to where the owner came from', { redirect: 'SETTLEMENT_LIMIT' }, ['SETTLEMENT_LIMIT']],
    ['leads on to what has closed meanwhile', { redirect: 'BANK_INFORMATION' }, ['BANK_INFORMATION']],
  ])('%s', async (_, { account, answer, redirect }, expected) => {
    backEnd({ [link.NIN]: {}, 'GET settings/profile': verified, [match]: answer, 'GET banks': [] });
    if (account) dispatch(setBankInfo(account));
    dispatch(SetRedirectKycTo(redirect ?? null));
    await start({ bvn_verified_at: done });
    await verify('NIN');
    expect(screen.getByText('Your account has been successfully verified and upgraded to tier 1')).toBeTruthy();
    await press('Okay');
    expect(where()).toEqual(expected);
    // Going back must not lead into a verification that is over.
    expect(stack()).not.toContain('KYC_VERFICATION_SCREEN');
    dispatch(SetRedirectKycTo(null));
  });

  test('is told and leads on also when only the new record says that the last check went well', async () => {
    // The check's own answer is lost, but the reloaded profile has both dates, so the stepper's
    // own success message appears in place of the step's.
    backEnd({ [link.NIN]: noConnection, 'GET settings/profile': verified });
    await start({ bvn_verified_at: done });
    await verify('NIN');
    await wait();
    expect(screen.getByText('Your account has been successfully verified and upgraded to tier 1')).toBeTruthy();
    await press('Done');
    expect(where()).toEqual(['HOME_TAB']);
  });

  test('moves nobody who has gone elsewhere, until the page is seen again', async () => {
    const answer = later();
    backEnd({ [link.NIN]: {}, 'GET settings/profile': verified, [match]: answer, '*': {} });
    dispatch(setBankInfo(bank));
    await start({ bvn_verified_at: done });
    await verify('NIN');
    await press('Okay');
    await open('PROFILE');
    // The end is now known while another page is in front. `useWhenShown` holds it back, so the
    // owner is led on only after returning to the stepper.
    answer.give({ data: { match_status: true } });
    await wait();
    expect(where()).toEqual(['PROFILE']);
    await goBack();
    expect(where()).toEqual(['HOME_TAB']);
  });

  test('is told until the owner has read it, also when the new record comes before', async () => {
    const record = later();
    backEnd({ [link.NIN]: {}, 'PUT settings/profile': {}, 'GET settings/profile': inTurn(ada, record, verified) });
    // The profile names tier 2 while the page works on tier 1, so the tier is saved as well; that
    // is why the PUT has an answer.
    await start({ bvn_verified_at: done, desired_kyc_tier: 2 });
    await verify('NIN');
    // The record comes while the NIN message is unread. `isUnread` keeps `stage` as it was, so
    // "Okay" is still there to press.
    record.give(verified);
    await wait();
    await press('Okay');
    expect(where()).toEqual(['HOME_TAB']);
  });

  test('lets an owner whose account could not be compared try again', async () => {
    backEnd({ [link.NIN]: {}, 'GET settings/profile': verified, [match]: inTurn(noConnection, { data: { match_status: false }, ...attention }) });
    dispatch(setBankInfo(bank));
    await start({ bvn_verified_at: done });
    await verify('NIN');
    await press('Okay');
    // The lost comparison leaves `end` unset, so nobody is led away. The account was reloaded
    // meanwhile, and the stepper's own "Done" starts the second comparison.
    expect([screen.queryByRole('button', { name: 'Back' }) !== null, where()[0]]).toEqual([true, 'KYC_VERFICATION_SCREEN']);
    await press('Done');
    expect(where()).toEqual(['BANK_ACCOUNT_ATTENTION', attention]);
  });
});

describe('the tier that the owner works on', () => {
  test('goes into the profile, beside the name that was just corrected', async () => {
    const account = { ...ada, date_of_birth: '1990-05-05 00:00:00' };
    const corrected = { first_name: 'Adaeze', middle_name: '', last_name: 'Obi', date_of_birth: '1990-05-05 00:00:00' };
    backEnd({
      'PUT settings/profile': inTurn({ success: true }, status(422, { message: 'Not now' })),
      'GET settings/profile': inTurn(account, { ...account, ...corrected }),
    });
    dispatch(setAccountInfo(account));
    await open('KYC_PROMPT', { skipTierSelectionScreen: 'true', verificationTier: 'tierTwo' });
    await press('Continue');
    await press('Continue');
    await type('First Name', 'Adaeze');
    await press('Save');
    await press('Continue');
    expect(where()).toEqual(['KYC_VERFICATION_SCREEN', { verificationTier: 'tierTwo' }]);
    // Opening the same route again adds no second stepper to the stack, and the refused tier isn't
    // sent once more.
    await open('KYC_VERFICATION_SCREEN', { verificationTier: 'tierTwo' });
    // The tier travels with the name as corrected; taken from the older record, it would send
    // "Ada" again.
    expect(sent()).toEqual([
      ['PUT settings/profile', corrected],
      ['PUT settings/profile', { ...corrected, desired_kyc_tier: 2 }],
    ]);
    expect([stack(), said()]).toEqual([
      ['HOME_TAB', 'KYC_VERFICATION_SCREEN'],
      ['Profile updated successfully', 'Error! / Not now'],
    ]);
  });

  test('is not sent when the profile has it, whatever its type', async () => {
    // `getDesiredTier` makes the number 2 of the text, which equals the chosen tier, so the effect
    // returns before it saves.
    await start({ desired_kyc_tier: '2' }, 'tierTwo');
    expect(sent()).toEqual([]);
  });

  test('is sent once, also when the account comes back without it', async () => {
    // Null reads as tier 0. The first run notes 0 in `replaced` and saves tier 1; when the account
    // comes back with 0, that note stops another save.
    backEnd({ 'PUT settings/profile': {}, 'GET settings/profile': { ...ada, desired_kyc_tier: null } });
    await start({ desired_kyc_tier: null });
    await wait();
    expect(sent()).toHaveLength(1);
  });

  test('gives way to the one that is chosen on a page above', async () => {
    const answer = later();
    backEnd({ 'PUT settings/profile': answer, 'GET settings/profile': ada, '*': {} });
    await start({});
    await open('KYC_INFORMATION');
    // The stepper for tier 1 still lies below this page, and must not answer the choice of tier 2
    // by saving tier 1.
    await press('Tier 2');
    await open('PROFILE');
    answer.give({});
    await wait();
    expect(sent().map(([, body]) => (body as typeof ada).desired_kyc_tier)).toEqual([2]);
  });

  test('may be one that was reached long ago', async () => {
    dispatch(setStoreInfo({ id: 7, cac: 'RC1' }), setAccountInfo({ ...ada, bvn_verified_at: done, nin_verified_at: done }));
    await open('KYC_VERFICATION_SCREEN', { verificationTier: 'tierOne' });
    // The text names the tier reached, 2, and not the tier 1 that the page was opened for.
    expect(screen.getByText('Your account has been successfully verified and upgraded to tier 2')).toBeTruthy();
  });
});

test('a check that went well says so until the owner has read it, also when the new record comes before', async () => {
  // No reload can bring the BVN date, so the NIN step can only come from the record dispatched
  // below.
  backEnd({ [link.BVN]: {}, 'GET settings/profile': noConnection });
  await start({});
  await verify('BVN');
  dispatch(setAccountInfo({ ...ada, bvn_verified_at: done }));
  await wait();
  expect(screen.queryByLabelText('Enter NIN')).toBeNull();
  await press('Done');
  expect(field('Enter NIN')).toBeTruthy();
});

test.each(['SETTLEMENT_LIMIT', 'KYC_VERFICATION_SCREEN'] as const)('%s asks a verified owner for nothing while the account is loading', async (route) => {
  const answer = later();
  backEnd({ 'GET settings/profile': answer });
  // With an empty account the pages must wait for the profile, as missing dates would read as
  // checks still to be done.
  dispatch(setAccountInfo({}));
  await open(route, { verificationTier: 'tierOne' });
  expect(screen.queryByRole('button', { name: /^(Verify|Upgrade)/ })).toBeNull();
  answer.give({ ...ada, bvn_verified_at: done, nin_verified_at: done, desired_kyc_tier: 1 });
  await wait();
  expect(screen.getByText(/upgraded to tier 1|^Current Limit$/)).toBeTruthy();
  expect(sent()).toEqual([]);
});

test('the phone’s back button does nothing here, but closes a sheet', async () => {
  await start({ bvn_verified_at: done, nin_verified_at: done, desired_kyc_tier: 2 }, 'tierTwo');
  await wait(1000);
  expect(screen.getByText('Review Your Business Name')).toBeTruthy();
  // The first press is taken by the sheet. The second reaches the stepper's handler, which returns
  // true and so keeps the page.
  await pressBackButton();
  expect(screen.queryByText('Review Your Business Name')).toBeNull();
  await pressBackButton();
  expect(where()[0]).toBe('KYC_VERFICATION_SCREEN');
});

test.each(['BVN', 'NIN'] as const)('the %s can be checked by itself: that page closes afterwards', async (kind) => {
  backEnd({ [link[kind]]: {}, 'GET settings/profile': ada });
  await open(`${kind}_VERIFICATION`);
  await verify(kind);
  // Opened by itself, the NIN page ends with "Continue"; as the last step of tier 1 it ends with
  // "Okay".
  await press(kind === 'BVN' ? 'Done' : 'Continue');
  expect(stack()).toEqual(['HOME_TAB']);
});
