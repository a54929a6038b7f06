/*
 * Checks which screen the messaging tab shows as the granted scopes change, telling them apart by
 * the customers' search field.
 */
import { setMetaIntegration } from '@/features/integrations/public';
import { backEnd, dispatch, noConnection, open, screen, wait } from '@/testing';

test('the customers make way for the messages while the shop is fully connected', async () => {
  backEnd({ '*': noConnection });
  await open('MESSAGING');
  const everyScope = ['instagram_basic', 'instagram_manage_messages', 'pages_manage_metadata', 'public_profile'];
  // No scopes, or three of the four, leave the customers in place; the full list removes them.
  for (const [scopes, hasCustomers] of [
    [undefined, true],
    [everyScope, false],
    [everyScope.slice(1), true],
  ] as const) {
    dispatch(setMetaIntegration({ scopes: scopes && [...scopes] }));
    await wait();
    expect(screen.queryByPlaceholderText('Search customers...') !== null).toBe(hasCustomers);
  }
});
