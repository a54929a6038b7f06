/*
 * Edits a tax's percentage, then checks that the first press on another row just closes the open
 * one and the second press leads to that tax.
 */
import { expect, test } from './journey';
import { button, chooseBehind } from './merchant';
import { openRoute, shows } from './screens';

test('one row is open at a time, and a press elsewhere only closes it', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'TAX_TYPES');
  await chooseBehind(page, 'VAT', 'Edit');
  // Typed with a decimal comma, shown with a point.
  await page.getByLabel('Tax Percentage').fill('12,5');
  await button(page, 'Save').first().click();
  await expect(page.getByText('12.5%')).toBeVisible();
  // "Edit" leaves its row open.
  await button(page, /^Consumption tax/).click();
  await shows(page, 'TAX_TYPES');
  await button(page, /^Consumption tax/).click();
  await shows(page, 'TAX_TYPE');
});
