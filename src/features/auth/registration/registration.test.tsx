/*
 * Runs the registration through navigation, store and rendered screens against a scripted back
 * end. openAt stores pending details and opens a step directly, so a test needn't pass the earlier
 * ones. backEnd sets the answers by request: inTurn gives one after another, and later holds one
 * open until the test gives it. sent, said and outside then tell what was requested, shown and
 * passed to other services.
 */
import { navigateToRoute, navigationRef } from '@/navigation/core/navigate';
import {
  act,
  backEnd,
  field,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  outside,
  press,
  run,
  said,
  screen,
  sent,
  signOut,
  status,
  store,
  type,
  wait,
  where,
} from '@/testing';
import { setOTPData, setTempRegistrationData } from '../state/actions';
import type { PendingRegistration } from '../types';

/**
 * Has what the steps after the first need: valid details for the form and the link that the
 * registration is sent to. With 'others' as the source, `referral` equals `others`, as referralOf
 * would make it.
 */
const ada: PendingRegistration = {
  first_name: 'Ada',
  surname: 'Obi',
  email: 'ada@example.com',
  phone: '08031234567',
  hear_about_zavlo: 'others',
  referral_code: '',
  others: 'A friend',
  referral: 'A friend',
  checkMarketingComms: true,
  register_link: '/auth/v2/register-user?email=a&signature=b',
};
/**
 * The request that ada's register_link leads to, written without the leading slash as backEnd and
 * sent() have it.
 */
const register = 'POST auth/v2/register-user?email=a&signature=b';

async function openAt(step: string, pending: PendingRegistration | null = ada) {
  // Stored before the step opens, so that its first render already finds the details.
  store.dispatch(setTempRegistrationData(pending));
  await open('AUTH');
  await run(() => navigateToRoute('REGISTER', { step }));
}

beforeEach(() => {
  // Several tests end signed in, and the next one has to start without that session and without
  // the recorded calls.
  signOut();
  outside.reset();
});

test('two presses of the back button count from where each one finds the merchant', async () => {
  await openAt('4');
  // Both presses fall into one act, so the second comes before the first has been rendered.
  // Counted from the rendered step it would start at 4 again and end where a single press does;
  // expected is the first step.
  act(() => {
    navigationRef.goBack();
    navigationRef.goBack();
  });
  await wait();
  expect(screen.getByRole('button', { name: 'Continue with Email' })).toBeTruthy();
  // From the first step, back leaves the registration.
  await goBack();
  expect(where()[0]).toBe('ONBOARDING');
});

test.each(['2', '3', '4'])('step %s stands without anything entered before', async (step) => {
  await openAt(step, null);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeTruthy();
});

test('a refused registration keeps the passwords in their fields, and nowhere else; the next try signs the new owner in', async () => {
  await openAt('4');
  // The first try is refused and the second brings a token, so the same typed passwords serve for
  // both.
  backEnd({ [register]: inTurn(status(422, { message: 'Try again later' }), { access_token: 'TOKEN', expires_in: 60 }) });
  await type('Password*', 'Secret-12');
  await type('Confirm Password*', 'Secret-12');
  await press('Continue');
  await wait();
  // The fields must be open again after the refusal, or the merchant couldn't correct anything.
  expect(field('Password*')).toBeEnabled();
  expect(field('Password*')).toHaveProp('value', 'Secret-12');
  expect(field('Confirm Password*')).toHaveProp('value', 'Secret-12');

  await press('Continue');
  // The number is sent with its country code, while the pending details keep it as typed, which is
  // how customerIo gets it below.
  expect(sent().at(-1)![1]).toMatchObject({ password: 'Secret-12', confirm_password: 'Secret-12', phone: '+2348031234567' });
  // Searching the state and the outside calls as one text finds the password at any depth.
  expect(JSON.stringify([store.getState(), outside.calls])).not.toContain('Secret-12');
  expect(outside.calls).toContainEqual({
    service: 'customerIo',
    call: 'identify',
    args: [
      'ada@example.com',
      {
        first_name: 'Ada',
        last_name: 'Obi',
        phone: '08031234567',
        referral: 'A friend',
        cio_subscription_preferences: '{"topics":{"topic_3":true}}',
        zavlo_app_version: expect.stringMatching(/^v\d/) as string,
      },
    ],
  });

  // Going back now must not lose the new account: the Continue further down still signs in.
  await goBack();
  const seen: unknown[] = [];
  // Notes the state after each dispatch, because the order matters and not just the end: set-up
  // status reset, then the token, then the pending details cleared.
  const stop = store.subscribe(() => {
    const { auth, global } = store.getState();
    seen.push([auth.idToken, global.storeSetupStatus, global.onboardingStatus, auth.tempRegistrationData === null]);
  });
  await press('Continue');
  stop();
  // With the token comes the next screen: it must find the store's set-up still to be done.
  expect(seen).toEqual([
    [null, 1, 0, false],
    [null, 0, 0, false],
    ['TOKEN', 0, 0, false],
    ['TOKEN', 0, 0, true],
  ]);
});

/**
 * Types the same password into both fields and waits until the answer has been handled.
 */
const choosePassword = async (password: string) => {
  for (const label of ['Password*', 'Confirm Password*']) await type(label, password);
  await press('Continue');
  await wait();
};

test('an account that was made though its answer was lost is signed in to, and never made twice', async () => {
  await openAt('4');
  const signIn = 'POST auth/login';
  // The registration's answer is lost, and so is that of the sign-in which is to find out whether
  // the account exists. The question is therefore still open at the second try.
  backEnd({ [register]: noConnection, [signIn]: inTurn(noConnection, { access_token: 'TOKEN', expires_in: 60 }) });
  await choosePassword('Secret-12');
  expect(said()).toContainEqual(expect.stringMatching(/^Account creation failed!/));
  // The account has the password that was sent first.
  await choosePassword('Secret-13');
  // The second try goes straight to the sign-in. Another `register` in this list would mean that
  // the account could be made twice.
  expect(sent().map(([call]) => call)).toEqual([register, signIn, signIn]);
  expect(sent().at(-1)![1]).toEqual({ username: ada.email, password: 'Secret-12' });
  expect(said().at(-1)).toMatch(/^Done already/);
  // The message has to be closed before the Continue that brings the token can be pressed.
  await press('OK');
  await press('Continue');
  expect(store.getState().auth.idToken).toBe('TOKEN');
});

test('another address that is given after a lost answer gets an account of its own', async () => {
  await openAt('4');
  // 'FIRST' would be the session of the first address. It is there to be noticed if the app signs
  // in where it should register.
  backEnd({ [register]: inTurn(noConnection, { access_token: 'TOKEN' }), 'POST auth/login': inTurn(noConnection, { access_token: 'FIRST' }) });
  await choosePassword('Secret-12');
  // The lost try belongs to the old address. Remembered without regard to the address, it would
  // send the next submit to the sign-in.
  await run(() => void store.dispatch(setTempRegistrationData({ ...ada, email: 'ada@obi.example' })));
  await choosePassword('Secret-12');
  expect(sent().at(-1)).toMatchObject([register, { email: 'ada@obi.example' }]);
});

// Each row has the first answer to the registration and the exact messages it leads to, in their
// order.
test.each<[string, unknown, string[]]>([
  ['refused', status(422, { message: 'Try again later' }), ['Account creation failed! / Try again later']],
  ['answered by a broken server', status(500), ['Oops... / An unexpected error occured. We are resolving it.', 'Account creation failed!']],
])('an account that was not made is sent again: %s', async (_, answer, texts) => {
  await openAt('4');
  // A sign-in is refused here, so nothing speaks for an existing account and the second submit may
  // register again.
  backEnd({
    [register]: inTurn(answer, { access_token: 'TOKEN' }),
    'POST auth/login': status(422, { message: 'These credentials do not match our records.' }),
  });
  await choosePassword('Secret-12');
  expect(said()).toEqual(texts);
  await choosePassword('Secret-12');
  expect(screen.getByText('Woohooo!')).toBeTruthy();
});

test('an account without a session leads to the sign-in', async () => {
  await openAt('4');
  // The registration succeeds without an access_token, so there is no session that Continue could
  // open.
  backEnd({ [register]: '' });
  await type('Password*', 'Secret-12');
  await type('Confirm Password*', 'Secret-12');
  await press('Continue');
  await wait();
  await press('Continue');
  expect(where()[0]).toBe('LOGIN');
});

test('the address and the number are each checked once the typing pauses, whatever is typed into the other', async () => {
  await openAt('2');
  // Held open, one for each address, to look at the page between request and answer.
  const [taken, free] = [later(), later()];
  backEnd({ 'POST auth/check-email': inTurn(taken, free), 'POST auth/register-user/prevalidate': { ok: true } });
  // Two texts within one pause: the second restarts the timer, so the first is never sent.
  await type('Email Address*', 'taken@example.co');
  await type('Email Address*', 'taken@example.com');
  // The phone has a timer of its own and doesn't cancel the one of the address.
  await type('Phone Number*', '08031234568');
  // No address any more, but the check of the last good one goes on.
  await type('Email Address*', 'taken@');
  // One millisecond short of the pause of 300, so nothing may have been sent; the next wait
  // completes it.
  await wait(299);
  expect(sent()).toEqual([]);
  await wait(1);
  expect(screen.getByRole('button', { name: 'Validating Info...' })).toBeDisabled();
  // One request for each field, with the last valid text of each.
  expect(sent().map(([, body]) => body)).toEqual([{ email: 'taken@example.com' }, { phone: '+2348031234568' }]);
  taken.give({ status: true });
  await wait();
  expect(screen.getByText('Email address has been taken')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await type('Email Address*', 'free@example.com');
  // Past the pause, so the check of the second address is running but unanswered.
  await wait(350);
  // Of this one nothing is known yet.
  expect(screen.queryByText('Email address has been taken')).toBeNull();
  free.give({ status: false });
  await wait();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  expect(screen.queryByText('Email address has been taken')).toBeNull();
});

test('an address that could not be checked stays, and after the step was left nothing is said of it', async () => {
  await openAt('2');
  const late = later();
  // The first check fails without saying whether the address is taken; the second stays open until
  // the step has been left.
  backEnd({ 'POST auth/check-email': inTurn(status(429, { message: 'Too many attempts' }), late) });
  await type('Email Address*', 'ada@example.com');
  await wait(350);
  expect(said()).toEqual(['Too many attempts / Please re-enter your email']);
  expect(field('Email Address*')).toHaveProp('value', 'ada@example.com');
  // A failed check is no verdict: the address counts as available and the merchant can go on.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  await type('Email Address*', 'obi@example.com');
  await wait(350);
  expect(sent()).toHaveLength(2);
  // Leaves while the second check is open. Its late failure must add no message, so the count
  // stays at one.
  await goBack();
  late.give(status(429, { message: 'Too late' }));
  await wait();
  expect(said()).toHaveLength(1);
});

test('a number that the back end refuses holds the merchant until it is changed', async () => {
  await openAt('2');
  backEnd({ 'POST auth/register-user/prevalidate': status(422, { message: 'The phone has already been taken.' }) });
  await type('Phone Number*', '08031234568');
  await wait(350);
  expect(screen.getByText('The phone has already been taken.')).toBeTruthy();
  // The refusal is set as an error of the phone field, which makes the form invalid.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  // Ten digits with a leading 0 are one too few for phoneRule. The field's own message replaces
  // the refusal, and no second request goes out.
  await type('Phone Number*', '0803123456');
  await wait(350);
  expect([screen.queryByText('Please enter a valid phone number') !== null, sent().length]).toEqual([true, 1]);
});

test('a code sent anew can be asked for after two minutes, also in another app, and is the one that counts', async () => {
  await openAt('3');
  // The step submits nothing without a challenge. This first one also shows later that the new one
  // has replaced it.
  await run(() => store.dispatch(setOTPData({ 'submit-otp': '/auth/verify-otp?q=1' })));
  expect(screen.queryByRole('link', { name: 'Resend Code' })).toBeNull();
  // Moves the clock without running timers, as when the app sleeps. The one tick in the following
  // second reads the clock and finds 0 left.
  jest.setSystemTime(Date.now() + 120_000);
  await wait(1000);
  const checked = later();
  backEnd({ 'POST auth/send-otp': { 'submit-otp': '/auth/verify-otp?q=2' }, 'POST auth/verify-otp?q=2': checked });
  await press('Resend Code');
  // The first box takes the whole code and OTPInput spreads it over the others.
  await type('Digit 1 of 6', '123456');
  await press('Continue');
  expect(sent().at(-1)).toEqual(['POST auth/verify-otp?q=2', { otp: '123456' }]);
  // Leaves while the check is open, so that its good answer comes too late.
  await goBack();
  checked.give({ 'register-link': ada.register_link });
  await wait();
  // Gone back from meanwhile, it leads nowhere.
  expect(field('Email Address*')).toHaveProp('value', ada.email);
});

test.each<[string, string, string]>([
  ['the code could not be sent', '2', 'POST auth/send-otp'],
  ['the code is wrong', '3', 'POST auth/verify-otp?q=1'],
])('%s: the back end’s reason is told once, and the same can be tried again', async (_, step, call) => {
  await openAt(step);
  await run(() => store.dispatch(setOTPData({ 'submit-otp': '/auth/verify-otp?q=1' })));
  // The reason stands in the answer twice, as message and as field error, and may be told just
  // once. The second answer, {}, has neither a challenge nor a link.
  backEnd({ [call]: inTurn(status(422, { message: 'Not now.', errors: { email: ['Not now.'] } }), {}) });
  // In step 2 ada's details already fill the form; step 3 starts without a code.
  if (step === '3') await type('Digit 1 of 6', '123456');
  await press('Continue');
  await wait();
  expect(said()).toEqual([expect.stringMatching(/^An error occurred .*Not now\.$/)]);
  // Pressed again with nothing changed: the first failure must not have left a field marked as
  // wrong, which would disable the button.
  await press('Continue');
  await wait();
  // An answer without what the next step needs is no success.
  expect([sent().length, said().length]).toEqual([2, 2]);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
});

test('whoever registers with Google is known as such, for the sign-out to take that back', async () => {
  await openAt('1');
  outside.answer('googleSignIn.signIn', { serverAuthCode: 'G' });
  // No answer for sending a code is set, because a Google account goes from its details directly
  // to the registration.
  backEnd({ 'POST oauth/callback/google': { 'register-link': ada.register_link, email: ada.email }, [register]: { access_token: 'TOKEN' } });
  await press(/^Continue with Google/);
  // Google's answer has just the link and the address, so the other required details are filled in
  // through the store.
  await run(() => store.dispatch(setTempRegistrationData(ada)));
  await press('Continue');
  await wait();
  expect([sent().at(-1)![0], store.getState().global.userOnGoogleSignin]).toEqual([register, true]);
});

test('a code that is on its way moves nobody who has gone back meanwhile', async () => {
  await openAt('2');
  // Held open so that the merchant can leave the step between the request and its answer.
  const code = later();
  backEnd({ 'POST auth/send-otp': code });
  await press('Continue');
  await wait();
  expect(sent()).toHaveLength(1);
  await goBack();
  // A valid challenge, which would lead to step 3 if the step were still shown. CreateAccount
  // wraps its handler in whileShown, so it isn't acted on.
  code.give({ 'submit-otp': '/auth/verify-otp?q=1' });
  await wait();
  expect(screen.getByRole('button', { name: 'Continue with Email' })).toBeTruthy();
});
