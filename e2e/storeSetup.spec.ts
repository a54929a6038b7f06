/*
 * Takes new merchants from naming their shop to launching its website, along the launch steps, a
 * finished website and a start with demo data. The first test is one long path in which each part
 * needs the one before: a free address, then a bank account, then online payment. The steps done
 * so far are read from a counter such as "1/4".
 */
import { expect, test } from './journey';
import { button, firstHint, setUpShop } from './merchant';
import { openRoute } from './screens';

// Granted for the tests here, because "Copy link" writes to the clipboard.
test.use({ permissions: ['clipboard-write'] });

test('a new merchant whose address is taken finds another, and begins with the website', async ({ page, signIn, sandbox }) => {
  await signIn('new');
  await setUpShop(page, 'Adunni Fabrics');
  await expect(page.getByText('The subdomain has already been taken.')).toBeVisible();
  await page.getByLabel('Business Name').fill('Chidi  Shoes');
  // Capitals are lowered and both spaces dropped, so "Chidi  Shoes" gives "chidishoes".
  await expect(page.getByLabel('Store URL')).toHaveValue('chidishoes');
  await button(page, 'Continue').click();
  await expect(page.getByText('Congratulations!')).toBeVisible();
  // The bank account is there already: that leaves the second half of the first step.
  await page.evaluate(async () => {
    // Sent from within the page, so that the request can use the token the app keeps for the
    // signed-in merchant.
    const body = JSON.stringify({ account_name: 'CHIDI OKAFOR', account_number: '0123456789', bank_name: 'GTB', code: '058' });
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${localStorage.getItem('secret.auth.idToken')}` };
    await fetch('/api/settings/bank', { method: 'POST', headers, body });
  });
  // Listening starts before the press that triggers the request. The text is checked as well as
  // the address, since an answer without the new account would not do for the step that follows.
  const loaded = page.waitForResponse(async (answer) => /settings\/bank$/.test(answer.url()) && (await answer.text()).includes('CHIDI OKAFOR'));
  await button(page, 'Start Your Website Launch Process').click();
  await loaded;
  await expect(page.getByText('0/4')).toBeVisible();
  await button(page, /^Add bank details/).click();

  // Only the first attempt fails; the second press of the same button has to succeed.
  await sandbox.switch({ path: 'auth/setup-store/payment_method', status: 500, once: true });
  const connect = button(page, 'Connect Online Payment Gateway');
  // The terms come first: until they are accepted the button cannot be pressed.
  await expect(connect).toBeDisabled();
  await page.getByRole('switch', { name: /accept the terms/ }).click();
  await connect.click();
  // Whoever has read it presses again; without a tap in between, two presses this quick count as one.
  await page.getByText('Oops...').click();
  await connect.click();
  // The banner lies over the way back: a tap puts it away.
  await page.getByText('Payment method updated successfully').click();
  // Up from "0/4": bank account and online payment together make up one step.
  await expect(page.getByText('1/4')).toBeVisible();

  await button(page, 'Back').click();
  await expect(page.getByText(firstHint)).toBeVisible();
});

test('a website that lacks nothing is shown to its owner', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'STEP_TO_ACTIVATE_WEBSITE');
  // The busy shop has every step behind it, so Done leads straight to the address of its website.
  await expect(page.getByText('4/4')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByText('https://adunnifabrics.shop.example')).toBeVisible();
  await button(page, 'Copy link').click();
  await expect(page.getByText('Website link copied successfully')).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, 'Orders')).toBeVisible();
});

test('a merchant tries the first steps with demo data', async ({ page, signIn }) => {
  await signIn('launching');
  await openRoute(page, 'ONBOARDING_DASHBOARD');
  await page.getByRole('link', { name: 'I don’t want to set it up now' }).click();
  await button(page, 'Import demo data').click();
  // Waited for before leaving, so that the import has reported a result by the time the steps are
  // skipped.
  await expect(page.getByText(/^You have added a /)).toBeVisible();
  await page.getByRole('link', { name: 'Skip for now' }).click();
  await expect(button(page, 'Products')).toBeVisible();
});
