/*
 * Checks the pure functions behind the connection with Meta: the address of its dialog, the test
 * of the permissions and the reading of the back end's answer. The last builds on the second, so
 * both tables draw on the same list of scopes.
 */
import type { MetaIntegration } from '../types';
import { checkIntegration } from './checkIntegration';
import { getFbeV2Url } from './getFbeV2Url';
import { hasAllRequiredMetaScopes } from './hasAllRequiredMetaScopes';

/**
 * More than is needed: the table below shows that a connection does without `pages_show_list` and
 * `pages_read_engagement`.
 */
const scopes = ['pages_show_list', 'instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'pages_read_engagement', 'public_profile'];
const page: MetaIntegration = { id: 5, page_id: '1001', page_access_token: 'PT', scopes };

test('the page on which a shop is connected learns which shop it is, and what is asked for', () => {
  const [, query] = getFbeV2Url({ id: 42 }).split('?');
  // Fixes the order of the parameters as well as their names.
  expect(query!.split('&').map((part) => part.split('=')[0])).toEqual(['client_id', 'display', 'redirect_uri', 'state', 'response_type', 'scope']);
  // The address to come back to is percent-encoded, while the commas between the scopes stay as
  // they are.
  expect(query).toMatch(/redirect_uri=http%3A%2F%2F.*%2Fcallback%2Ffbe&state=42&response_type=token&scope=pages_show_list,instagram_basic,.*,public_profile$/);
});

// The order of the permissions doesn't matter, and a missing list counts as not enough instead of
// throwing.
test.each<[string, string[] | undefined, boolean]>([
  ['all that were asked for', scopes, true],
  ['only those that it needs', ['public_profile', 'pages_manage_metadata', 'instagram_manage_messages', 'instagram_basic'], true],
  ['no messages', ['instagram_basic', 'pages_manage_metadata', 'public_profile'], false],
  ['nothing', undefined, false],
])('a connection with %s', (_, granted, isEnough) => {
  expect(hasAllRequiredMetaScopes(granted)).toBe(isEnough);
});

// The second row carries a complete page, which shows that the success flag is checked first. The
// last drops only `pages_show_list` and still connects.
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
  // An integration is handed on only with the success event, so its presence alone tells that the
  // shop is connected.
  expect([outcome.event, outcome.integration !== undefined]).toEqual([`zavlo_meta_ig_connect_${event}`, isConnected]);
});
