/*
 * Follows a merchant from a customer's details to one of their orders, and through the list when a
 * customer has vanished meanwhile. Both journeys use the busy shop and fixed records of the
 * sandbox.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, shows } from './screens';

test('a merchant looks up what a customer bought and how to reach them', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMER_DETAILS', { id: 1937 });
  await expect(page.getByRole('heading', { name: 'Folake Danjuma' })).toBeVisible();
  await page.getByRole('tab', { name: 'Customer Information' }).click();
  await button(page, 'Invalid email address').click();
  await expect(page.getByText('This customer has an invalid email address')).toBeVisible();
  // A tap outside counts once the notice has been there for a moment.
  await expect(async () => {
    // The tap is repeated until the notice is gone; the short wait of 300 ms lets the next try
    // follow soon.
    await page.mouse.click(195, 20);
    await expect(page.getByRole('dialog')).toHaveCount(0, { timeout: 300 });
  }).toPass();
  await page.getByRole('tab', { name: 'Recent Purchases' }).click();
  // The pattern fixes the order number and the total, but leaves the single-digit quantity and the
  // text between them open.
  await page.getByRole('button', { name: /^Charcoal Waist Beads \(\d\) & others #2842 .*₦70,700\.00$/ }).click();
  await shows(page, 'ORDER_DETAILS');
});

test('a customer whom somebody else deleted leaves the list once that shows', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMERS');
  // The name may be on more than one button, such as the one for calling, so the first is taken.
  const row = button(page, 'Sade Akpan').first();
  await expect(row).toBeVisible();
  // Sent past the app with the session's own token, so the list on the screen doesn't learn of it
  // and still shows the row.
  await page.evaluate(() =>
    fetch('/api/customers/1999', { method: 'DELETE', headers: { Authorization: `Bearer ${localStorage.getItem('secret.auth.idToken')}` } }),
  );
  // Opening the stale row is what reveals the loss: the app has to return to the list and drop the
  // customer there.
  await row.click();
  await expect(page.getByRole('heading', { name: 'Customers' })).toBeVisible();
  await expect(button(page, 'Call Sade Akpan')).toHaveCount(0);
});
