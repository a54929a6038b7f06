/*
 * Covers the list of orders and what is reached from it: searching, filtering, changing several
 * orders at once, deleting, resolving missing goods and writing invoice notes. The two locators at
 * the top find rows and the search field among visible elements only. Orders are followed by their
 * numbers, and a change counts once the list itself shows it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { button, doubleTap } from './merchant';
import { openRoute, shows } from './screens';

/**
 * The sum must come before the number, and the space after it keeps #500 from matching #5000.
 */
const order = (page: Page, number: number) => page.getByRole('button', { name: new RegExp(`₦.* #${number} `) }).filter({ visible: true });
const search = (page: Page) => page.getByRole('searchbox').filter({ visible: true });

test('a merchant finds orders by buyer and day, ships some at once and deletes one', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Orders').click();
  await expect(order(page, 5000)).toBeVisible();
  await search(page).fill('jide okoro');
  // Order 5000 was visible before the search too, so the disappearance of 4999 is what shows that
  // the search has taken effect. Checking 5000 alone could pass on the old list.
  await expect(order(page, 4999)).toHaveCount(0);
  await expect(order(page, 5000)).toBeVisible();
  await search(page).fill('');

  // Chosen with the present time of day, both mean the whole of today.
  await button(page, 'Filter').click();
  for (const end of ['From', 'To']) {
    await page.getByRole('combobox', { name: `Order Date (${end})` }).click();
    await button(page, 'Confirm').last().click();
  }
  await button(page, 'Apply').last().click();
  await expect(page.getByText('Date from')).toBeVisible();
  await expect(order(page, 5000)).toBeVisible();
  // Order 4980 was placed on another day, so its absence shows that the filter works; 5000 alone
  // would be there without it.
  await expect(order(page, 4980)).toHaveCount(0);
  await button(page, 'Clear Filter').click();

  // The card of what needs attention comes up under the finger.
  await doubleTap(page, button(page, 'Select'));
  // Both orders can be ticked only if the second tap on "Select" did not open the card or leave
  // the selection.
  for (const number of [5000, 4999]) await page.getByRole('checkbox', { name: `Select order #${number}` }).click();
  await button(page, 'Menu').click();
  await button(page, 'Change shipping status').click();
  await button(page, 'DELIVERED').dblclick();
  await expect(page.getByText('Shipping status successfully changed')).toBeVisible();
  await expect(order(page, 4999)).toContainText('DELIVERED');

  await page.getByRole('tab', { name: 'Unpaid' }).click();
  const first = page
    .getByRole('button', { name: /^Order options/ })
    .filter({ visible: true })
    .first();
  // The number is read before the deletion, since the locator would point to the next order
  // afterwards. A label that ends in #4993 gives 4993; any words after the number would make it
  // NaN.
  const number = Number((await first.getAttribute('aria-label'))!.split('#')[1]);
  await first.click();
  await button(page, 'Delete Order').click();
  // The question has a "Delete" button of its own, and looking inside the dialog keeps it apart
  // from others.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText(`Order #${number} deleted successfully!`)).toBeVisible();
  await expect(order(page, number)).toHaveCount(0);
});

test('an order whose goods are missing is resolved from the card that tells of it', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Orders').click();
  await button(page, /^18 orders require urgent attention\./).click();
  await button(page, 'Resolve Orders').click();
  await page.getByRole('dialog', { name: 'Orders: Attention' }).getByRole('button', { name: /#/ }).first().click();
  await shows(page, 'ORDER_DETAILS');
  await button(page, 'Fulfil Order').click();
  await button(page, 'Fulfil This Order').click();
  await expect(page.getByText('Order Resolved successfully!')).toBeVisible();
  await button(page, 'Back').filter({ visible: true }).click();
  // One order resolved takes the card from 18 to 17, without the list being opened afresh.
  await expect(button(page, /^17 orders require urgent attention\./)).toBeVisible();
});

test('the first invoice note is written, used and deleted', async ({ page, signIn }) => {
  await signIn('launching');
  await openRoute(page, 'ORDERS');
  await button(page, 'Okay').click();
  await button(page, 'Invoice note').click();
  await shows(page, 'ADD_INVOICE_NOTE');
  await page.getByLabel('Enter Title').fill('Returns');
  // The note is written in an editor within an iframe, which locators on the page itself don't
  // reach.
  const text = page.frameLocator('iframe').locator('[contenteditable=true]');
  // The click puts the cursor into the editor, so that "Bold" applies to the words typed next.
  await text.click();
  await button(page, 'Bold').click();
  await text.pressSequentially('Within 7 days');
  await button(page, 'Save and Activate').dblclick();
  await expect(page.getByText('Note saved and activated successfully')).toBeVisible();
  await shows(page, 'ORDERS');
  await button(page, 'Invoice note').click();
  // The assertion accepts just one matching switch, so a second note saved by the double click
  // would fail here.
  await expect(page.getByRole('switch', { name: 'Use Returns' })).toBeChecked();
  await button(page, 'Returns Within 7 days').click();
  await button(page, 'Delete').click();
  await button(page, 'Yes, delete').dblclick();
  await expect(page.getByText('Note Deleted successfully')).toBeVisible();
  await shows(page, 'INVOICE_NOTE');
  // No switch is left, so the one deleted note was the only one.
  await expect(page.getByRole('switch')).toHaveCount(0);
});
