import { expect, test } from './journey';

test('the app opens and shows its first page', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('This page is still being built.')).toBeVisible();
});
