import * as authSession from '@/platform/authSession';
import { updateStoreInfo } from '@/state/settings/actions';
import { backEnd, dispatch, events, later, noConnection, open, press, pressBackButton, pressTwice, screen, stack, status, store, wait, where } from '@/testing';
import { checkIntegration } from '../logic/checkIntegration';
import type { MetaIntegration } from '../types';

const scopes = ['pages_show_list', 'instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'pages_read_engagement', 'public_profile'];
const page: MetaIntegration = { id: 5, page_id: '1001', page_access_token: 'PT', scopes };

test.each<[string, unknown, string, boolean]>([
  ['no answer', undefined, 'failure', false],
  ['no success', { success: false, integration: page }, 'failure', false],
  ['no page', { success: true, integration: null }, 'fail_noscopes', false],
  ['no permission', { success: true, integration: { ...page, scopes: [] } }, 'fail_noscopes', false],
  [
    'a permission that is missing',
    { success: true, integration: { ...page, scopes: scopes.filter((scope) => !scope.includes('messages')) } },
    'fail_notallscopes',
    false,
  ],
  ['all that is needed', { success: true, integration: { ...page, scopes: scopes.slice(1) } }, 'success', true],
])('the back end tells of %s', (_, answer, event, isConnected) => {
  const outcome = checkIntegration(answer);
  expect([outcome.event, outcome.integration !== undefined]).toEqual([`zavlo_meta_ig_connect_${event}`, isConnected]);
});

let openSession: jest.SpyInstance;
beforeEach(() => {
  openSession = jest.spyOn(authSession, 'openAuthSession').mockResolvedValue(undefined);
  dispatch(updateStoreInfo({ id: 42 }));
});

const tickAll = async () => {
  for (const at of [0, 1, 2, 3, 4]) await press(/./, { role: 'checkbox', at });
};
const told = () =>
  events()
    .filter(([service]) => service === 'mixpanel')
    .map(([, event]) => event);

async function connect(params?: object) {
  await open('META_ONBOARDING_STEP2', params);
  await tickAll();
  await pressTwice('Connect to Meta');
}

test.each<[string, object | undefined, string]>([
  ['', undefined, 'META_CONNECTED'],
  [' on the first steps', { isFirstSignIn: true }, 'META_ONBOARDING_SUCCESS'],
  [' by a link', { isFirstSignIn: 'false' }, 'META_CONNECTED'],
])('a shop is connected%s when the back end says so, also where the browser was closed', async (_, params, route) => {
  backEnd({ 'GET integrations/fbe': { success: true, integration: page } });
  await connect(params);
  expect(openSession.mock.calls).toEqual([[expect.stringContaining('state=42')]]);
  expect([where()[0], store.getState().integrations.meta]).toEqual([route, page]);
  expect(told()).toEqual(['zavlo_meta_ig_connection_2', 'zavlo_meta_ig_connect_success']);
});

test('a failure can be tried again, with what was ticked', async () => {
  backEnd({ 'GET integrations/fbe': status(403) });
  await connect({ isFirstSignIn: true });
  expect([where(), told().at(-1)]).toEqual([['META_ERROR', { isFirstSignIn: true }], 'zavlo_meta_ig_connect_error']);
  await open('META_ERROR');
  await press('Try Again');
  expect(where()).toEqual(['META_ONBOARDING_STEP1', { isFirstSignIn: true }]);
  await open('META_ONBOARDING_STEP1');
  await press('Continue');
  expect(stack().filter((route) => route === 'META_ONBOARDING_STEP2')).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'Connect to Meta' })).toBeEnabled();
});

test('a browser that does not open ends the attempt; who leaves during the check is not called back', async () => {
  openSession.mockRejectedValueOnce(new Error('none'));
  const answer = later();
  backEnd({ 'GET integrations/fbe': answer });
  await connect();
  expect(told()).toEqual(['zavlo_meta_ig_connection_2']);
  await press('Connect to Meta');
  await press('Back');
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
  dispatch(updateStoreInfo({ id: undefined }));
  expect(button()).toBeDisabled();
});

test('from the last of the first steps the way leads only on', async () => {
  backEnd({ '*': noConnection });
  await open('META_ONBOARDING_SUCCESS');
  await pressBackButton();
  expect(where()).toEqual(['META_ONBOARDING_SUCCESS']);
  await press('Start Closing Sales on Instagram');
  expect(where()).toEqual(['MESSAGING']);
});
