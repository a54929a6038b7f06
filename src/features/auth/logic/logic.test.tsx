/*
 * Runs the sign-in logic against the real store and checks what ends up in it, which event is
 * logged and what the user is told. The first table covers answers that carry a token, the second
 * those that don't, and the third the days left to recover a deleted account. The store and the
 * recorded outside calls are shared by the cases, so both are reset before each one.
 */
import { outside, said, signOut, store } from '@/testing';
import type { SignInAnswer } from '../types';
import { daysLeft } from './daysLeft';
import { onLoginSuccess } from './onLoginSuccess';

/**
 * Called without an argument it leaves `onBoard` undefined, which is how the case of a shop that
 * says nothing of its steps comes about.
 */
const shop = (onBoard?: object) => ({ id: 7, meta: { onBoard } });
const location = { id: 1, name: 'Main shop' };
const session = { access_token: 'TOKEN', expires_in: 60, logged_in_location: location, assigned_locations: [location] };
/**
 * Keeps the first argument of each recorded `logEvent` call, in order, so a second or a missing
 * event fails the comparison too.
 */
const events = () => outside.calls.filter(({ call }) => call === 'logEvent').map(({ args }) => args[0]);

// A token left from an earlier case would make the subscriber below take its snapshot at the first
// dispatch, before the rest is stored.
beforeEach(() => {
  signOut();
  outside.reset();
});

test.each<[string, SignInAnswer, isGoogle: boolean, event: string, expected: object]>([
  [
    'an owner',
    { ...session, store: shop({ basic_setup: true, completed: true }) },
    false,
    'zavlo_login',
    { storeSetupStatus: 1, onboardingStatus: 1, userOnGoogleSignin: false },
  ],
  [
    'an owner whose shop says nothing of its steps',
    { ...session, store: shop() },
    true,
    'zavlo_google_login',
    { storeSetupStatus: 1, onboardingStatus: 1, userOnGoogleSignin: true },
  ],
  [
    'a shop that is not set up',
    { ...session, store: shop({ basic_setup: false, completed: false }) },
    false,
    'zavlo_login',
    { storeSetupStatus: 0, onboardingStatus: 0 },
  ],
  ['a website that is not launched', { ...session, store: shop({ completed: false }) }, false, 'zavlo_login', { storeSetupStatus: 1, onboardingStatus: 0 }],
  ['staff', { ...session, permissions: { orders: { view: true } } }, false, 'zavlo_staff_account_login_success', { storeSetupStatus: 1 }],
  ['staff with Google', { ...session, permissions: { orders: { view: true } } }, true, 'zavlo_staff_google_login_success', { userOnGoogleSignin: true }],
])('signing in: %s', (_, answer, isGoogle, event, expected) => {
  // The root swaps the screens as soon as there is a token: everything else has to be there by then.
  const atSwap: object[] = [];
  // Only the first state with a token is kept. Whatever would be dispatched after the token is
  // missing from it, and the case fails.
  const stop = store.subscribe(() => {
    if (store.getState().auth.idToken && atSwap.length === 0) atSwap.push(store.getState());
  });
  onLoginSuccess(answer, isGoogle);
  stop();
  expect(events()).toEqual([event]);
  expect(atSwap).toMatchObject([
    {
      auth: { idToken: 'TOKEN', permissions: answer.permissions ?? null },
      global: { ...expected, currentLocation: location, assigned_locations: [location] },
      settings: { store: answer.store ?? { online: 1 } },
    },
  ]);
  // With `expires_in` at 60 the end lies about 60 seconds ahead; zero digits of precision allow
  // for less than half a second of running time.
  const lasts = (store.getState().auth.expiresIn as Date).getTime() - Date.now();
  expect(lasts / 1000).toBeCloseTo(60, 0);
});

test.each<[string, SignInAnswer, string]>([
  [
    'a Google account that nobody has registered with',
    { 'register-link': '/auth/v2/register-user?a=1', email: 'ada@example.com' },
    'An error occurred / This credential does not match our record',
  ],
  ['an answer that says nothing', {}, 'Error occurred / An unknown error occurred'],
])('%s signs nobody in, and the user is told', (_, answer, text) => {
  // Compared by identity below: not even an equal copy of the state may have taken its place.
  const before = store.getState();
  onLoginSuccess(answer, true);
  expect(store.getState()).toBe(before);
  expect(said()).toEqual([text]);
});

test.each([
  [3, 5, 11],
  [0, 20, 14],
  [14, 1, 0],
  [16, 2, -2],
])('deleted %i days and %i hours ago: %i days left', (days, hours, left) => {
  // For 3 days and 5 hours this goes back 77 hours. Only the 3 whole days count, so 14 - 3 leaves
  // 11; 16 days and 2 hours give -2.
  const at = new Date(Date.now() - (days * 24 + hours) * 3_600_000);
  expect(daysLeft(at.toISOString())).toBe(left);
  // As the back end writes it, in the phone's own time here.
  const local = new Date(at.getTime() - at.getTimezoneOffset() * 60_000).toISOString().slice(0, 19).replace('T', ' ');
  expect(daysLeft(local)).toBe(left);
});
