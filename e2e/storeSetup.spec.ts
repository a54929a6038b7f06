import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { openRoute } from './screens';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/** Presses a button once more. The app takes two quick presses for one, and a test is quicker than any merchant. */
const pressAgain = (page: Page, name: string, result: string) => expect(async () => {
  await button(page, name).click({ timeout: 1000 });
  await expect(page.getByText(result)).toBeVisible({ timeout: 1000 });
}).toPass();
const firstHint = 'Add Products To Your Website';

async function describeBusiness(page: Page, name: string) {
  for (const goal of ['Create a website & run sales', 'Create invoices & receipts', 'Get detailed business analytics']) {
    await page.getByRole('checkbox', { name: goal }).click();
  }
  await button(page, 'Continue').click();
  await page.getByLabel('Business Name').fill(name);
  await page.getByRole('radio', { name: '11-50' }).click();
  for (const none of await page.getByRole('radio', { name: 'None' }).all()) await none.click();
  await button(page, 'Continue').click();
}

test('a new merchant sets up the shop and is shown around in the app', async ({ page, signIn }) => {
  await signIn('new');
  // Another shop has this address.
  await describeBusiness(page, 'Adunni Fabrics');
  await expect(page.getByText('The subdomain has already been taken.')).toBeVisible();
  await page.getByLabel('Business Name').fill('Chidi  Shoes');
  await expect(page.getByLabel('Store URL')).toHaveValue('chidishoes');
  await pressAgain(page, 'Continue', 'Congratulations!');
  await button(page, 'Explore The App').click();
  await expect(page.getByText(firstHint)).toBeVisible();
});

test('a new merchant begins with the website: the payment step, after a fault of the server, counts on the checklist', async ({ page, signIn, sandbox }) => {
  await signIn('new');
  await describeBusiness(page, 'Chidi Shoes');
  await expect(page.getByText('Congratulations!')).toBeVisible();
  // The bank account is there already: that leaves the second half of the first step.
  await page.evaluate(async () => {
    const body = JSON.stringify({ account_name: 'CHIDI OKAFOR', account_number: '0123456789', bank_name: 'GTB', code: '058' });
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${localStorage.getItem('secret.auth.idToken')}` };
    await fetch('/api/settings/bank', { method: 'POST', headers, body });
  });
  await button(page, 'Start Your Website Launch Process').click();
  await expect(page.getByText('0/4')).toBeVisible();
  await button(page, /^Add bank details/).click();

  await sandbox.switch({ path: 'auth/setup-store/payment_method', status: 500, once: true });
  const connect = button(page, 'Connect Online Payment Gateway');
  await expect(connect).toBeDisabled();
  await page.getByRole('switch', { name: /accept the terms/ }).click();
  await connect.click();
  await expect(page.getByText('Oops...')).toBeVisible();
  await pressAgain(page, 'Connect Online Payment Gateway', 'Payment method updated successfully');
  await expect(page.getByText('1/4')).toBeVisible();

  await button(page, 'Back').click();
  await expect(page.getByText(firstHint)).toBeVisible();
});

test('a merchant tries the first steps with demo data', async ({ page, signIn }) => {
  await signIn('launching');
  await openRoute(page, 'ONBOARDING_DASHBOARD');
  await page.getByRole('link', { name: 'I don’t want to set it up now' }).click();
  await button(page, 'Import demo data').click();
  await expect(page.getByText(/^You have added a /)).toBeVisible();
  await page.getByRole('link', { name: 'Skip for now' }).click();
  await expect(button(page, 'Products')).toBeVisible();
});
