import { expect, test } from './journey';

test('the app opens and shows what the back end answers', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Nigeria')).toBeVisible();
});

test('a shop is entered in one line', async ({ page, signIn }) => {
  await signIn('busy');
  await expect(page.getByText('Nigeria')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('root'))).toContain('Adunni Fabrics');
});
