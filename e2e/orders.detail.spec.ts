/*
 * Works through a single order's screen: confirming and refunding a payment, shipping, and
 * fetching the papers. Repeated presses and lost answers must not book money twice, which the
 * tests see from the entries and buttons left on the screen. For the papers, the downloaded file
 * itself is opened, and a broken answer must lead to a message and no file.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from './journey';
import { button, doubleTap, loseAnswers } from './merchant';
import { openRoute, shows } from './screens';

test('a merchant confirms a payment that was too high, gives the rest back, and sends the goods with their papers', async ({ page, signIn }) => {
  await signIn('busy');
  // Its payment of ₦60,500.00 is pending.
  await openRoute(page, 'ORDER_DETAILS', { id: 4997 });
  await button(page, 'Confirm Payment').click();
  await button(page, 'PARTIALLY PAID').click();
  // The field is emptied first, because pressSequentially adds to what is there. It types key by
  // key, as a merchant would, with the comma included.
  await page.getByLabel('Amount').fill('');
  await page.getByLabel('Amount').pressSequentially('62,000');
  await button(page, 'Record Payment').click();
  await expect(page.getByText('Payment Confirmation Successful!')).toBeVisible();
  // 62,000 received less the 60,500 due leaves 1,500 to give back.
  await button(page, 'Refund ₦1,500.00').click();
  await button(page, "Yes, I've Refunded").dblclick();
  // A single entry after the double click shows that the refund was booked once.
  await expect(page.getByText('Amount Refunded')).toHaveCount(1);
  await expect(button(page, 'Refund ₦1,500.00')).toHaveCount(0);

  // The second tap lies on the question's own button, or beside it, and answers nothing.
  await doubleTap(page, button(page, 'Mark as Shipped'));
  await expect(page.getByText('This will notify the customer via email that their order has been shipped')).toBeVisible();
  await button(page, 'Yes, Continue').click();
  await expect(button(page, 'Mark as Delivered')).toBeVisible();

  for (const [name, file] of [
    ['Print Shipping Slip', /^\d+-order-shipping-slip\.pdf$/],
    ['Send receipt', /^\d+-receipt\.pdf$/],
  ] as const) {
    // Both promises start together, so the download is already awaited when the click sets it off.
    const [download] = await Promise.all([page.waitForEvent('download'), button(page, name).click()]);
    expect(download.suggestedFilename()).toMatch(file);
    // A PDF begins with these five bytes, so an error page saved under a .pdf name would fail
    // here.
    expect(
      readFileSync(await download.path())
        .subarray(0, 5)
        .toString(),
    ).toBe('%PDF-');
  }
});

test('a payment that was recorded without an answer is not recorded a second time', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'ORDER_DETAILS', { id: 4991 });
  await loseAnswers(page, '/transactions');
  await button(page, 'Confirm Payment').click();
  await button(page, 'FULLY PAID').click();
  await expect(page.getByText('Please check first')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByRole('group', { name: 'Transactions' })).toContainText('BANK');
  // With the payment found in the list, the button is gone, and nothing invites the merchant to
  // record it again.
  await expect(button(page, 'Confirm Payment')).toHaveCount(0);
});

test('a document that can not be had is told, and no page passes for it', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'ORDER_DETAILS', { id: 4997 });
  // The invoice request is answered with HTML where a document is expected.
  await sandbox.switch({ path: 'orders/4997/invoice', body: 'html' });
  let downloads = 0;
  // The listener is in place before the press, and the count is read after the message has
  // appeared, so a file handed over in between would be noticed.
  page.on('download', () => {
    downloads += 1;
  });
  await button(page, 'Send invoice').click();
  await expect(page.getByText('Failed to share')).toBeVisible();
  expect(downloads).toBe(0);
  await button(page, 'OK').click();
  await button(page, 'Back').click();
  await shows(page, 'HOME_TAB');
});
