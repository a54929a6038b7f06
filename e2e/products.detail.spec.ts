/*
 * Changes the stock of a product and of its variations, then deletes variations and finally the
 * product. Refused requests are mixed in: after each one the stock or the number of variations
 * must be as before, and the same step must work when repeated. The later figures build on the
 * earlier ones, so the order of the steps matters.
 */
import { expect, test } from './journey';
import { button, doubleTap } from './merchant';
import { openRoute, shows } from './screens';

test('goods are taken from the shelf and put back, and the ledger tells of it', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'PRODUCT_DETAILS', { id: 837 });
  // The label and its figure share a parent, so the step up to it gives an element that contains
  // both.
  const stock = () => page.getByText('Quantity', { exact: true }).locator('..');
  await expect(stock()).toContainText('20');
  await button(page, 'Remove stock').click();
  await page.getByLabel('How many? (Current Stock: 20)').pressSequentially('3');
  // The message of success has a "Done" of its own. The second tap must not press it, or the
  // message would be gone before it is read.
  await doubleTap(page, button(page, 'Done').last());
  await expect(page.getByText("You've successfully removed 3 items from the")).toBeVisible();
  await button(page, 'Done').last().click();
  // 20 - 3 = 17, and the 5 added below make 22.
  await expect(stock()).toContainText('17');

  await sandbox.switch({ method: 'PATCH', path: 'products/*', once: true, status: 500 });
  await button(page, 'Add stock').click();
  await page.getByLabel('How many? (Current Stock: 17)').fill('5');
  await button(page, 'Done').last().click();
  await page.getByRole('alertdialog', { name: 'Please check first' }).getByRole('button', { name: 'OK' }).click();
  // The stock shows that nothing was added, and what was typed is still there.
  await expect(page.getByLabel('How many? (Current Stock: 17)')).toHaveValue('5');
  await button(page, 'Done').last().click();
  // The first "Done" sends the change again, and this one closes the message that follows.
  await button(page, 'Done').last().click();
  await expect(stock()).toContainText('22');

  await button(page, 'View Product History').click();
  await button(page, 'Time frame: This week').click();
  await page.getByRole('menuitem', { name: 'Today' }).click();
  await expect(page.getByText('Adunni Balogun removed 3 items')).toBeVisible();
  // The text may match one entry only, so a failed attempt that had been booked as well would show
  // up as a second one.
  await expect(page.getByText('Adunni Balogun added 5 items')).toBeVisible();
});

test('the variations of a product are stocked together and deleted one by one; then the product goes', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await button(page, 'Products').click();
  await page.getByRole('searchbox', { name: 'Search products...' }).fill('Wine Linen Shirt');
  await page.getByText('Wine Linen Shirt', { exact: true }).click();
  await button(page, 'Add stock').click();
  // Part of a label is enough for getByLabel, so whatever follows the 106 doesn't matter.
  await page.getByLabel('Enter Quantity (Total Qty: 106').fill('2');
  await button(page, 'Apply and continue').click();
  // The 2 go to each of the 4 variations, which makes 8.
  await expect(page.getByText("You've successfully added 8 items to the")).toBeVisible();
  await button(page, 'Done').last().click();

  await button(page, 'View all variations').click();
  await sandbox.switch({ method: 'PUT', path: 'products/*', once: true, status: 422 });
  await button(page, 'Options for M').click();
  // The first deletion is refused and the options stay open, so the second round starts at "Delete
  // Variation" again. Only one of the two rounds takes effect: 4 variations become 3.
  for (const isRefused of [true, false]) {
    await button(page, 'Delete Variation').click();
    await button(page, 'Yes, Delete').click();
    if (isRefused) await expect(page.getByText('The variation could not be deleted')).toBeVisible();
  }
  await expect(page.getByText('Total variations: 3')).toBeVisible();
  // This time the variation is opened and deleted from its own screen, which must lead back to the
  // list with 2 left.
  await button(page, /^S 19 in stock/).click();
  await button(page, 'Delete').click();
  await button(page, 'Delete').last().click();
  await shows(page, 'VIEW_PRODUCT_VARIATION');
  await expect(page.getByText('Total variations: 2')).toBeVisible();
  await button(page, 'Back').click();

  await page.getByRole('switch', { name: 'Unpublish' }).click();
  await expect(button(page, 'Publish')).toBeVisible();
  await button(page, 'Delete').click();
  await button(page, 'Yes, Delete').click();
  await shows(page, 'PRODUCTS');
  // The search typed at the start is still in place, and with its product deleted it finds
  // nothing.
  await expect(page.getByText('No products matching your search terms')).toBeVisible();
});
