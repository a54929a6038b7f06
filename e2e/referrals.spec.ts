/*
 * Joins a shop to the referral programme with a double tap, then narrows its referral history by
 * status and by period.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute } from './screens';

test('a shop joins the referral programme and sees whom it has brought', async ({ page, signIn }) => {
  await signIn('not-referring');
  await openRoute(page, 'REFERRAL_DASHBOARD');
  await button(page, 'Join now').dblclick();
  await expect(page.getByText('Congrats! You’ve joined in successfully')).toBeVisible();
  await expect(page.getByLabel('Your Referral Code')).toHaveValue('BISI12');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Referral History').click();
  const pending = page.getByText('Pending', { exact: true }).filter({ visible: true });
  // Index 1 is the second match, so at least two referrals must be pending before the next tab
  // narrows them to one.
  await expect(pending.nth(1)).toBeVisible();
  await page.getByRole('tab', { name: 'Successful' }).click();
  await expect(pending).toHaveCount(1);
  await page.getByRole('tab', { name: 'All' }).click();
  await button(page, 'All time').click();
  await page.getByRole('menuitem', { name: 'This week' }).click();
  // Counts visible texts that are nothing but a date of three two-digit parts, one for each
  // referral listed.
  await expect(page.getByText(/^\d\d\/\d\d\/\d\d$/).filter({ visible: true })).toHaveCount(1);
});
