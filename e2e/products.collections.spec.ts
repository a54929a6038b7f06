/*
 * Makes, renames and deletes a collection, and takes products out of one. The sandbox refuses a
 * title that is in use and, when told to, a deletion; both times the merchant must be able to go
 * on from the same place. The counts of items show what really left.
 */
import { expect, test } from './journey';
import { button, chooseBehind } from './merchant';
import { openRoute, shows } from './screens';

test('a collection is made, renamed, looked at and deleted', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'PRODUCTS');
  await page.getByRole('tab', { name: 'Collections' }).click();
  await button(page, 'Add Collection').click();
  await page.getByLabel('Collection Title').fill('Menswear');
  // The button that opens the form and the one that sends it share a name; the last is the form's.
  await button(page, 'Add Collection').last().click();
  await expect(page.getByText('The tag has already been taken.')).toBeVisible();
  await page.getByLabel('Collection Title').fill('Easter');
  await button(page, 'Add Collection').last().dblclick();
  await expect(page.getByText('Easter', { exact: true })).toBeVisible();

  await chooseBehind(page, 'Easter', 'Edit');
  await page.getByLabel('Collection Title').fill('Easter & Sallah');
  await button(page, 'Save').click();
  // The dialog has to be gone first, as it would lie over the card that is clicked next.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByText('Easter & Sallah').click();
  await shows(page, 'COLLECTION_DETAILS');
  await expect(page.getByText('0 Item')).toBeVisible();
  await sandbox.switch({ method: 'DELETE', path: 'tags/*', once: true, status: 422 });
  // The first round meets the refusal and closes its message; the second goes through and leads
  // back to the products.
  for (const isRefused of [true, false]) {
    await button(page, 'Delete').click();
    await button(page, 'Delete collection').click();
    if (isRefused) await button(page, 'OK').click();
  }
  await shows(page, 'PRODUCTS');
  await expect(page.getByText('Easter & Sallah')).toHaveCount(0);
});

test('products leave a collection, one by one or together', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'COLLECTION_DETAILS', { id: 6 });
  await expect(page.getByText('166 Items')).toBeVisible();
  await button(page, 'Remove Lilac Suede Loafers').click();
  await button(page, 'Remove Product').click();
  await expect(page.getByText('165 Items')).toBeVisible();
  await page.getByRole('searchbox').fill('clutch');
  // The two ticks are set under one search and must outlast the change to another that lists
  // different products.
  for (const place of [0, 1]) await page.getByRole('checkbox').nth(place).click();
  await page.getByRole('searchbox').fill('loafers');
  await button(page, 'Remove Selected Items').click();
  await expect(page.getByText('Selected Items: 2')).toBeVisible();
  await button(page, 'Remove Items').click();
  // 166 less the single one is 165, and less the two selected is 163.
  await expect(page.getByText('163 Items')).toBeVisible();
});
