/*
 * Tests how the app starts: by signing in through the form, by entering a shop directly, and by
 * reloading with state kept from before. The last two compare what is on the page before and after
 * a reload.
 */
import { PASSWORD } from '../sandbox/shops';
import { expect, test } from './journey';
import { openRoute } from './screens';

test('a merchant signs in, at the second try', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sign In' }).click();
  await page.getByRole('textbox', { name: 'Email Address' }).fill('busy@example.com');
  for (const password of ['not the one', PASSWORD]) {
    await page.getByRole('textbox', { name: 'Password' }).fill(password);
    await page.getByRole('button', { name: 'Sign in', exact: true }).click();
    // Waiting for the refusal keeps the second password from being typed while the first is still
    // being checked.
    if (password !== PASSWORD) await expect(page.getByText('These credentials do not match our records.')).toBeVisible();
  }
  await expect(page.getByRole('button', { name: 'Orders', exact: true })).toBeVisible();
});

test('a shop is entered in one line, and is still there after a restart', async ({ page, signIn }) => {
  await signIn('busy');
  await expect(page.getByRole('button', { name: 'Orders', exact: true })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Orders', exact: true })).toBeVisible();
});

test('a list is still there after a restart, before the shop answers', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'EXPENSES');
  await expect(page.getByText('Salaries').first()).toBeVisible();
  // Held after the list has loaded once and before the reload. "Salaries" can then come only from
  // what the app kept, since the shop does not answer.
  await sandbox.switch({ path: 'expenses', hold: true });
  await page.reload();
  await openRoute(page, 'EXPENSES');
  await expect(page.getByText('Salaries').first()).toBeVisible();
});
