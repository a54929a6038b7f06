/*
 * These journeys make a change in one part of the app and look for it in another whose page was
 * already open. The first is one long session that renames a customer, records a sale, deletes a
 * product and adds a customer, going back to the affected list or figure after each. The second
 * changes an order behind the app's back and lets a notification lead to it. Figures are read
 * before the change and compared afterwards, so the order of the steps matters.
 */
import { expect, test } from './journey';
import { button, seen } from './merchant';
import { shows } from './screens';

/**
 * Exists in the browser page, not in the test's own process, so it can be used only inside
 * page.evaluate.
 */
declare const outside: { emit: (event: string, data: object) => void };

test('what is changed in one part of the app is true in all others, also where a page stayed open', async ({ page, signIn }) => {
  await signIn('busy');
  // The step up to the parent takes in the figure that stands beside the label.
  const newCustomers = page.getByText('New Customers', { exact: true }).locator('..');
  // Waits for a figure other than zero, or the text kept for comparison could be one from before
  // the numbers had loaded.
  await expect(newCustomers).toContainText(/[1-9]/);
  const customersBefore = (await newCustomers.textContent())!;

  // A customer gets another name on the way from an order.
  await button(page, 'Orders').click();
  await button(page, /^Jide Okoro/)
    .first()
    .click();
  await button(page, /^Contact Customer/).click();
  await button(page, 'Edit').last().click();
  await page.getByLabel('Name', { exact: true }).fill('Jide Bello');
  await seen(page, 'Save').last().click();
  await expect(page.getByRole('heading', { name: 'Jide Bello' })).toBeVisible();
  await seen(page, 'Back').click();
  await shows(page, 'ORDER_DETAILS');
  await seen(page, 'Back').click();
  // The s flag lets the dot cross line breaks between the name and the order number 5000.
  await expect(button(page, /^Jide Bello.*5000/s)).toBeVisible();

  // The sums above the payments count a sale that is made while they are open.
  await button(page, 'More').click();
  await page.getByRole('link', { name: 'Transactions' }).click();
  const offline = page.getByText('Total Offline Transactions').locator('..');
  await expect(offline).toContainText(/NGN [1-9]/);
  const offlineBefore = (await offline.textContent())!;
  // The transactions are left open under More while the sale is made from Home, so their totals
  // have to change on a page that was loaded earlier.
  await button(page, 'Home').click();
  await button(page, 'Create Order').click();
  await button(page, 'Select Products').click();
  await page.getByRole('checkbox', { name: /Wine Table Runner/ }).click();
  await button(page, 'Done').click();
  await page.getByRole('radio', { name: 'PAID', exact: true }).click();
  await page.getByRole('combobox', { name: 'Payment Mode' }).click();
  await page.getByRole('radio', { name: 'Cash' }).click();
  await button(page, 'Record sale').click();
  await button(page, 'Done').click();
  await button(page, 'More').click();
  await expect(button(page, /8,200\.00/).first()).toBeVisible();
  // Compared with the text read before the sale; that the sale is listed does not yet show that
  // the sum counts it.
  await expect(offline).not.toHaveText(offlineBefore);

  // A discount no longer covers a product that is deleted.
  await seen(page, 'Back').click();
  await page.getByRole('link', { name: 'Discounts & Coupons' }).click();
  await expect(button(page, /^10% Discount 29 Items/)).toBeVisible();
  await button(page, 'Products').click();
  await button(page, /^Indigo Ankara Sneakers/).click();
  await seen(page, 'Delete').click();
  await button(page, 'Yes, Delete').click();
  await shows(page, 'PRODUCTS');
  await button(page, 'More').click();
  // The deleted product accounted for three of the items: 29 less 3 leaves 26.
  await expect(button(page, /^10% Discount 26 Items/)).toBeVisible();

  await button(page, 'Customers').click();
  await button(page, 'Add Customer').click();
  await page.getByLabel('Name', { exact: true }).fill('Zuri Ade');
  await page.getByLabel('Phone Number', { exact: true }).fill('08031119999');
  await seen(page, 'Save').last().click();
  await shows(page, 'MESSAGING');
  await button(page, 'Home').click();
  // The text was read at the very start of the session, so Home has to renew a figure it has long
  // had on show.
  await expect(newCustomers).not.toHaveText(customersBefore);
});

test('what a notification tells of an order shows in the list beneath it, too', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Orders').click();
  const order = button(page, /^Jide Okoro/).first();
  // Seeing SHIPPED first proves that the list was loaded with the old state, so DELIVERED at the
  // end must be an update.
  await expect(order).toContainText('SHIPPED');
  // A colleague, on another phone.
  await page.evaluate(() =>
    fetch('/api/orders/actions/?action=markAsDelivered', {
      method: 'POST',
      body: JSON.stringify({ id: 5000, action: 'markAsDelivered' }),
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${localStorage.getItem('secret.auth.idToken')}` },
    }),
  );
  // The request above did not pass through the app's own code, so opening the notification is what
  // brings the app to the changed order. Its data carries the order number as a string.
  await page.evaluate(() => outside.emit('push.opened', { notification: {}, data: { order_id: '5000' } }));
  await shows(page, 'ORDER_DETAILS');
  await seen(page, 'Back').click();
  // The locator is looked up afresh here, in the list under the order's page, which must have
  // taken over the new state.
  await expect(order).toContainText('DELIVERED');
});
