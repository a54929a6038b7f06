import type { ActionCallback } from '@/state/slice';
import { backEnd, inTurn, later, noConnection, said, sent, signOut, status, store, wait } from '@/testing';
import { AuthActions as actions } from '.';
import { initialState } from './reducer';

const auth = () => store.getState().auth;

beforeEach(signOut);

test('a registration lives beside the session until it is cleared, or the user signs out', () => {
  store.dispatch(actions.addRegistrationLink('/auth/v2/register-user?a=1'));
  expect(auth().tempRegistrationData).toEqual({ register_link: '/auth/v2/register-user?a=1' });
  store.dispatch(actions.setTempRegistrationData({ email: 'ada@example.com' }));
  store.dispatch(actions.addRegistrationLink('/auth/v2/register-user?a=2'));
  store.dispatch(actions.setOTPData({ 'submit-otp': '/auth/verify-otp?b=1' }));
  const expiry = new Date();
  store.dispatch(actions.saveIdToken('TOKEN', expiry, { orders: { view: true } }));
  expect(auth()).toEqual({
    idToken: 'TOKEN',
    expiresIn: expiry,
    permissions: { orders: { view: true } },
    otpData: { 'submit-otp': '/auth/verify-otp?b=1' },
    tempRegistrationData: { email: 'ada@example.com', register_link: '/auth/v2/register-user?a=2' },
  });
  // The next to sign in here may be an owner: nothing of the staff member's rights may stay.
  store.dispatch(actions.saveIdToken('OWNER', expiry));
  store.dispatch(actions.setTempRegistrationData(null));
  expect(auth()).toMatchObject({ idToken: 'OWNER', permissions: null, tempRegistrationData: null });
  signOut();
  expect(auth()).toEqual(initialState);
});

const register = { queryString: 'email=a&signature=b', first_name: 'Ada' };
const commands: [string, (callback: ActionCallback) => Parameters<typeof store.dispatch>[0], path: string, body: object][] = [
  ['registering', (callback) => actions.registerUser(register, callback), 'auth/v2/register-user?email=a&signature=b', register],
  [
    'asking for a code',
    (callback) => actions.sendOTP({ email: 'a@b.c', first_name: 'Ada', surname: 'O' } as never, callback),
    'auth/send-otp',
    { email: 'a@b.c', first_name: 'Ada' },
  ],
  ['checking a code', (callback) => actions.verifyOTP({ queryString: 'q=1', otp: '123456' }, callback), 'auth/verify-otp?q=1', { otp: '123456' }],
  ['a Google account', (callback) => actions.serverGoogleAuthCallback({ code: '4/0Ab+c' }, callback), 'oauth/callback/google?code=4/0Ab+c', {}],
];
test.each(commands)('%s: its sender gets the answer, or the failure, of which the user then reads from it alone', async (_, command, path, body) => {
  const call = `POST ${path}`;
  backEnd({ [call]: { done: true } });
  const seen: unknown[] = [];
  const callback: ActionCallback = (outcome, data) => {
    seen.push([outcome, data]);
  };
  store.dispatch(command(callback));
  await wait();
  expect(seen).toEqual([['success', { done: true }]]);
  expect(sent()).toEqual([[call, body]]);

  backEnd({ [call]: inTurn(status(400, { message: 'The code has expired.' }), noConnection) });
  store.dispatch(command(callback));
  await wait();
  expect(seen[1]).toMatchObject(['error', { status: 400, data: { message: 'The code has expired.' } }]);

  store.dispatch(command(callback));
  await wait();
  expect([seen[2], said()]).toEqual([['error', undefined], []]);
});

test.each<[string, unknown, unknown, string[], unknown]>([
  ['an address in use', { status: true }, ['error', 'EMAIL_TAKEN'], [], ['success', { status: true }]],
  ['a free address', { status: false }, ['success', { status: false }], [], ['success', { status: false }]],
  ['an empty answer', '', ['success', ''], [], undefined],
  ['a refusal', status(422, { message: 'Taken already' }), ['error', expect.objectContaining({ status: 422 })], [], ['error', 'Taken already']],
  ['a broken server', status(500), ['error', 'NETWORK_ERROR_HANDLED'], ['Oops... / An unexpected error occured. We are resolving it.'], undefined],
  ['no connection', noConnection, ['error', undefined], [], undefined],
])('the checks while somebody registers, with %s', async (_, outcome, ofEmail, shown, ofPhone) => {
  backEnd({ '*': outcome });
  const answers: unknown[] = [];
  store.dispatch(
    actions.checkEmailAvailability('a@b.c', (...answer) => {
      answers.push(answer);
    }),
  );
  await wait();
  expect(answers).toEqual([ofEmail]);
  expect(said()).toEqual(shown);
  // Neither speaks of its own: the form may have been left.
  store.dispatch(
    actions.prevalidateSignupField({ phone: '+2348031234567' }, (...answer) => {
      answers.push(answer);
    }),
  );
  await wait();
  expect(answers[1]).toEqual(ofPhone);
  expect(
    said()
      .slice(shown.length)
      .filter((text) => !text.startsWith('Oops')),
  ).toEqual([]);
});

test('of two checks only the later one is answered', async () => {
  const [first, second] = [later(), later()];
  backEnd({ 'POST auth/check-email': inTurn(first, second) });
  const answers: string[] = [];
  store.dispatch(
    actions.checkEmailAvailability('a@b.c', () => {
      answers.push('first');
    }),
  );
  store.dispatch(
    actions.checkEmailAvailability('a@b.co', (outcome) => {
      answers.push(`second: ${outcome}`);
    }),
  );
  second.give({ status: false });
  first.give({ status: true });
  await wait();
  expect(answers).toEqual(['second: success']);
});
