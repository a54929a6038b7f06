import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, shows } from './screens';

test('a merchant looks up what a customer bought and how to reach them', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMER_DETAILS', { id: 1916 });
  await expect(page.getByRole('heading', { name: 'Funmilayo Afolabi' })).toBeVisible();
  await page.getByRole('tab', { name: 'Customer Information' }).click();
  await button(page, 'Invalid email address').click();
  await expect(page.getByText('This customer has an invalid email address')).toBeVisible();
  // A tap outside counts once the notice has been there for a moment.
  await expect(async () => {
    await page.mouse.click(195, 20);
    await expect(page.getByRole('dialog')).toHaveCount(0, { timeout: 300 });
  }).toPass();
  await page.getByRole('tab', { name: 'Recent Purchases' }).click();
  await page.getByRole('button', { name: /^Sky Table Runner \(\d\) & others #2614 .*₦58,800\.00$/ }).click();
  await shows(page, 'ORDER_DETAILS');
});
