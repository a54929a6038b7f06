/*
 * Covers a shop's own shipping types and the request for a courier. A new shop sees samples that
 * it can delete or turn into a type of its own, and the first test follows them until they come
 * back.
 */
import { expect, test } from './journey';
import { button, chooseBehind } from './merchant';
import { openRoute, shows } from './screens';

test('a new shop turns a sample into its first shipping type, and is shown the samples again without it', async ({ page, signIn }) => {
  await signIn('launching');
  await openRoute(page, 'SHIPPING');
  await chooseBehind(page, 'FREE SHIPPING', 'Delete');
  await expect(page.getByText('FREE SHIPPING', { exact: true })).toHaveCount(0);
  await button(page, /^FLAT RATE/).click();
  // Typed with a thousands separator, the price must still be read as 1500 and be listed as
  // ₦1,500.00.
  await page.getByLabel('Price').fill('1,500');
  await button(page, 'Save').dblclick();
  await expect(page.getByText('Shipping method added')).toBeVisible();
  await shows(page, 'SHIPPING');
  await expect(page.getByText('₦1,500.00')).toBeVisible();
  // Once the shop has a type of its own, the remaining samples are gone.
  await expect(page.getByText('Customer Pick-up')).toHaveCount(0);

  await chooseBehind(page, 'FLAT RATE', 'Delete');
  await page.getByRole('alertdialog', { name: 'Confirm Action' }).getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Customer Pick-up')).toBeVisible();
  // The samples return with the last own type deleted, except the one the merchant had thrown
  // away.
  await expect(page.getByText('FREE SHIPPING', { exact: true })).toHaveCount(0);
});

test('a courier is found and sent for a parcel', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'DELIVERY_COMPANIES');
  await page.getByRole('searchbox').fill('nation');
  // The company's name does not contain "nation", so the search must look at more than names.
  await button(page, /^Naija Parcels/).click();
  await page.getByLabel('Pickup Address').fill('12 Balogun Street');
  await button(page, 'Send Pickup Request').dblclick();
  await expect(page.getByText('Pickup request successful')).toBeVisible();
  await shows(page, 'DELIVERY_COMPANIES');
});
