/*
 * Drives the product list in a browser as a merchant and as staff: searching, unpublishing,
 * filtering, changing several products together and deleting. The small locator helpers at the top
 * are lazy, so the same call finds whatever the page holds at that moment. Each test signs in
 * first and then reaches the list through the menu or through openRoute. Steps build on each other
 * within a test, since a later tab or selection is checked against what an earlier step changed.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute } from './screens';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const search = (page: Page) => page.getByRole('searchbox', { name: 'Search products...' });
const question = (page: Page) => page.getByRole('alertdialog');
/**
 * Matches a button that contains an element whose whole text is the name, so a longer name that
 * merely includes it does not count. The result is the entire row, which lets a test look for
 * other texts inside it, such as "Unpublished".
 */
const row = (page: Page, name: string) => page.getByRole('button').filter({ has: page.getByText(name, { exact: true }) });

test('a product is found among a thousand, taken off the website and deleted', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Products').click();
  // Keys are sent one by one, 30 ms apart, so the list has to cope with a term that is still
  // growing.
  await search(page).pressSequentially('teal silk', { delay: 30 });
  await expect(row(page, 'Teal Silk Scarf').first()).toBeVisible();
  await button(page, 'Options for Teal Silk Scarf').dblclick();
  await button(page, 'Upublish product').dblclick();
  await expect(row(page, 'Teal Silk Scarf').getByText('Unpublished')).toBeVisible();
  await tab(page, 'Published').click();
  // The search still holds "teal silk" after the change of tab, so an empty Published tab proves
  // that the product has left it.
  await expect(page.getByText('No products matching your search terms')).toBeVisible();
  await tab(page, 'Unpublished').click();
  await button(page, 'Options for Teal Silk Scarf').click();
  await button(page, 'Delete Product').click();
  // Looked up inside the question, because a name given as a string matches parts too and "Delete"
  // would also fit "Delete Product".
  await question(page).getByRole('button', { name: 'Delete' }).click();
  await expect(row(page, 'Teal Silk Scarf')).toHaveCount(0);
});

test('filters stay for the next start, and a long press clears them', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'PRODUCTS');
  await button(page, 'Filter').click();
  await page.getByRole('combobox', { name: 'Collection' }).click();
  await page.getByRole('radio', { name: 'Menswear' }).click();
  await page.getByRole('combobox', { name: 'Stock' }).click();
  await page.getByRole('radio', { name: 'Out of stock' }).click();
  await button(page, 'Apply').last().click();
  await expect(page.getByText('Filters applied')).toBeVisible();
  await expect(page.getByText('Out of stock').first()).toBeVisible();
  // The pattern wants a digit before "in stock", so a row reading "Out of stock" is no match and
  // none may be left with a count.
  await expect(page.getByText(/\d in stock/)).toHaveCount(0);
  await page.reload();
  await openRoute(page, 'PRODUCTS');
  // The mouse button stays down for 700 ms, which makes this a long press rather than a tap. The
  // "2" counts the collection and the stock filter, both of which must have outlived the reload.
  await button(page, 'Filter, 2 active').click({ delay: 700 });
  await expect(page.getByText(/\d in stock/).first()).toBeVisible();
});

test('many products are changed at once; one that somebody else has deleted keeps none of the others', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'PRODUCTS');
  // The second half of a double tap presses nothing that the first one has brought up.
  await button(page, 'Select').dblclick();
  await page.getByRole('checkbox', { name: 'Select all' }).click();
  await button(page, 'Deselect items').dblclick();
  await button(page, 'Select').click();
  const names = ['Sky Baby Romper', 'Lilac Suede Loafers', 'Wine Table Runner'];
  for (const name of names) await page.getByRole('checkbox', { name }).click();
  await button(page, 'Menu').click();
  await button(page, 'Unpublish products').click();
  await expect(button(page, 'Select')).toBeVisible();
  await tab(page, 'Unpublished').click();
  for (const name of names) await expect(row(page, name).first()).toBeVisible();

  await button(page, 'Select').click();
  for (const name of names) await page.getByRole('checkbox', { name }).click();
  // Set after the three are ticked and before the deletion is confirmed. With once, a single
  // DELETE is answered with 404, and the test still expects the success message and no dialog left
  // open.
  await sandbox.switch({ method: 'DELETE', path: 'products/*', once: true, status: 404, body: { message: 'Not found.' } });
  await button(page, 'Menu').click();
  await button(page, 'Delete Products').click();
  await question(page).getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('Products deleted successfully')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('staff who may only look find products, and can do nothing to them', async ({ page, signIn }) => {
  await signIn('staff');
  await openRoute(page, 'PRODUCTS');
  await page
    .getByRole('button', { name: /^Options for/ })
    .first()
    .click();
  // Shows that the options are open. Without this wait the count of zero below would hold on a
  // menu that has not appeared yet.
  await expect(button(page, 'Share product link')).toBeVisible();
  await expect(page.getByRole('button', { name: /^(Edit|Delete|Publish|Upublish|Add) / })).toHaveCount(0);
});
