import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, shows } from './screens';

/** As a finger does it; a click of a script is over before the page has moved. */
async function doubleTap(page: Page, target: Locator) {
  const box = (await target.boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2] as const;
  await page.mouse.click(x, y);
  await page.waitForTimeout(120);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
}

test('a double tap opens one screen and closes one', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMERS');
  // By now everything is at hand, and an order comes to lie where the row was.
  const row = button(page, 'Funmilayo Tijani').first();
  const order = page.getByRole('button', { name: /#\d+ / }).filter({ visible: true }).first();
  const back = button(page, 'Back').filter({ visible: true });
  await row.click();
  await expect(order).toBeVisible();
  await back.click();
  await doubleTap(page, row);
  await expect(order).toBeVisible();
  await shows(page, 'CUSTOMER_DETAILS');
  await button(page, 'Edit').click();
  await shows(page, 'CUSTOMER');
  await doubleTap(page, back);
  await shows(page, 'CUSTOMER_DETAILS');
});
