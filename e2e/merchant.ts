import type { Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** The first hint of those that show a new merchant around. */
export const firstHint = 'Add Products To Your Website';

/** Goes through the set-up of a new merchant's shop. */
export async function setUpShop(page: Page, name: string) {
  for (const goal of ['Create a website & run sales', 'Create invoices & receipts', 'Get detailed business analytics']) {
    await page.getByRole('checkbox', { name: goal }).click();
  }
  await button(page, 'Continue').click();
  await page.getByLabel('Business Name').fill(name);
  await page.getByRole('radio', { name: '11-50' }).click();
  for (const none of await page.getByRole('radio', { name: 'None' }).all()) await none.click();
  await button(page, 'Continue').click();
}
