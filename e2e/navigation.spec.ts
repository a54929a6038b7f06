/*
 * Checks that hasty taps and failed requests leave the merchant on the right screen. Two of the
 * tests stage the failure with page.route, which has to be set before the request goes out. A
 * check of the screen afterwards tells whether a stray tap moved the merchant on.
 */
import { expect, test } from './journey';
import { button, doubleTap } from './merchant';
import { openRoute, shows } from './screens';

test('a double tap opens one screen and closes one', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMERS');
  await openRoute(page, 'CUSTOMER_DETAILS', { id: 1916 });
  // Locators are looked up anew at each use, so these three serve for whichever screen is visible
  // at the time.
  const edit = button(page, 'Edit').filter({ visible: true });
  const back = button(page, 'Back').filter({ visible: true });
  const save = button(page, 'Save').filter({ visible: true }).first();
  // By now everything is at hand, and "Save", which closes an unchanged form, comes to lie where "Edit" was.
  await edit.click();
  await expect(save).toBeVisible();
  await back.click();
  await doubleTap(page, edit);
  await expect(save).toBeVisible();
  await shows(page, 'CUSTOMER');
  // One step back has to land on the details. Had the tap on "Edit" opened two forms, or this one
  // closed two screens, another screen would show.
  await doubleTap(page, back);
  await shows(page, 'CUSTOMER_DETAILS');
});

test('offline, a double tap does not press the link of the message that it brings up', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'DNS_RECORDS', { domain: 'www.adunni.com' });
  await page.route('**/integrateExistingDomain', (route) => route.abort());
  await doubleTap(page, button(page, 'Connect Domain'));
  await expect(page.getByText('How can I fix this issue?')).toBeVisible();
  await shows(page, 'DNS_RECORDS');
  // A single click does follow the link, so the screen stayed above because the second tap was
  // kept from it, not because the link is dead.
  await page.getByText('How can I fix this issue?').click();
  await shows(page, 'SINGLE_PAGE_INFO');
});

test('a screen whose code was lost on the way says so alone, and comes at the next try', async ({ page, signIn, expectError }) => {
  expectError(/Failed to load resource/);
  expectError(/The code of a page did not come/);
  await signIn('busy');
  await page.waitForLoadState('networkidle');
  let isLost = false;
  // The first request for the code is cut off and later ones pass, so "Try again" can succeed.
  await page.route(/\/Discount-/, async (route) => {
    if (isLost) return route.continue();
    isLost = true;
    return route.abort();
  });
  await openRoute(page, 'DISCOUNT');
  await expect(page.getByText('This page could not be loaded')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByRole('heading', { name: 'Add Discount' })).toBeVisible();
});
