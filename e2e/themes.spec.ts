/*
 * Walks a merchant through buying the classic theme with a coupon, paying at the gateway and
 * applying it; each step builds on what the one before left behind.
 */
import { expect, test } from './journey';
import { button, gateway, paySilently, seen } from './merchant';
import { shows } from './screens';

test('a theme is bought once, with its coupon, and put on the website', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'More').click();
  await page.getByRole('link', { name: 'Customize your website' }).click();
  await page.getByRole('tab', { name: 'More Themes' }).click();
  await seen(page, /^classic New$/i).click();
  await button(page, 'Purchase Theme').click();
  await page.getByLabel('Coupon Code').pressSequentially('THEME20');
  await button(page, 'Apply').click();
  await expect(page.getByText('N20,000')).toBeVisible();
  // The double click must still end in a single payment, at the discounted price.
  await button(page, 'Purchase Theme').last().dblclick();
  await expect(gateway(page).getByRole('heading')).toHaveText('classic: N20000');
  await paySilently(page);
  await seen(page, 'Back').click();
  await shows(page, 'NEW_STORE_THEME');
  // Paid for, it is not offered again.
  await expect(seen(page, /^circuit New$/i)).toBeVisible();
  // A count of zero also holds while the list is still empty, so the wait for circuit has to come
  // first.
  await expect(seen(page, /^classic New$/i)).toHaveCount(0);
  await page.getByRole('tab', { name: 'My Themes' }).click();
  await seen(page, /^classic New$/i).click();
  await button(page, 'Apply').dblclick();
  await expect(page.getByText('Theme is now Activated')).toBeVisible();
  await expect(seen(page, /^classic Active$/i)).toBeVisible();
});
