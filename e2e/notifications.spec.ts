/*
 * Follows the merchant through the notifications and counts the unread marks as they go from 4 to
 * 3 to 0. Reading is tied to opening a notification, even when the screen behind it fails to load.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { shows } from './screens';

test('a notification opens its order and is read from then on', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await button(page, /^Notifications/).click();
  // Rows are told from other buttons by a name that ends in a time, such as 09:30.
  const rows = page.getByRole('button', { name: /\d\d:\d\d$/ });
  await expect(rows.first()).toBeVisible();
  const unread = page.getByRole('img', { name: 'Unread' });
  await expect(unread).toHaveCount(4);

  // The domain's screen fails once, yet the notification must count as read: 4 - 1 = 3.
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
  // The wait starts before the click, or a popup that opens quickly would be missed.
  const article = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Shipping outside Lagos' }).click();
  expect((await article).url()).toMatch(/\/blog\/shipping-outside-lagos$/);
});
