import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/components/overlays/Overlay';
import { navigationRef } from '@/navigation/core/navigate';
import { outside } from '@/platform/outside/standIn';
import { banners } from '@/services/feedback';
import { backEnd, later } from '@/state/backEnd.fixture';
import { logout } from '@/state/global/actions';
import { store } from '@/state/store';
import { setTempRegistrationData } from '../state/actions';
import type { PendingRegistration } from '../types';
import RegisterV2 from '.';

const Stack = createNativeStackNavigator();
const Blank = () => null;

const ada: PendingRegistration = {
  first_name: 'Ada', surname: 'Obi', email: 'ada@example.com', phone: '08031234567', hear_about_zavlo: 'others', referral_code: '', others: 'A friend',
  referral: 'A friend', checkMarketingComms: true, register_link: '/auth/v2/register-user?email=a&signature=b',
};
const registerPath = 'auth/v2/register-user?email=a&signature=b';

function openAt(step: string, pending: PendingRegistration | null = ada) {
  store.dispatch(setTempRegistrationData(pending));
  render(
    <Provider store={store}>
      <OverlayHost>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="ONBOARDING" component={Blank} />
            <Stack.Screen name="REGISTER" component={RegisterV2} />
            <Stack.Screen name="LOGIN" component={Blank} />
          </Stack.Navigator>
        </NavigationContainer>
      </OverlayHost>
    </Provider>,
  );
  act(() => navigationRef.navigate('REGISTER', { step }));
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const goBack = () => navigationRef.goBack();
const wait = (time = 50) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  store.dispatch(logout());
  outside.reset();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('two presses of the back button count from where each one finds the merchant', () => {
  openAt('4');
  act(() => { goBack(); goBack(); });
  expect(screen.getByRole('button', { name: 'Continue with Email' })).toBeTruthy();
  act(goBack);
  expect(navigationRef.getCurrentRoute()?.name).toBe('ONBOARDING');
});

test.each(['2', '3', '4'])('step %s stands without anything entered before', (step) => {
  openAt(step, null);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeTruthy();
});

test('a refused registration keeps the passwords in their fields, and nowhere else; the next try signs the new owner in', async () => {
  openAt('4');
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ message: 'Try again later' }, { status: 422 }));
  type('Password*', 'Secret-12');
  type('Confirm Password*', 'Secret-12');
  press('Continue');
  await wait();
  expect(screen.getByLabelText('Password*')).toBeEnabled();
  expect(screen.getByLabelText('Password*')).toHaveProp('value', 'Secret-12');
  expect(screen.getByLabelText('Confirm Password*')).toHaveProp('value', 'Secret-12');

  backEnd({ [registerPath]: [{ access_token: 'TOKEN', expires_in: 60 }] });
  await wait(300);
  press('Continue');
  await wait();
  const [, init] = jest.mocked(fetch).mock.lastCall!;
  expect(JSON.parse(init?.body as string)).toMatchObject({ password: 'Secret-12', confirm_password: 'Secret-12', phone: '+2348031234567' });
  expect(JSON.stringify([store.getState(), outside.calls])).not.toContain('Secret-12');
  expect(outside.calls).toContainEqual({ service: 'customerIo', call: 'identify', args: ['ada@example.com', {
    first_name: 'Ada', last_name: 'Obi', phone: '08031234567', referral: 'A friend',
    cio_subscription_preferences: '{"topics":{"topic_3":true}}', zavlo_app_version: expect.stringMatching(/^v\d/) as string,
  }] });

  act(goBack);
  const seen: unknown[] = [];
  const stop = store.subscribe(() => {
    const { auth, global } = store.getState();
    seen.push([auth.idToken, global.storeSetupStatus, global.onboardingStatus, auth.tempRegistrationData === null]);
  });
  press('Continue');
  stop();
  // With the token comes the next screen: it must find the store's set-up still to be done.
  expect(seen).toEqual([[null, 1, 0, false], [null, 0, 0, false], ['TOKEN', 0, 0, false], ['TOKEN', 0, 0, true]]);
});

test('an account without a session leads to the sign-in', async () => {
  openAt('4');
  backEnd({ [registerPath]: [''] });
  type('Password*', 'Secret-12');
  type('Confirm Password*', 'Secret-12');
  press('Continue');
  await wait();
  press('Continue');
  expect(navigationRef.getCurrentRoute()?.name).toBe('LOGIN');
});

test('the address and the number are each checked once the typing pauses, whatever is typed into the other', async () => {
  openAt('2');
  const taken = later();
  const requests = backEnd({
    'auth/check-email': [taken.answer, { status: false }],
    'auth/register-user/prevalidate': [{ ok: true }],
  });
  type('Email Address*', 'taken@example.co');
  type('Email Address*', 'taken@example.com');
  type('Phone Number*', '08031234568');
  // No address any more, but the check of the last good one goes on.
  type('Email Address*', 'taken@');
  await wait(299);
  expect(requests).toEqual([]);
  await wait(1);
  expect(screen.getByRole('button', { name: 'Validating Info...' })).toBeDisabled();
  expect(jest.mocked(fetch).mock.calls.map(([, init]) => init?.body)).toEqual(['{"email":"taken@example.com"}', '{"phone":"+2348031234568"}']);
  taken.give({ status: true });
  await wait();
  expect(screen.getByText('Email address has been taken')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  type('Email Address*', 'free@example.com');
  await wait(350);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  expect(screen.queryByText('Email address has been taken')).toBeNull();
});

test('an address that could not be checked stays, and after the step was left nothing is said of it', async () => {
  openAt('2');
  const late = later();
  backEnd({ 'auth/check-email': [Response.json({ message: 'Too many attempts' }, { status: 429 }), late.answer] });
  type('Email Address*', 'ada@example.com');
  await wait(350);
  expect(banners.items().map(({ message }) => message)).toEqual(['Too many attempts']);
  expect(screen.getByLabelText('Email Address*')).toHaveProp('value', 'ada@example.com');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
  type('Email Address*', 'obi@example.com');
  await wait(350);
  act(goBack);
  late.give(Response.json({ message: 'Too late' }, { status: 429 }));
  await wait();
  expect(banners.items()).toHaveLength(1);
});

test('a number that the back end refuses holds the merchant until it is changed', async () => {
  openAt('2');
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ message: 'The phone has already been taken.' }, { status: 422 }));
  type('Phone Number*', '08031234568');
  await wait(350);
  expect(screen.getByText('The phone has already been taken.')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  type('Phone Number*', '0803123456');
  await wait();
  expect(screen.getByText('Please enter a valid phone number')).toBeTruthy();
});

test('a code that is on its way moves nobody who has gone back meanwhile', async () => {
  openAt('2');
  const sent = later();
  backEnd({ 'auth/send-otp': [sent.answer] });
  press('Continue');
  await wait();
  expect(fetch).toHaveBeenCalled();
  act(goBack);
  sent.give({ 'submit-otp': '/auth/verify-otp?q=1' });
  await wait();
  expect(screen.getByRole('button', { name: 'Continue with Email' })).toBeTruthy();
});
