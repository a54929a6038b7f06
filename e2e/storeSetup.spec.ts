import { expect, test } from './journey';
import { openRoute } from './screens';

test('a new merchant sets up the shop and lands in the main tabs, where the hints are to begin', async ({ page, signIn }) => {
  await signIn('new');
  for (const goal of ['Create a website & run sales', 'Create invoices & receipts', 'Get detailed business analytics']) {
    await page.getByRole('checkbox', { name: goal }).click();
  }
  await page.getByRole('button', { name: 'Continue' }).click();

  // The name of another shop's address.
  await page.getByLabel('Business Name').fill('Adunni Fabrics');
  await page.getByRole('radio', { name: '11-50' }).click();
  for (const none of await page.getByRole('radio', { name: 'None' }).all()) await none.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('The subdomain has already been taken.')).toBeVisible();
  await page.getByLabel('Business Name').fill('Chidi  Shoes');
  await expect(page.getByLabel('Store URL')).toHaveValue('chidishoes');
  await page.getByRole('button', { name: 'Continue' }).click();

  await expect(page.getByText('Congratulations!')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Explore The App' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect.poll(() => page.evaluate(() => JSON.parse(localStorage.getItem('root')!) as { state: object }))
    .toMatchObject({ state: { global: { userhasSeenWalkthrough: false, onboardingStatus: 0 }, settings: { store: { name: 'Chidi  Shoes' } } } });

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a merchant switches online payments on, which the launch checklist counts', async ({ page, signIn, sandbox }) => {
  await signIn('launching');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The bank account is saved already.
  await page.evaluate(async () => {
    const body = JSON.stringify({ account_name: 'HALIMA BELLO', account_number: '0123456789', bank_name: 'GTB', code: '058' });
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${localStorage.getItem('secret.auth.idToken')}` };
    await fetch('/api/settings/bank', { method: 'POST', headers, body });
  });
  await openRoute(page, 'STEP_TO_ACTIVATE_WEBSITE');
  await expect(page.getByText('0/4')).toBeVisible();
  await page.getByRole('button', { name: /^Add bank details/ }).click();

  const connect = page.getByRole('button', { name: 'Connect Online Payment Gateway' });
  await expect(connect).toBeDisabled();
  await page.getByRole('switch', { name: /accept the terms/ }).click();
  await sandbox.switch({ path: 'auth/setup-store/payment_method', status: 500, once: true });
  await connect.click();
  await expect(page.getByText('Oops...')).toBeVisible();
  await connect.click();
  await expect(page.getByText('Payment method updated successfully')).toBeVisible();
  await expect(page.getByText('1/4')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
