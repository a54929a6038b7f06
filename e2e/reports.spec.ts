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
  await expect(bars).toHaveAccessibleName(/^\w{3} 1 \d+, \w{3} 2 \d+/);
  await page.getByRole('switch', { name: 'Compare' }).click();
  await expect(bars).toHaveAccessibleName(/; before: /);

  const best = page.getByRole('button', { name: /sold$/ }).first();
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
  await expect(page.getByRole('switch', { name: 'Compare' })).toHaveCount(0);
  giveBars();
  await expect(page.getByRole('switch', { name: 'Compare' })).toBeVisible();
  expect(Math.abs((await placeOf()) - before)).toBeLessThan(5);
});

test('a notification opens its order and is read from then on', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await button(page, /^Notifications/).click();
  const rows = page.getByRole('button', { name: /\d\d:\d\d$/ });
  await expect(rows.first()).toBeVisible();
  const unread = page.getByRole('img', { name: 'Unread' });
  await expect(unread).toHaveCount(4);

  await sandbox.switch({ path: 'domain-integration/*', status: 404, once: true });
  await button(page, /Your domain is about to expire/).click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(unread).toHaveCount(3);
  await button(page, /New order/).click();
  await shows(page, 'ORDER_DETAILS');
  await expect(page.getByText(/#5000/).filter({ visible: true }).first()).toBeVisible();
  await button(page, 'Back').filter({ visible: true }).click();
  await button(page, /^Mark all as read/).click();
  await expect(unread).toHaveCount(0);
  await page.getByRole('tab', { name: 'Updates' }).click();
  const article = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Shipping outside Lagos' }).click();
  expect((await article).url()).toMatch(/\/blog\/shipping-outside-lagos$/);
});

test('a shop joins the referral programme and sees whom it has brought', async ({ page, signIn }) => {
  await signIn('not-referring');
  await openRoute(page, 'REFERRAL_DASHBOARD');
  await button(page, 'Join now').dblclick();
  await expect(page.getByText('Congrats! You’ve joined in successfully')).toBeVisible();
  await expect(page.getByLabel('Your Referral Code')).toHaveValue('BISI12');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Referral History').click();
  const pending = page.getByText('Pending', { exact: true }).filter({ visible: true });
  await expect(pending.nth(1)).toBeVisible();
  await page.getByRole('tab', { name: 'Successful' }).click();
  await expect(pending).toHaveCount(1);
  await page.getByRole('tab', { name: 'All' }).click();
  await button(page, 'All time').click();
  await page.getByRole('menuitem', { name: 'This week' }).click();
  await expect(page.getByText(/^\d\d\/\d\d\/\d\d$/).filter({ visible: true })).toHaveCount(1);
});
