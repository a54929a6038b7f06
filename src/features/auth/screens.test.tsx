import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Suspense, type ComponentType } from 'react';
import { AroundNavigator } from '@/components/around.fixture';
import { navigationRef } from '@/navigation/core/navigate';
import { outside } from '@/platform/outside/standIn';
import { alerts, banners, toasts } from '@/services/feedback';
import { afterDoublePress, later } from '@/state/backEnd.fixture';
import { logout } from '@/state/global/actions';
import { setAccountInfo } from '@/state/settings/actions';
import { store } from '@/state/store';
import AuthStack from './AuthStack';
import DeleteAccountSuccessScreen from './deactivated';
import { saveIdToken } from './state/actions';
import VerifyStaffScreen from './verifyStaff';

const Root = createNativeStackNavigator();
function show(component: ComponentType, params?: object) {
  render(
    <AroundNavigator>
      <Suspense><Root.Navigator screenOptions={{ headerShown: false }}><Root.Screen name="ROOT" component={component} initialParams={params} /></Root.Navigator></Suspense>
    </AroundNavigator>,
  );
}

const sent = jest.spyOn(globalThis, 'fetch');
/** Each answer is given once, the last one for good. */
const answerWith = (...answers: (Response | Error)[]) => {
  sent.mockReset();
  sent.mockImplementation(async () => {
    const answer = answers.length > 1 ? answers.shift()! : answers[0]!;
    if (answer instanceof Error) throw answer;
    return answer.clone();
  });
};
const refused = (status = 422, message = 'Not this one.') => Response.json({ message }, { status });
const bodies = () => sent.mock.calls.map(([, init]) => JSON.parse(init!.body as string) as object);

const said = () => [
  ...banners.items().map(({ message, description }) => `${message} / ${description}`),
  ...toasts.items().map(({ content }) => content),
  ...alerts.items().map(({ title, desc }) => `${title} / ${desc}`),
];
const events = () => outside.calls.filter(({ call, args }) => call === 'logEvent' && !String(args[0]).includes('network_error')).map(({ args }) => args);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const isReady = (name: string) => waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled());

beforeEach(() => {
  act(() => { store.dispatch(logout()); });
  outside.reset();
  for (const queue of [banners, toasts, alerts]) for (const item of queue.items()) queue.remove(item as never);
});

describe('signing in', () => {
  const open = async () => {
    show(AuthStack);
    press('Sign In');
    await screen.findByText('Welcome back');
  };
  const fill = () => {
    type('Email Address', ' ada@example.com ');
    type('Password', 'password');
  };

  test('nothing is sent while a field is wrong; its message goes as soon as it is right', async () => {
    answerWith(refused());
    await open();
    fireEvent(screen.getByLabelText('Email Address'), 'blur');
    expect(screen.queryByText('Please enter your email address')).toBeNull();
    press('Sign in');
    expect(await screen.findByText('Please enter your email address')).toBeTruthy();
    expect(screen.getByText('Please enter your password')).toBeTruthy();
    type('Email Address', 'ada');
    type('Password', 'short');
    expect(await screen.findByText('Please enter a valid email address')).toBeTruthy();
    expect(screen.getByText('Password length should be 8 letters or more')).toBeTruthy();
    fill();
    await waitFor(() => expect(screen.queryByText(/Please enter|Password length/)).toBeNull());
    expect(sent).not.toHaveBeenCalled();
  });

  test.each<[string, Response | Error, string]>([
    ['a wrong password', refused(401, 'These credentials do not match our records.'), 'Error occurred / These credentials do not match our records.'],
    ['a broken server', refused(500), 'Oops... / An unexpected error occured. We are resolving it.'],
    ['a page of another server', new Response('<html>', { status: 404 }), 'Error occurred / An unknown error occurred'],
    ['an empty answer', new Response(''), 'Error occurred / An unknown error occurred'],
    ['a connection that is not safe', new RangeError('Certificate expired'), 'Error occurred / An unknown error occurred'],
  ])('%s is told, and the form keeps what was typed', async (_, answer, text) => {
    answerWith(answer);
    await open();
    fill();
    press('Sign in');
    await waitFor(() => expect(said()).toEqual([text]));
    await isReady('Sign in');
    expect(bodies()).toEqual([{ username: 'ada@example.com', password: 'password' }]);
    expect(screen.getByLabelText('Password')).toHaveProp('value', 'password');
    expect(events().at(-1)).toEqual(['zavlo_login_submitted', undefined]);
    expect(store.getState().auth.idToken).toBeNull();
  });

  const answerLater = () => {
    const { answer, give } = later<Response>();
    sent.mockReset();
    sent.mockImplementation(() => answer);
    return give;
  };

  test('what was said of a refused try is gone as soon as the next one is sent', async () => {
    answerWith(refused(), Response.json({ access_token: 'TOKEN', expires_in: 60 }));
    await open();
    fill();
    press('Sign in');
    await waitFor(() => expect(said()).toHaveLength(1));
    await isReady('Sign in');
    fill();
    press('Sign in');
    await waitFor(() => expect(store.getState().auth.idToken).toBe('TOKEN'));
    expect(said()).toEqual([]);
  });

  test('an answer that comes after the merchant has gone back signs nobody in', async () => {
    const give = answerLater();
    await open();
    fill();
    fireEvent(screen.getByLabelText('Password'), 'submitEditing');
    await waitFor(() => expect(sent).toHaveBeenCalled());
    press('Back');
    give(Response.json({ access_token: 'TOKEN', expires_in: 60 }));
    await waitFor(() => expect(events()).toEqual([['zavlo_login_submitted', undefined]]));
    expect(store.getState().auth.idToken).toBeNull();
  });

  test.each<[string, () => void, string[]]>([
    ['no account chosen', () => outside.answer('googleSignIn.signIn', 'cancelled'), []],
    ['a phone without Google services', () => outside.answer('googleSignIn.signIn', 'unavailable'), ['An error occurred / Google Play Services is not available or outdated.']],
    ['a failure of Google', () => outside.fail('googleSignIn.signIn'), ['An error occurred / An unexpected error occurred']],
    ['an account unknown to the back end', () => {}, ['An error occurred / This credential does not match our record']],
  ])('with Google, %s: the button can be pressed again', async (_, arrange, texts) => {
    answerWith(Response.json({ 'register-link': '/auth/v2/register-user?a=1' }));
    await open();
    arrange();
    press('Sign in with Google');
    expect(screen.getByRole('button', { name: 'Sign in' })).toBeDisabled();
    await isReady('Sign in with Google');
    expect(said()).toEqual(texts);
  });

  test.each<[string, Response, string[], event: unknown[]]>([
    ['sent', Response.json({ status: 'success' }), [expect.stringMatching(/^Password Reset Link/)], ['zavlo_password_reset', undefined]],
    ['not sent', new Response(null, { status: 204 }), [expect.stringContaining("confirm if you've entered the correct email")], []],
    ['refused', refused(), ['Error occurred / Not this one.'], ['zavlo_password_reset_error', undefined]],
  ])('a mail for a new password is %s', async (_, answer, texts, event) => {
    answerWith(answer);
    await open();
    fireEvent.press(screen.getByRole('link', { name: 'Forgot Password?' }));
    await screen.findByText('Reset Password');
    type('Email Address', 'ada@example.com');
    press('Send Reset Link');
    await waitFor(() => expect(said()).toEqual(texts));
    expect(events()).toEqual(event.length > 0 ? [event] : []);
    const isSent = alerts.items().length > 0;
    if (isSent) press('OK');
    expect(navigationRef.getCurrentRoute()?.name).toBe(isSent ? 'LOGIN' : 'FORGOT_PASSWORD');
  });

  test('the news of a mail, read back at the sign-in, closes nothing there', async () => {
    const give = answerLater();
    await open();
    fireEvent.press(screen.getByRole('link', { name: 'Forgot Password?' }));
    await screen.findByText('Reset Password');
    type('Email Address', 'ada@example.com');
    press('Send Reset Link');
    await waitFor(() => expect(sent).toHaveBeenCalled());
    act(() => navigationRef.goBack());
    give(Response.json({ status: 'success' }));
    await waitFor(() => expect(said()).toHaveLength(1));
    press('OK');
    expect(navigationRef.getCurrentRoute()?.name).toBe('LOGIN');
  });
});

describe('an invitation', () => {
  const location = { id: 2, name: 'Ikeja' };
  const accept = async () => {
    show(VerifyStaffScreen, { action: 'VerifyStaff', email: 'tunde@example.com', store: 'Ada Shop', token: 'INVITED' });
    expect(screen.getByText('Join Ada Shop workforce.')).toBeTruthy();
    type('Create Password', 'password');
    type('Confirm Password', 'passwort');
    press('Submit');
    expect(await screen.findByText('Passwords must match')).toBeTruthy();
    type('Confirm Password', 'password');
    await waitFor(() => expect(screen.queryByText('Passwords must match')).toBeNull());
    press('Submit');
  };

  test('signs a member of staff in with the rights and the locations given', async () => {
    answerWith(Response.json({ access_token: 'STAFF', expires_in: 60, permissions: { orders: { view: true } }, assigned_locations: [location] }));
    await accept();
    await waitFor(() => expect(store.getState().global.currentLocation).toEqual(location));
    expect(bodies()).toEqual([{ email: 'tunde@example.com', password: 'password', password_confirmation: 'password', token: 'INVITED' }]);
    expect(store.getState()).toMatchObject({ auth: { idToken: 'STAFF', permissions: { orders: { view: true } } }, global: { assigned_locations: [location] } });
  });

  test.each<[string, Response, unknown[], number]>([
    ['refused', refused(), ['Verification Failed / Not this one.'], 1],
    ['answered with a broken server', refused(500), ['Oops... / An unexpected error occured. We are resolving it.'], 1],
    ['answered without a token', Response.json({}), [expect.stringContaining('check that your email and password are correct')], 0],
  ])('that is %s can be tried again', async (_, answer, texts, failures) => {
    answerWith(answer);
    await accept();
    await waitFor(() => expect(said()).toEqual(texts));
    if (alerts.items().length > 0) press('OK');
    await isReady('Submit');
    expect(events()).toEqual(Array.from({ length: failures }, () => ['zavlo_staff_account_verify_staff_failure', undefined]));
  });
});

test('an invitation whose answer was lost is not accepted twice: the password chosen for it signs in', async () => {
  answerWith(new TypeError('Network request failed'), Response.json({ access_token: 'STAFF', expires_in: 60 }));
  show(VerifyStaffScreen, { email: 'tunde@example.com', token: 'INVITED' });
  for (const label of ['Create Password', 'Confirm Password']) type(label, 'password');
  press('Submit');
  await waitFor(() => expect(said()).toHaveLength(1));
  await isReady('Submit');
  type('Create Password', 'password');
  press('Submit');
  await waitFor(() => expect(store.getState().auth.idToken).toBe('STAFF'));
  expect(bodies().at(-1)).toEqual({ username: 'tunde@example.com', password: 'password' });
});

describe('a deleted account', () => {
  const open = (expiry: number) => {
    store.dispatch(saveIdToken('TOKEN', new Date(expiry)));
    store.dispatch(setAccountInfo({ email: 'ada@example.com', deleted_at: new Date().toISOString() }));
    show(DeleteAccountSuccessScreen);
    press('Recover your Account');
  };

  test('is loaded again once it was recovered, whatever the answer says', async () => {
    answerWith(new Response(''), Response.json({ email: 'ada@example.com', deleted_at: null }));
    open(Date.now() + 60_000);
    await waitFor(() => expect(store.getState().settings.account.deleted_at).toBeNull());
    expect(events()).toEqual([['zavlo_account_recover', undefined]]);
  });

  test('can be signed out of while its recovery gets no answer', async () => {
    sent.mockReset();
    sent.mockImplementation(() => new Promise(() => {}));
    open(Date.now() + 60_000);
    await waitFor(() => expect(sent).toHaveBeenCalled());
    expect(screen.getByRole('button', { name: 'Recover your Account' })).toBeBusy();
    fireEvent.press(screen.getByRole('link', { name: 'Logout' }));
    expect(store.getState().auth.idToken).toBeNull();
  });

  test('is only loaded, not recovered again, after an answer was lost', async () => {
    answerWith(new TypeError('Network request failed'), Response.json({ email: 'ada@example.com', deleted_at: null }));
    open(Date.now() + 60_000);
    await waitFor(() => expect(said()).toHaveLength(1));
    await act(afterDoublePress);
    press('Recover your Account');
    await waitFor(() => expect(store.getState().settings.account.deleted_at).toBeNull());
    expect(sent.mock.calls.filter(([, init]) => init?.method === 'POST')).toHaveLength(1);
  });

  test('says so when it is back but can’t be loaded', async () => {
    answerWith(Response.json({ success: true }), refused(500));
    open(Date.now() + 60_000);
    await waitFor(() => expect(said()).toEqual([expect.stringMatching(/^Your account is back/)]));
  });

  test('stays deleted when the back end refuses', async () => {
    answerWith(refused());
    open(Date.now() + 60_000);
    await waitFor(() => expect(said()).toEqual([expect.stringMatching(/^Recover Account Failed/)]));
    expect(sent).toHaveBeenCalledTimes(1);
    expect(events()).toEqual([['zavlo_account_recover_error', undefined]]);
  });

  test('is not taken for recovered when the session had expired and nothing was sent', async () => {
    answerWith(refused());
    open(Date.now() - 1);
    await waitFor(() => expect(store.getState().auth.idToken).toBeNull());
    await act(async () => {});
    expect(sent).not.toHaveBeenCalled();
    expect(events()).toEqual([]);
  });
});
