/*
 * Changes a shop's information, logo and maintenance mode, then, as another merchant, the password
 * and finally the account itself. Each change is confirmed by the message or state that the page
 * shows before the next step begins. The account is deleted last because nothing can follow it in
 * the same session.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, shows } from './screens';

const picture = Buffer.from('iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==', 'base64');
/**
 * The upload is built in memory, so the test needs no image on disk.
 */
const logo = { name: 'logo.png', mimeType: 'image/png', buffer: picture };

test('a merchant moves the shop to another state, gives it a logo and closes its website', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'STORE_SETUP');
  await button(page, 'Store Information').click();
  // Started before the click and awaited after it. Waiting only after the click could miss an
  // event that has already fired.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add logo').click();
  await (await chooser).setFiles(logo);
  await page.getByLabel('Company Name').fill('Adunni & Daughters');
  await page.getByRole('combobox', { name: 'Select state' }).click();
  await page.getByText('Oyo', { exact: true }).click();
  await button(page, 'Save').dblclick();
  await expect(page.getByText('Store information updated successfully')).toBeVisible();
  await shows(page, 'STORE_SETUP');
  await expect(page.getByRole('heading', { name: 'Adunni & Daughters' })).toBeVisible();
  await expect(page.locator('img[src*="logo"]')).toBeVisible();

  // The locator is evaluated anew at each use, so the same constant serves for the closed and the
  // reopened shop.
  const isClosed = page.getByRole('switch', { name: 'Maintenance mode' });
  await button(page, /^Maintenance mode/).dblclick();
  await button(page, 'Switch to Maintenance').dblclick();
  await expect(isClosed).toBeChecked();
  await isClosed.click();
  await expect(isClosed).not.toBeChecked();
});

test('an owner changes the password, then deletes the account', async ({ page, signIn }) => {
  await signIn('not-referring');
  await openRoute(page, 'CHANGE_PASSWORD');
  // Without exact, "Password" would also match the labels "New Password" and "Confirm Password",
  // and fill refuses a locator that finds several fields.
  await page.getByLabel('Password', { exact: true }).fill('password');
  await page.getByLabel('New Password', { exact: true }).fill('another password');
  await page.getByLabel('Confirm Password', { exact: true }).fill('another password');
  await button(page, 'Continue').click();
  await button(page, 'Change password').click();
  await expect(page.getByText('Your password has been changed successfully')).toBeVisible();

  await openRoute(page, 'PROFILE');
  await button(page, 'Delete').click();
  await page.getByRole('radio', { name: 'I’m migrating to another platform.' }).click();
  await button(page, 'Delete Account').click();
  // Restricted to the dialog because the button that opened it bears the same name.
  await page.getByRole('dialog').getByRole('button', { name: 'Delete Account' }).click();
  await expect(page.getByText('Your account has been deactivated')).toBeVisible();
});
