/*
 * Takes owners through the checks of their identity: a refusal over a wrong name and its
 * correction, a check that interrupts adding a bank account, and an outage halfway. The tests
 * share the helper that enters a BVN or NIN, and depend on what the sandbox answers to particular
 * numbers. Each begins with a merchant of its own choosing and continues on the screen to which
 * the app itself returns.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, settle, shows } from './screens';

/**
 * Made in memory, so no file is needed on disk. Its content is no more than the opening marker of
 * a PDF.
 */
const certificate = { name: 'certificate.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };

/**
 * Types the number key by key and presses Verify twice in quick succession. The callers go on as
 * after a single press, so a second press that skipped or repeated a step would make them fail.
 */
async function verify(page: Page, kind: 'BVN' | 'NIN', number: string) {
  await page.getByLabel(`Enter ${kind}`).pressSequentially(number);
  await button(page, 'Verify').dblclick();
}

test('an owner corrects the name that a check was refused for, and reaches the second tier', async ({ page, signIn }) => {
  await signIn('launching');
  await openRoute(page, 'SETTLEMENT_LIMIT');
  await button(page, 'Upgrade to tier 2').click();
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
  // The number of somebody else, who is named.
  await verify(page, 'BVN', '22212341111');
  const reason = await page.getByText(/does not match the name on this BVN/).textContent();
  // Takes the name out of the refusal itself: what stands between the colon and the final full
  // stop, split at the spaces. A reason that ends in ": Ada Obi." gives "Ada" and "Obi"; a third
  // word would be ignored.
  const [first = '', last = ''] = /: (.+)\.$/.exec(reason!)![1]!.split(' ');
  // Cancel may be a button or a link, and a screen beneath may hold another, so the last visible
  // one is taken.
  await button(page, 'Cancel')
    .or(page.getByRole('link', { name: 'Cancel' }))
    .filter({ visible: true })
    .last()
    .click();
  await button(page, 'Yes, Cancel').click();
  await shows(page, 'HOME_TAB');

  await openRoute(page, 'SETTLEMENT_LIMIT');
  await button(page, 'Upgrade to tier 2').click();
  await button(page, 'Continue').click();
  // Used twice: to find the name still wrong, and again after the profile has been changed.
  const review = page.getByRole('dialog', { name: 'Review Your Name & DoB' });
  await settle(page);
  await review.getByRole('button', { name: 'Continue' }).click();
  await page.getByLabel('First Name').fill(first);
  await page.getByLabel('Last Name').fill(last);
  await page.getByRole('combobox', { name: 'Date of Birth' }).click();
  await button(page, 'Confirm').click();
  await button(page, 'Save').click();
  await review.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Profile updated successfully')).toBeVisible();
  // The same number as before: it passes now because the profile bears the name that the refusal
  // gave.
  await verify(page, 'BVN', '22212341111');
  await button(page, 'Done').dblclick();
  // Neither the second press on Done nor Escape may lead away from here, as the NIN is typed next.
  await page.keyboard.press('Escape');
  await verify(page, 'NIN', '12345678901');
  await button(page, 'Continue').click();

  await button(page, 'Update Name').click();
  await page.getByRole('textbox', { name: 'Business Name' }).fill('Halima Bakes Ltd');
  await button(page, 'Update Name').click();
  await button(page, 'Continue').click();
  // The name was entered in mixed case and comes back in capitals; the comparison minds the case.
  await expect(page.getByRole('combobox', { name: 'Business Name' })).toContainText('HALIMA BAKES LTD');
  await page.getByLabel('RC Number').fill('123456');
  await page.getByRole('combobox', { name: 'Upload Certificate' }).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, /^Document/).click();
  await (await chooser).setFiles(certificate);
  await button(page, 'Submit').click();
  await button(page, 'Done').click();
  await shows(page, 'HOME_TAB');
  await openRoute(page, 'SETTLEMENT_LIMIT');
  await expect(page.getByText('Congratulations! You’re on the highest KYC Tier.')).toBeVisible();
});

test('an owner who must be verified before the bank account changes comes back to it, and sees whose account it is', async ({ page, signIn, sandbox }) => {
  await signIn('not-referring');
  await openRoute(page, 'BANK_INFORMATION');
  await button(page, 'Add Bank Account').click();
  await button(page, 'Continue').click();
  await button(page, 'Skip').click();
  await button(page, 'Tier 1').click();
  await verify(page, 'BVN', '22212345678');
  await button(page, 'Done').click();
  await verify(page, 'NIN', '12345678901');
  await button(page, 'Okay').click();
  // The checks were a detour: after them the owner must land on the bank account again, not at
  // home.
  await shows(page, 'BANK_INFORMATION');

  await page.getByRole('combobox', { name: 'Select Bank' }).click();
  await page.getByText('KUDA', { exact: true }).click();
  // The first answer comes after the second was asked for.
  await sandbox.switch({ path: 'kyc/verifyAccountNumber', hold: true, once: true });
  await page.getByLabel('Account Number').fill('3123456789');
  await page.getByLabel('Account Number').fill('0123456780');
  await expect(page.getByText('BISI ADEYEMI')).toBeVisible();
  // The answer for 3123456789 is let go only now, when the field already holds 0123456780. It must
  // not replace the name found for the second number, which the summary is checked for at the end.
  await sandbox.release();
  await button(page, 'Add Bank Account').dblclick();
  await expect(page.getByText('Account Added')).toBeVisible();
  await button(page, 'Okay').click();
  await openRoute(page, 'BANK_INFORMATION_SUMARRY');
  await expect(page.getByText('0123456780')).toBeVisible();
  await expect(page.getByText('BISI ADEYEMI')).toBeVisible();
});

test('the services that verify go down while a number is typed, and the owner reads why it fails', async ({ page, signIn, sandbox }) => {
  await signIn('launching');
  await openRoute(page, 'KYC_VERFICATION_SCREEN', { verificationTier: 'tierOne' });
  await sandbox.happen('verification', 'launching');
  await expect(page.getByText(/We are currently experiencing downtime/)).toBeVisible();
  await verify(page, 'BVN', '22212345678');
  await expect(page.getByText(/Verification is not available/)).toBeVisible();
  // The same event as above, which this time ends the downtime.
  await sandbox.happen('verification', 'launching');
  await button(page, 'Try again').click();
  await expect(page.getByText(/has been restored/)).toBeVisible();
  // The number isn't typed again, so it must have outlived the failed attempt.
  await button(page, 'Verify').click();
  await expect(page.getByText('BVN Verified')).toBeVisible();
});
