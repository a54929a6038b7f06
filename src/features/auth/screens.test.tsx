import { setAccountInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  dispatch,
  field,
  fireEvent,
  goBack,
  inTurn,
  later,
  noConnection,
  open,
  outside,
  press,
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
import { saveIdToken } from './state/actions';

const refused = (code = 422, message = 'Not this one.') => status(code, { message });
const bodies = () => sent().map(([, body]) => body);
const events = () => outside.calls.filter(({ call, args }) => call === 'logEvent' && !String(args[0]).includes('network_error')).map(({ args }) => args);

beforeEach(() => {
  signOut();
  outside.reset();
});

const resetLink = 'Password Reset Link / A link has been sent to your email address. Please click on the link and follow the steps to reset your password';

describe('signing in', () => {
  const openForm = async () => {
    await open('AUTH');
    await press('Sign In');
    expect(screen.getByText('Welcome back')).toBeTruthy();
  };
  const fill = async () => {
    await type('Email Address', ' ada@example.com ');
    await type('Password', 'password');
  };

  test('nothing is sent while a field is wrong; its message goes as soon as it is right', async () => {
    await openForm();
    fireEvent(field('Email Address'), 'blur');
    await wait();
    expect(screen.queryByText('Please enter your email address')).toBeNull();
    await press('Sign in');
    expect(screen.getByText('Please enter your email address')).toBeTruthy();
    expect(screen.getByText('Please enter your password')).toBeTruthy();
    await type('Email Address', 'ada');
    await type('Password', 'short');
    expect(screen.getByText('Please enter a valid email address')).toBeTruthy();
    expect(screen.getByText('Password length should be 8 letters or more')).toBeTruthy();
    await fill();
    expect(screen.queryByText(/Please enter|Password length/)).toBeNull();
    expect(sent()).toEqual([]);
  });

  test.each<[string, unknown, string]>([
    ['a wrong password', refused(401, 'These credentials do not match our records.'), 'Error occurred / These credentials do not match our records.'],
    ['a broken server', refused(500), 'Oops... / An unexpected error occured. We are resolving it.'],
    ['a page of another server', status(404, '<html>'), 'Error occurred / An unknown error occurred'],
    ['an empty answer', '', 'Error occurred / An unknown error occurred'],
    ['a connection that is not safe', new RangeError('Certificate expired'), 'Error occurred / An unknown error occurred'],
  ])('%s is told, and the form keeps what was typed', async (_, answer, text) => {
    backEnd({ '*': answer });
    await openForm();
    await fill();
    await press('Sign in');
    expect(said()).toEqual([text]);
    expect(screen.getByRole('button', { name: 'Sign in' })).toBeEnabled();
    expect(bodies()).toEqual([{ username: 'ada@example.com', password: 'password' }]);
    expect(screen.getByLabelText('Password')).toHaveProp('value', 'password');
    expect(events().at(-1)).toEqual(['zavlo_login_submitted', undefined]);
    expect(store.getState().auth.idToken).toBeNull();
  });

  test('what was said of a refused try is gone as soon as the next one is sent', async () => {
    backEnd({ '*': inTurn(refused(), { access_token: 'TOKEN', expires_in: 60 }) });
    await openForm();
    await fill();
    await press('Sign in');
    expect(screen.getByText('Not this one.')).toBeTruthy();
    await press('Sign in');
    expect(store.getState().auth.idToken).toBe('TOKEN');
    expect(screen.queryByText('Not this one.')).toBeNull();
  });

  test('an answer that comes after the merchant has gone back signs nobody in', async () => {
    const answer = later();
    backEnd({ '*': answer });
    await openForm();
    await fill();
    fireEvent(field('Password'), 'submitEditing');
    await wait();
    expect(sent()).toHaveLength(1);
    await press('Back');
    answer.give({ access_token: 'TOKEN', expires_in: 60 });
    await wait();
    expect(events()).toEqual([['zavlo_login_submitted', undefined]]);
    expect([store.getState().auth.idToken, said()]).toEqual([null, []]);
  });

  test.each<[string, () => void, string[]]>([
    ['no account chosen', () => outside.answer('googleSignIn.signIn', 'cancelled'), []],
    [
      'a phone without Google services',
      () => outside.answer('googleSignIn.signIn', 'unavailable'),
      ['An error occurred / Google Play Services is not available or outdated.'],
    ],
    ['a failure of Google', () => outside.fail('googleSignIn.signIn'), ['An error occurred / An unexpected error occurred']],
    ['an account unknown to the back end', () => {}, ['An error occurred / This credential does not match our record']],
  ])('with Google, %s: the button can be pressed again', async (_, arrange, texts) => {
    backEnd({ '*': { 'register-link': '/auth/v2/register-user?a=1' } });
    await openForm();
    arrange();
    fireEvent.press(screen.getByRole('button', { name: 'Sign in with Google' }));
    expect(screen.getByRole('button', { name: 'Sign in' })).toBeDisabled();
    await wait();
    expect(screen.getByRole('button', { name: 'Sign in with Google' })).toBeEnabled();
    expect(said()).toEqual(texts);
  });

  test.each<[string, unknown, string[], event: unknown[]]>([
    ['sent', { status: 'success' }, [resetLink], ['zavlo_password_reset', undefined]],
    ['not sent', status(204), [expect.stringContaining("confirm if you've entered the correct email")], []],
    ['refused', refused(), ['Error occurred / Not this one.'], ['zavlo_password_reset_error', undefined]],
  ])('a mail for a new password is %s', async (_, answer, texts, event) => {
    backEnd({ '*': answer });
    await openForm();
    await press('Forgot Password?');
    expect(screen.getByText('Reset Password')).toBeTruthy();
    await type('Email Address', 'ada@example.com');
    await press('Send Reset Link');
    expect(said()).toEqual(texts);
    expect(events()).toEqual(event.length > 0 ? [event] : []);
    const isSent = screen.queryByText('OK') !== null;
    if (isSent) await press('OK');
    expect(where()[0]).toBe(isSent ? 'LOGIN' : 'FORGOT_PASSWORD');
  });

  test('the news of a mail, read back at the sign-in, closes nothing there', async () => {
    const answer = later();
    backEnd({ '*': answer });
    await openForm();
    await press('Forgot Password?');
    expect(screen.getByText('Reset Password')).toBeTruthy();
    await type('Email Address', 'ada@example.com');
    await press('Send Reset Link');
    expect(sent()).toHaveLength(1);
    await goBack();
    answer.give({ status: 'success' });
    await wait();
    expect(said()).toEqual([resetLink]);
    await press('OK');
    expect(where()[0]).toBe('LOGIN');
  });
});

describe('an invitation', () => {
  const location = { id: 2, name: 'Ikeja' };
  const accept = async () => {
    await open('VERIFY_STAFF', { action: 'VerifyStaff', email: 'tunde@example.com', store: 'Ada Shop', token: 'INVITED' });
    expect(screen.getByText('Join Ada Shop workforce.')).toBeTruthy();
    await type('Create Password', 'password');
    await type('Confirm Password', 'passwort');
    await press('Submit');
    expect(screen.getByText('Passwords must match')).toBeTruthy();
    await type('Confirm Password', 'password');
    expect(screen.queryByText('Passwords must match')).toBeNull();
    await press('Submit');
  };

  test('signs a member of staff in with the rights and the locations given', async () => {
    backEnd({ '*': { access_token: 'STAFF', expires_in: 60, permissions: { orders: { view: true } }, assigned_locations: [location] } });
    await accept();
    expect(store.getState().global.currentLocation).toEqual(location);
    expect(bodies()).toEqual([{ email: 'tunde@example.com', password: 'password', password_confirmation: 'password', token: 'INVITED' }]);
    expect(store.getState()).toMatchObject({ auth: { idToken: 'STAFF', permissions: { orders: { view: true } } }, global: { assigned_locations: [location] } });
  });

  test.each<[string, unknown, unknown[], number]>([
    ['refused', refused(), ['Verification Failed / Not this one.'], 1],
    ['answered with a broken server', refused(500), ['Oops... / An unexpected error occured. We are resolving it.'], 1],
    ['answered without a token', {}, [expect.stringContaining('check that your email and password are correct')], 0],
  ])('that is %s can be tried again', async (_, answer, texts, failures) => {
    backEnd({ '*': answer });
    await accept();
    expect(said()).toEqual(texts);
    if (screen.queryByText('OK')) await press('OK');
    expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled();
    expect(events()).toEqual(Array.from({ length: failures }, () => ['zavlo_staff_account_verify_staff_failure', undefined]));
  });
});

test('an invitation whose answer was lost is not accepted twice: the password chosen for it signs in', async () => {
  backEnd({ '*': inTurn(noConnection, { access_token: 'STAFF', expires_in: 60 }) });
  await open('VERIFY_STAFF', { email: 'tunde@example.com', token: 'INVITED' });
  for (const label of ['Create Password', 'Confirm Password']) await type(label, 'password');
  await press('Submit');
  expect(said()).toHaveLength(1);
  for (const label of ['Create Password', 'Confirm Password']) await type(label, 'another password');
  await press('Submit');
  expect([store.getState().auth.idToken, said().at(-1)]).toEqual(['STAFF', expect.stringMatching(/the password that you gave then/)]);
  expect(bodies().at(-1)).toEqual({ username: 'tunde@example.com', password: 'password' });
});

test('an invitation that was left signs nobody in with a late answer', async () => {
  const answer = later();
  backEnd({ '*': answer });
  await open('VERIFY_STAFF', { email: 'tunde@example.com', token: 'LEFT' });
  for (const label of ['Create Password', 'Confirm Password']) await type(label, 'password');
  await press('Submit');
  await goBack();
  answer.give({ access_token: 'STAFF', expires_in: 60 });
  await wait();
  expect([sent().length, store.getState().auth.idToken, said()]).toEqual([1, null, []]);
});

describe('a deleted account', () => {
  const recover = async (expiry: number) => {
    dispatch(saveIdToken('TOKEN', new Date(expiry)), setAccountInfo({ email: 'ada@example.com', deleted_at: new Date().toISOString() }));
    await open('DELETE_ACCOUNT_SUCCESS');
    await press('Recover your Account');
  };

  test('is loaded again once it was recovered, whatever the answer says', async () => {
    backEnd({ '*': inTurn('', { email: 'ada@example.com', deleted_at: null }) });
    await recover(Date.now() + 60_000);
    expect(store.getState().settings.account.deleted_at).toBeNull();
    expect(events()).toEqual([['zavlo_account_recover', undefined]]);
  });

  test('can be signed out of while its recovery gets no answer', async () => {
    backEnd({ '*': later() });
    await recover(Date.now() + 60_000);
    expect(sent()).toHaveLength(1);
    expect(screen.getByRole('button', { name: 'Recover your Account' })).toBeBusy();
    await press('Logout');
    expect(store.getState().auth.idToken).toBeNull();
  });

  test('is only loaded, not recovered again, after an answer was lost', async () => {
    backEnd({ '*': inTurn(noConnection, { email: 'ada@example.com', deleted_at: null }) });
    await recover(Date.now() + 60_000);
    expect(said()).toHaveLength(1);
    await press('Recover your Account');
    expect(store.getState().settings.account.deleted_at).toBeNull();
    expect(sent()).toHaveLength(1);
  });

  test('says so when it is back but can’t be loaded', async () => {
    backEnd({ '*': inTurn({ success: true }, refused(500)) });
    await recover(Date.now() + 60_000);
    expect(said()).toEqual([expect.stringMatching(/^Your account is back/)]);
  });

  test('stays deleted when the back end refuses', async () => {
    backEnd({ '*': refused() });
    await recover(Date.now() + 60_000);
    expect(said()).toEqual(['Recover Account Failed / An error occurred while recovering your account. Please try again\nNot this one.']);
    expect(sent()).toHaveLength(1);
    expect(events()).toEqual([['zavlo_account_recover_error', undefined]]);
  });

  test('is not taken for recovered when the session had expired and nothing was sent', async () => {
    backEnd({ '*': refused() });
    await recover(Date.now() - 1);
    expect(store.getState().auth.idToken).toBeNull();
    expect([asked(), sent()]).toEqual([[], []]);
    expect(events()).toEqual([]);
  });
});
