import { expect, test } from './journey';

test('the app opens and shows its first page', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('This page is still being built.')).toBeVisible();
});

test('a shop is entered in one line', async ({ page, signIn }) => {
  await signIn('busy');
  await expect(page.getByRole('button', { name: 'Orders' })).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('root'))).toContain('Adunni Fabrics');
});
