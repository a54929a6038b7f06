import { expect, test } from './journey';

test('the app opens and shows what the back end answers', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Nigeria')).toBeVisible();
});
