/*
 * Checks the analytics screens: choosing a period, comparing it with the one before, opening the
 * best seller and coming back to the same settings. A second test holds back the chart's data to
 * see whether its arrival shifts the content below.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, shows } from './screens';

test('the reports of a period lead to the product that sold best, and stay as they were', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Analytics').click();
  await expect(page.getByRole('heading', { name: '% Sales by Channel' })).toBeVisible();
  await page.getByRole('tab', { name: 'Products' }).click();
  await button(page, 'This Week').click();
  await page.getByRole('menuitem', { name: 'Last month' }).click();
  const bars = page.getByRole('img', { name: /\d/ });
  // A name such as "Mar 1 40, Mar 2 7" fits: month, day and amount, beginning with the first of
  // the month.
  await expect(bars).toHaveAccessibleName(/^\w{3} 1 \d+, \w{3} 2 \d+/);
  await page.getByRole('switch', { name: 'Compare' }).click();
  await expect(bars).toHaveAccessibleName(/; before: /);

  const best = page.getByRole('button', { name: /sold$/ }).first();
  // The button's text runs name and amount together, so "Red Cap12 sold" becomes "Red Cap".
  const name = (await best.textContent())!.replace(/\d+ sold$/, '');
  await best.click();
  await shows(page, 'PRODUCT_DETAILS');
  await expect(page.getByText(name).filter({ visible: true }).first()).toBeVisible();
  await button(page, 'Back').filter({ visible: true }).click();
  await expect(page.getByRole('switch', { name: 'Compare' })).toBeChecked();
});

test('what comes late moves nothing under the finger', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'ANALYTICS');
  let giveBars = () => {};
  // A promise runs its function at once, so giveBars is already the real resolve when the route
  // below starts waiting.
  const bars = new Promise<void>((resolve) => {
    giveBars = resolve;
  });
  await page.route(/dataset=products_sold/, async (route) => {
    await bars;
    await route.continue();
  });
  await page.getByRole('tab', { name: 'Products' }).click();
  const below = page.getByRole('heading', { name: 'Top selling products' });
  const placeOf = async () => (await below.boundingBox())!.y;
  const before = await placeOf();
  // Confirms that the chart is still held back, so the position was measured without it.
  await expect(page.getByRole('switch', { name: 'Compare' })).toHaveCount(0);
  giveBars();
  await expect(page.getByRole('switch', { name: 'Compare' })).toBeVisible();
  expect(Math.abs((await placeOf()) - before)).toBeLessThan(5);
});
