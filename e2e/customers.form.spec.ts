/*
 * Two journeys take the customer form from opening to a saved record. The first adds a customer,
 * provoking the form's messages before filling it properly, then reopens the new record to see
 * that one name and phone number also filled the billing address. The second edits a customer
 * whose stored e-mail address is marked as incorrect, is refused once, and saves at the next
 * attempt. Both sign in first and judge the saving by what a form opened afterwards holds.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute } from './screens';

test('a customer added by name and phone has both addresses', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMERS');
  await button(page, 'Add Customer').click();
  // The message about a number cut short must not move the button away from the finger.
  await page.getByLabel('Phone Number').fill('0803');
  await button(page, 'More Details').click();
  await expect(page.getByLabel('Email Address')).toBeVisible();
  await page.getByLabel('Phone Number').fill('');
  // What is wrong is brought into view.
  await button(page, 'Address').click();
  await page.getByLabel('Zip Code (optional)').scrollIntoViewIfNeeded();
  // The name field has to be out of view first, or the message could be in the viewport without
  // the form having scrolled to it.
  await expect(page.getByLabel('Name', { exact: true })).not.toBeInViewport();
  await button(page, 'Save').first().click();
  await expect(page.getByText('At least one means of identification is required for a customer')).toBeInViewport();
  await button(page, 'Address').click();
  await page.getByLabel('Name').fill('Adunni Balogun');
  await page.getByLabel('Phone Number').fill('08031234567');
  // Were the double click to make two customers, the plain text locator below would match twice
  // and fail in Playwright's strict mode.
  await button(page, 'Save').last().dblclick();

  // The list knows the new customer already, and shows it on top: not hidden above the rows that were there.
  await expect(page.getByText('Adunni Balogun')).toBeInViewport({ ratio: 1 });
  await page.getByText('Adunni Balogun').click();
  await button(page, 'Edit').click();
  await button(page, 'Address').click();
  const billing = page.getByRole('group', { name: 'Billing Address' });
  // The single name is split at its space: "Adunni Balogun" gives first name "Adunni" and last
  // name "Balogun".
  await expect(billing.getByLabel('First Name')).toHaveValue('Adunni');
  await expect(billing.getByLabel('Last Name')).toHaveValue('Balogun');
  await expect(billing.getByLabel('Phone Number')).toHaveValue('08031234567');
  // One address for both: the second came with the first.
  await expect(page.getByRole('switch', { name: 'Use as shipping address' })).toBeChecked();
});

test('an e-mail address that reaches nobody is mended, at the second attempt', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMERS');
  const edit = { action: 'customers/SCREEN_EDIT_CUSTOMER', id: 1944 };
  await openRoute(page, 'CUSTOMER', edit);
  await expect(page.getByText('This email address is incorrect')).toBeVisible();
  const email = page.getByLabel('Email Address');
  await email.fill('adaeze.ojo2000@example.com');
  await button(page, 'Save').first().click();
  await expect(page.getByText('The email has already been taken.')).toBeVisible();

  // With an unsaved change Back asks first, and whoever continues editing must find the refused
  // address still typed in.
  await button(page, 'Back').click();
  await page.getByRole('alertdialog', { name: 'Discard Changes' }).getByRole('button', { name: 'Continue Editing' }).click();
  await expect(email).toHaveValue('adaeze.ojo2000@example.com');
  await email.fill('adunni@example.com');
  await button(page, 'Save').last().click();
  // Waiting for the form to be gone keeps the next openRoute from meeting the old form, whose
  // field holds the same text.
  await expect(page.getByRole('heading', { name: 'Edit Customer' })).toHaveCount(0);
  await openRoute(page, 'CUSTOMER', edit);
  await button(page, 'More Details').click();
  await expect(email).toHaveValue('adunni@example.com');
  // Nothing was changed since this form opened, so Back leaves without the question asked above.
  await button(page, 'Back').click();
  await expect(page.getByRole('heading', { name: 'Edit Customer' })).toHaveCount(0);
});
