/*
 * Plays registration in the browser: by e-mailed code, with a Google account, with refused input,
 * and without a connection. The e-mail journeys begin with enterDetails and take their codes from
 * the sandbox's mail through newCode; the two that finish registering meet in expectNewShop. What
 * leaves the page is read from the web build's “outside” object.
 */
import type { Page } from '@playwright/test';
import type { Screens } from '@/platform/outside/screens';
import { expect, test } from './journey';
import { button, firstHint, setUpShop } from './merchant';

/** What the web build keeps for whoever drives it. */
declare const outside: { screens: Screens; calls: unknown[] };

/** The code of the newest e-mail, as soon as there is another than the last one. */
async function newCode(sandbox: { mail: () => Promise<{ to: string; code?: string }[]> }, to: string, last?: string) {
  // Set inside the poll, so the value that ended the waiting is also the one returned. Without
  // “last” any code will do; with it, the poll goes on while the old code is still the first one
  // found.
  let code: string | undefined;
  await expect
    .poll(async () => {
      code = (await sandbox.mail()).find((mail) => mail.to === to && mail.code)?.code;
      return code;
    })
    .not.toBe(last);
  return code!;
}

/**
 * Stops before Continue, because one test first looks at how a taken address is refused.
 */
async function enterDetails(page: Page, email: string) {
  await page.goto('/');
  await button(page, 'Create an account').click();
  await button(page, 'Continue with Email').click();
  await page.getByLabel('First Name*').fill('Ngozi');
  await page.getByLabel('Surname*').fill('Eze');
  await page.getByLabel('Email Address*').fill(email);
  await page.getByLabel('Phone Number*').fill('08099887766');
  await page.getByRole('combobox', { name: 'How did you hear about Zavlo?*' }).click();
  await page.getByRole('radio', { name: 'Instagram', exact: true }).click();
}

/** From the congratulations to the set-up of the store. */
async function expectNewShop(page: Page) {
  await expect(page.getByText('Woohooo!')).toBeVisible();
  await button(page, 'Continue').click();
  // Polled, since the route changes only some time after the tap. The start of the name is enough,
  // so any step of the set-up will do.
  await expect.poll(() => page.evaluate(() => outside.screens.current())).toMatch(/^STORE_SETUP/);
}

test('a merchant registers with an e-mailed code, sets up the shop and is shown around in the app', async ({ page, sandbox }) => {
  await enterDetails(page, 'ngozi@example.com');
  await button(page, 'Continue').click();
  await expect(page.getByText('Verify Email Address')).toBeVisible();
  const code = await newCode(sandbox, 'ngozi@example.com');
  // At once, as when it is pasted.
  await page.keyboard.insertText(code);
  // The sixth box has to hold the last digit, at index 5, before Enter is pressed; otherwise an
  // incomplete code could be sent.
  await expect(page.getByLabel('Digit 6 of 6')).toHaveValue(code[5]!);
  await page.keyboard.press('Enter');

  await page.getByLabel('Password*', { exact: true }).fill('Secret-12');
  await expect(page.getByText('Password strength: Very Strong')).toBeVisible();
  await page.keyboard.press('Enter');
  // Typed without naming a field: this works only if Enter has moved the focus on to the repeated
  // password.
  await page.keyboard.type('Secret-12');
  await page.keyboard.press('Enter');
  await expectNewShop(page);
  await setUpShop(page, 'Ngozi Foods');
  await button(page, 'Explore The App').click();
  await expect(page.getByText(firstHint)).toBeVisible();
  // The password must be neither in what the browser keeps nor in the recorded calls to the
  // outside.
  expect(await page.evaluate(() => JSON.stringify([localStorage, outside.calls]))).not.toContain('Secret-12');
});

test('a Google account needs neither code nor password', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Create an account').click();
  await button(page, 'Continue with Google').click();
  await expect(page.getByLabel('Email Address*')).toHaveValue('googleaccount@example.com');
  // The address comes from the Google account and must stay as it is.
  await expect(page.getByLabel('Email Address*')).not.toBeEditable();
  // Given without the leading zero that enterDetails types, so this form is also tried with ten
  // digits.
  await page.getByLabel('Phone Number*').fill('8099887766');
  await page.getByRole('combobox', { name: 'How did you hear about Zavlo?*' }).click();
  await page.getByRole('radio', { name: 'Referral' }).click();
  // The space in the code is deliberate input: the form has to get by with it.
  await page.getByLabel('Referral Code').fill('ADA 12');
  await button(page, 'Continue').click();
  await expectNewShop(page);
});

test('a taken address, a wrong code and a new one', async ({ page, sandbox }) => {
  // Has to come before the page is opened, so that the countdown for a new code runs on the clock
  // that is moved on below.
  await page.clock.install();
  await enterDetails(page, 'busy@example.com');
  await expect(page.getByText('Email address has been taken')).toBeVisible();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByLabel('Email Address*').fill('ngozi@example.com');
  await button(page, 'Continue').click();

  const first = await newCode(sandbox, 'ngozi@example.com');
  // Five digits are one too few, and the form itself objects. The sixth goes to whichever box has
  // the focus; 000000 is then complete and is refused only after Continue.
  await page.getByLabel('Digit 1 of 6').pressSequentially('00000');
  await expect(page.getByText('Please enter a valid otp')).toBeVisible();
  await page.keyboard.type('0');
  await button(page, 'Continue').click();
  await expect(page.getByText('The code is invalid or has expired.')).toBeVisible();
  // A refused code stays in the boxes.
  await expect(page.getByLabel('Digit 6 of 6')).toHaveValue('0');

  // Two minutes pass at once, after which the link for another code must be there.
  await page.clock.runFor(120_000);
  await page.getByRole('link', { name: 'Resend Code' }).click();
  await expect(page.getByText('We have sent another OTP to your email.')).toBeVisible();
  // The countdown has begun again: 2:00 or 1:59 would match, 0:59 would not.
  await expect(page.getByText(/Resend Code in [12]:/)).toBeVisible();
  // The first code is handed over so that its mail, which is still there, isn't taken for the new
  // one.
  const second = await newCode(sandbox, 'ngozi@example.com', first);
  // The whole code goes into the first box, which has to spread it over all six.
  await page.getByLabel('Digit 1 of 6').fill(second);
  await button(page, 'Continue').click();
  await expect(page.getByText('Choose a Password')).toBeVisible();

  // The code is used up: going back leads past it.
  await button(page, 'Back').click();
  await expect(page.getByLabel('First Name*')).toHaveValue('Ngozi');
});

test('a page that is opened without a connection comes as soon as there is one', async ({ page, context, expectError }) => {
  // Announced beforehand, because the failed loading is part of this journey.
  expectError(/ERR_INTERNET_DISCONNECTED/);
  await page.goto('/');
  await expect(button(page, 'Create an account')).toBeVisible();
  // Only now, as the start page itself needs the connection. What the tap leads to has to be
  // loaded without one.
  await context.setOffline(true);
  await button(page, 'Create an account').click();
  await expect(page.getByText(/You don't seem to be connected to the internet/)).toBeVisible();
  await context.setOffline(false);
  // Nothing is tapped after the connection returns, so the page has to try again by itself.
  await expect(button(page, 'Continue with Email')).toBeVisible();
});
