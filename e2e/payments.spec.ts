/*
 * Follows transfers from the moment they reach an account until they are matched to an order or
 * listed for a new terminal. The sandbox plays the bank: sandbox.transfer puts in a payment, which
 * the app shows after a refresh or when the list is opened. A matched payment must then show the
 * same state in the list of orders, in the order and in the choice of terminal payments. One test
 * instead holds back the sums to see that the rows don't move.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, shows } from './screens';

/**
 * Buttons that are in the page but hidden, such as those of a screen underneath, are left out.
 */
const seen = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });

async function refresh(page: Page) {
  // Focus and Enter reach the button without the pointer, so neither its position nor anything
  // that lies over it matters.
  await seen(page, 'Refresh').last().focus();
  await page.keyboard.press('Enter');
}

test('a transfer that comes in is matched to its order, which then reads as paid everywhere', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await button(page, 'Orders').click();
  await page.getByRole('tab', { name: 'All' }).click();
  // The list is loaded while the order is still unpaid. The look at it further down thus shows
  // that a list already fetched is brought up to date.
  await expect(seen(page, /#4995 /)).toContainText('UNPAID');
  await openRoute(page, 'TRANSACTIONS');
  // Once this row is there, the first answer has come without the new transfer, and only the
  // refresh can bring it.
  await expect(seen(page, /ZAINAB OKEKE/)).toBeVisible();
  await sandbox.transfer({ account_number: '9876543210', amount: 216_190, sender_name: 'DAMI ONYEKA' });
  await refresh(page);
  await seen(page, /^DAMI ONYEKA .*Match Order$/).click();
  await button(page, 'Match Order').click();
  await page.getByRole('searchbox', { name: 'Search order by customer or order ID' }).fill('4995');
  await seen(page, /#4995 /)
    .last()
    .click();
  await expect(page.getByText('Are you sure you want to match this order to the ₦216,190.00 paid by your customer?')).toBeVisible();
  await button(page, 'Yes, match order').dblclick();
  await button(page, 'Okay').click();
  // Matching puts the customer's name in place of the sender's. The name must also end with the
  // amount, so a row that still offers "Match Order" doesn't fit.
  await expect(seen(page, /^Damilola Onyeka .*₦216,190\.00$/)).toBeVisible();

  await button(page, 'Orders').click();
  // "UNPAID" contains "PAID", and the lookbehind refuses it.
  await expect(seen(page, /#4995 /)).toContainText(/(?<!UN)PAID/);
  await seen(page, /#4995 /).click();
  await shows(page, 'ORDER_DETAILS');
  await expect(page.getByText('PAID', { exact: true }).filter({ visible: true }).first()).toBeVisible();

  // Nobody can match it to another order.
  await openRoute(page, 'RECORD_PAYMENT', { id: 4990, transaction_method: 'TERMINAL' });
  await button(page, 'Choose terminal payment').click();
  // The other payment is awaited first, since a list that is still loading would lack the matched
  // one as well.
  await expect(seen(page, /ZAINAB OKEKE/)).toBeVisible();
  await expect(seen(page, /ONYEKA/)).toHaveCount(0);
});

test('the payments stay under the finger when the sums above them come late', async ({ page, signIn, sandbox }) => {
  // Held from before the sign-in, so the first measurement is made without the sums.
  await sandbox.switch({ path: 'transactions/summary', hold: true });
  await signIn('busy');
  await openRoute(page, 'TRANSACTIONS');
  const top = async () => (await seen(page, /ZAINAB OKEKE/).boundingBox())!.y;
  const before = await top();
  await sandbox.release();
  await expect(page.getByText('Pending Settlement', { exact: true })).toBeVisible();
  // A shift of less than 5 pixels, up or down, is tolerated.
  expect(Math.abs((await top()) - before)).toBeLessThan(5);
});

test('a new terminal is set up, and takes its first payment', async ({ page, signIn, sandbox }) => {
  await signIn('launching');
  await openRoute(page, 'PAYMENT_METHODS', { defaultTab: 'offline' });
  await seen(page, /^Zavlo Terminal/).click();
  await shows(page, 'WELCOME_TO_ZAVLO_TERMINAL');
  await openRoute(page, 'ADD_WHATSAPP_NUMBERS');
  await page.getByLabel('WhatsApp number 1', { exact: true }).pressSequentially('8031234567');
  await button(page, '+ Add Whatsapp Number').click();
  // The button's name carries the chosen country, so finding it with NG also shows what a new
  // number starts with.
  await button(page, 'Country of WhatsApp number 2: NG').click();
  await page.getByRole('searchbox').filter({ visible: true }).fill('ghana');
  await seen(page, /Ghana/).click();
  await page.getByLabel('WhatsApp number 2', { exact: true }).pressSequentially('241234567');
  await button(page, 'Continue').filter({ visible: true }).dblclick();
  await expect(page.getByText('Terminal Account Created!')).toBeVisible();
  await button(page, 'Continue').filter({ visible: true }).last().click();
  await shows(page, 'VERIFY_WHATSAPP_NOTIFICATION');
  const account = seen(page, /^Copy account number \d{10}$/);
  // The bank transfer below needs the number, so it is read while this screen is open. The
  // button's name holds further words, but its text is the number alone.
  const account_number = (await account.textContent())!;
  await button(page, 'Yes').click();
  await button(page, 'View Terminal').click();
  await expect(page.getByText('Terminal Account Details')).toBeVisible();
  await expect(button(page, 'Test')).toBeVisible();

  await sandbox.transfer({ account_number, amount: 100, sender_name: 'HALIMA BELLO' });
  await seen(page, 'View Transactions').click();
  await expect(seen(page, /^HALIMA BELLO .*₦100\.00 Match Order$/)).toBeVisible();
  await seen(page, 'Back').click();
  await seen(page, 'Manage WhatsApp Number').click();
  // The country's code 233 is put before the typed 241234567, which shows that the second number
  // took on the chosen country.
  await expect(page.getByText('+233241234567')).toBeVisible();
});
