/*
 * These journeys cover buying, looking up, renewing and publishing a domain. Look-ups run while a
 * name is typed, so the sandbox delays or holds their answers to show that a late one does no harm
 * and that the page does not jump meanwhile. Payments go through the gateway helper, or through
 * leaveAndPay, after which the app has to notice the payment by itself.
 */
import { expect, test } from './journey';
import { button, gateway, leaveAndPay, seen } from './merchant';
import { openRoute, settle, shows } from './screens';

test('a domain is found while its name is typed, paid for and waits among the others', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await button(page, 'More').click();
  await page.getByRole('link', { name: 'Domains' }).click();
  await seen(page, 'Add a Domain').first().click();
  await button(page, /^Buy a new domain/).click();
  const search = page.getByRole('searchbox', { name: 'Search for a domain name' });
  // The first answers come last.
  await sandbox.switch({ method: 'POST', path: 'domain-integration/*/lookUp', delay: 1500, once: true });
  // Typing 18 characters 40 ms apart takes about 0.7 s. A look-up begun on the way and delayed by
  // 1.5 s is therefore answered after the full name has been entered, and must not replace its
  // result.
  await search.pressSequentially('adunni-lace.com.ng', { delay: 40 });
  await expect(page.getByText('adunni-lace.com.ng is available!')).toBeVisible();
  await button(page, 'Buy').first().click();
  await page.getByLabel('City').fill('Ikeja');
  await button(page, 'Make Payment').dblclick();
  await gateway(page).getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(page.getByText('You’ve successfully purchased a new domain')).toBeVisible();
  await seen(page, 'Continue').click();
  await expect(page.getByText(/This process may take 48 to 72 hours/)).toBeVisible();
  await seen(page, 'Continue').click();
  await shows(page, 'DOMAINS');
  // One entry, although the payment button was clicked twice.
  await expect(seen(page, /^adunni-lace\.com\.ng Pending$/)).toHaveCount(1);
});

test('the names on offer stay in their place while another one is looked up', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'SEARCH_DOMAIN');
  const search = page.getByRole('searchbox', { name: 'Search for a domain name' });
  await search.fill('adunni-aso-oke-and-lace.co');
  await expect(page.getByText(/is not available!$/)).toBeVisible();
  // The place is measured after the page has come to rest, or a movement still under way would
  // look like a jump later.
  await settle(page);
  const place = await button(page, 'Buy').first().boundingBox();
  await sandbox.switch({ method: 'POST', path: 'domain-integration/*/lookUp', hold: true });
  await search.press('End');
  // Adding the "m" turns ".co" into ".com" and starts a new look-up, whose answer is held.
  await search.press('m');
  // The old verdict must go at once, as it does not apply to the changed name.
  await expect(page.getByText(/available!$/)).toHaveCount(0);
  expect(await button(page, 'Buy').first().boundingBox()).toEqual(place);
  // On a slow line the question may only now be on its way.
  await expect(async () => {
    // Releasing on each attempt also catches a request that was sent, and held, after the previous
    // release.
    await sandbox.release();
    await expect(page.getByText(/is available!$/)).toBeVisible({ timeout: 500 });
  }).toPass();
});

test('a domain that runs out is renewed though its payment was booked after its page was left; another becomes the shop’s address', async ({
  page,
  signIn,
}) => {
  await signIn('busy');
  await button(page, /click to renew$/).click();
  await seen(page, 'Renew Domain').click();
  await leaveAndPay(page);
  // The reminder goes away without a reload by the test, so the app itself has to learn that the
  // payment was made.
  await expect(button(page, /click to renew$/)).toHaveCount(0);

  await openRoute(page, 'DOMAINS');
  await seen(page, /^adunnifabrics\.ng/).click();
  await button(page, 'Publish Domain').click();
  await button(page, 'Yes, publish').dblclick();
  await seen(page, 'Done').click();
  await expect(button(page, 'Publish Domain')).toHaveCount(0);
  await seen(page, 'Back').click();
  await expect(page.getByText('https://adunnifabrics.ng')).toBeVisible();
  // The pattern spans the whole label, so a domain with any other state after its name does not
  // match.
  await expect(seen(page, /^adunnifabrics\.ng Published$/)).toBeVisible();
});
