/*
 * Plays the ways into an existing account: password, Google, reset mail, invitation and the
 * recovery of a deleted account. The first three start from openSignIn, the others from a session
 * that signIn has set up. The sandbox supplies refusals and mail, and the “outside” object answers
 * for Google.
 */
import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/shops';
import { expect, test } from './journey';
import { button } from './merchant';

/** What the web build keeps for whoever drives it. */
declare const outside: { answer: (call: string, value: unknown) => void };

/**
 * Waits for the heading, so that callers find the form in place.
 */
async function openSignIn(page: Page) {
  await page.goto('/');
  await button(page, 'Sign In').click();
  await expect(page.getByRole('heading', { name: 'Welcome back' })).toBeVisible();
}

test('a wrong password costs nothing but another try', async ({ page, sandbox }) => {
  await openSignIn(page);
  await page.getByLabel('Email Address').fill('busy@example.com');
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  // Each refusal counts once, so the third try below reaches the sandbox's usual login with the
  // same fields still filled in.
  for (const status of [400, 401]) {
    await sandbox.switch({ path: 'auth/login', status, once: true, body: { message: `Refused with ${status}.` } });
    await button(page, 'Sign in').click();
    await expect(page.getByText(`Refused with ${status}.`)).toBeVisible();
    // A 401 while signing in means a wrong password here, and must not be told as the end of a
    // session.
    await expect(page.getByText(/session has expired/)).toBeHidden();
  }
  await button(page, 'Sign in').click();
  await expect(button(page, 'Orders')).toBeVisible();
  // A function, so that each poll reads the storage afresh.
  const kept = () => page.evaluate(() => localStorage.getItem('root'));
  // The address shows that the state has been written. Looking for the password any earlier would
  // prove nothing, as the storage might still be empty.
  await expect.poll(kept).toContain('busy@example.com');
  expect(await kept()).not.toContain(PASSWORD);
});

test('a Google account signs in', async ({ page }) => {
  await openSignIn(page);
  // The answer has to be ready before the button asks for it.
  await page.evaluate(() => outside.answer('googleSignIn.signIn', { serverAuthCode: 'busy' }));
  await button(page, 'Sign in with Google').click();
  await expect(button(page, 'Orders')).toBeVisible();
});

test('a forgotten password is replaced by mail', async ({ page, sandbox }) => {
  await openSignIn(page);
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  // The label also occurs on the sign-in form, so only the field that can be seen is meant.
  await page.getByLabel('Email Address').filter({ visible: true }).fill('busy@example.com');
  await button(page, 'Send Reset Link').click();
  await page.getByRole('alertdialog', { name: 'Password Reset Link' }).getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('heading', { name: 'Welcome back' })).toBeVisible();
  // The reset mail has to stand first in the list, ahead of the mail the sandbox already holds.
  expect((await sandbox.mail())[0]).toMatchObject({ to: 'busy@example.com', subject: 'Reset your password' });
});

test('the link in an invitation signs the owner out and a member of staff in', async ({ page, signIn, sandbox }) => {
  // The owner's session has to exist first, since the link must replace it.
  await signIn('busy');
  await expect(button(page, 'Orders')).toBeVisible();
  // The sandbox has this invitation from the start, so it is found by its recipient and not by its
  // place in the list.
  await page.goto((await sandbox.mail()).find(({ to }) => to === 'invited@example.com')!.link!);
  await expect(page.getByText('Join Adunni Fabrics workforce.')).toBeVisible();
  await expect(page.getByLabel('Email Address')).toHaveValue('invited@example.com');
  await page.getByLabel('Create Password', { exact: true }).fill('Secret-12');
  await page.getByLabel('Confirm Password', { exact: true }).fill('Secret-12');
  await button(page, 'Submit').click();
  // The invited person may see products and orders, and no customers.
  await expect(page.getByText('Orders', { exact: true })).toBeVisible();
  // Checked after Orders has appeared; on a page still loading, Customers would be missing anyway.
  await expect(page.getByText('Customers', { exact: true })).toBeHidden();
  // The address still holds the invitation.
  await page.reload();
  // Opening the used invitation again must lead to the member's session and not back to the form.
  await expect(page.getByText('Orders', { exact: true })).toBeVisible();
});

test('a deleted account is recovered', async ({ page, signIn }) => {
  await signIn('deactivated');
  await expect(page.getByText('Reactivate your account within 9 days to recover your data')).toBeVisible();
  await button(page, 'Recover your Account').click();
  // Orders stands for the normal home screen, so recovering needs no second sign-in.
  await expect(button(page, 'Orders')).toBeVisible();
});
