/*
 * Drives the screens of the Meta connection by their buttons and checks where the merchant ends
 * up, what the store holds and what the statistics heard. The browser session is replaced by a spy
 * and the back end by prepared answers, so a test chooses the outcome through these two. connect
 * opens the last page before the browser, ticks everything and presses the button; told reduces
 * the events to their names after checking that the three services agree.
 */
import * as authSession from '@/platform/authSession';
import { updateStoreInfo } from '@/state/settings/actions';
import {
  asked,
  backEnd,
  dispatch,
  events,
  later,
  noConnection,
  open,
  press,
  pressBackButton,
  pressTwice,
  screen,
  stack,
  status,
  store,
  used,
  wait,
  where,
} from '@/testing';
import { META_INTEGRATION_SCOPES } from '../constants';
import type { MetaIntegration } from '../types';
import { guides } from './guides';

const page: MetaIntegration = { id: 5, page_id: '1001', page_access_token: 'PT', scopes: META_INTEGRATION_SCOPES };

let openSession: jest.SpyInstance;
beforeEach(() => {
  // useMetaConnection doesn't read the session's result, so undefined is enough: what the back end
  // answers decides.
  openSession = jest.spyOn(authSession, 'openAuthSession').mockResolvedValue(undefined);
  dispatch(updateStoreInfo({ id: 42 }));
});

const tickAll = async () => {
  // Awaited one after the other, since each tap builds on the set that the tap before it left. The
  // pattern matches any label, so the position alone picks the box.
  for (const at of [0, 1, 2, 3, 4]) await press(/./, { role: 'checkbox', at });
};
/** What each of the three services was told, which is the same. */
const told = () => {
  const [heard, ...others] = ['mixpanel', 'customerIo', 'uxCam'].map((name) =>
    events()
      .filter(([service]) => service === name)
      .map(([, event]) => event),
  );
  expect(others).toEqual([heard, heard]);
  return heard;
};

async function connect(params?: object) {
  await open('META_ONBOARDING_STEP2', params);
  await tickAll();
  // Pressed twice to prove that an impatient merchant opens one session only; the first test below
  // looks at the calls.
  await pressTwice('Connect to Meta');
}

// A link brings the flag as text. The string 'false' is truthy, yet only true and 'true' count, so
// it leads to META_CONNECTED.
test.each<[string, object | undefined, string]>([
  ['', undefined, 'META_CONNECTED'],
  [' on the first steps', { isFirstSignIn: true }, 'META_ONBOARDING_SUCCESS'],
  [' by a link', { isFirstSignIn: 'false' }, 'META_CONNECTED'],
  [' by a link of the first steps', { isFirstSignIn: 'true' }, 'META_ONBOARDING_SUCCESS'],
])('a shop is connected%s when the back end says so, also where the browser was closed', async (_, params, route) => {
  backEnd({ 'GET integrations/fbe': { success: true, integration: page } });
  await connect(params);
  // Exactly one call with one argument; the shop's id, 42 from beforeEach, travels in it as state.
  expect(openSession.mock.calls).toEqual([[expect.stringContaining('state=42')]]);
  expect([where()[0], store.getState().integrations.meta]).toEqual([route, page]);
  expect(told()).toEqual(['zavlo_meta_ig_connection_2', 'zavlo_meta_ig_connect_success']);
});

test('a failure can be tried again, with what was ticked', async () => {
  backEnd({ 'GET integrations/fbe': status(403) });
  await connect({ isFirstSignIn: true });
  expect(where()).toEqual(['META_ERROR', { isFirstSignIn: true }]);
  expect(events()).toContainEqual(['uxCam', 'zavlo_meta_ig_connect_error', { error: expect.stringContaining('403') as string }]);
  await open('META_ERROR');
  await press('Try Again');
  expect(where()).toEqual(['META_ONBOARDING_STEP1', { isFirstSignIn: true }]);
  await open('META_ONBOARDING_STEP1');
  await press('Continue');
  // Continue must return to the page that is already in the stack: a second copy would start
  // without ticks, and its button would be disabled.
  expect(stack().filter((route) => route === 'META_ONBOARDING_STEP2')).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'Connect to Meta' })).toBeEnabled();
});

test('a browser that does not open ends the attempt; whoever leaves during the check is not called back', async () => {
  // Only the first attempt is rejected; the second gets the answer set in beforeEach and goes on
  // to the back end.
  openSession.mockRejectedValueOnce(new Error('none'));
  const answer = later();
  backEnd({ 'GET integrations/fbe': answer });
  await connect();
  expect([told(), asked()]).toEqual([['zavlo_meta_ig_connection_2'], []]);
  await press('Connect to Meta');
  await press('Back');
  // The answer comes after the page was left: the integration is stored all the same, but no
  // result page opens.
  answer.give({ success: true, integration: page });
  await wait();
  expect([where(), store.getState().integrations.meta]).toEqual([['HOME_TAB'], page]);
});

test('it takes every tick, and a shop that is known', async () => {
  await open('META_ONBOARDING_STEP2');
  const button = () => screen.getByRole('button', { name: 'Connect to Meta' });
  expect(button()).toBeDisabled();
  await tickAll();
  expect(button()).toBeEnabled();
  // One tick less makes 4 of 5, which disables the button; the next tap makes it 5 again.
  await press(/./, { role: 'checkbox' });
  expect(button()).toBeDisabled();
  await press(/./, { role: 'checkbox' });
  expect(button()).toBeEnabled();
  dispatch(updateStoreInfo({ id: undefined }));
  expect(button()).toBeDisabled();
});

test.each([
  ['META_ONBOARDING', 'Dismiss', ['zavlo_meta_ig_connection_2_dismiss']],
  ['META_ONBOARDING_STEP1', 'Close', []],
] as const)('whoever gives up on %s goes back to where it began', async (route, control, counted) => {
  backEnd({ '*': noConnection });
  await open(route);
  await press(control);
  expect([where(), told()]).toEqual([['INTEGRATIONS'], counted]);
  // On the first steps the same control leads to the main tabs, which show HOME_TAB.
  await open(route, { isFirstSignIn: true });
  await press(control);
  expect(where()).toEqual(['HOME_TAB']);
});

test('the first steps are remembered from page to page', async () => {
  await open('META_ONBOARDING_STEP1', { isFirstSignIn: true });
  await press('Continue');
  expect(where()).toEqual(['META_ONBOARDING_STEP2', { isFirstSignIn: true }]);
});

test('what a connection needs unfolds, with pages that help', async () => {
  await open('META_ONBOARDING');
  expect(screen.queryByText('A Facebook account')).toBeNull();
  await press(/^Meta Connection Requirements/);
  expect(screen.getByText('A Facebook account')).toBeTruthy();
  // Links belong to the third, fourth and fifth requirement, so position 1 is that of the fourth,
  // linkedPage.
  await press(/click here/, { at: 1 });
  expect(used()).toEqual([['open', guides.linkedPage]]);
});

test('from the last of the first steps the way leads only on', async () => {
  backEnd({ '*': noConnection });
  await open('META_ONBOARDING_SUCCESS');
  await pressBackButton();
  expect(where()).toEqual(['META_ONBOARDING_SUCCESS']);
  await press('Start Closing Sales on Instagram');
  expect(where()).toEqual(['MESSAGING']);
});
