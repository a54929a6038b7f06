/*
 * Covers campaigns from the first press to the report, together with the credits that pay for
 * them. The first test buys credits in the middle of writing and must find its draft again, the
 * second loses the answer to the sending, and the third leaves the payment page before the payment
 * is booked. In each, the danger is doing something twice: sending a campaign or paying for
 * credits.
 */
import { expect, test } from './journey';
import { button, doubleTap, leaveAndPay } from './merchant';
import { shows } from './screens';

test('a campaign is written, paid for with credits bought on the way, and sent once', async ({ page, signIn }) => {
  await signIn('chatting');
  await button(page, 'Messaging').click();
  await page.getByRole('tab', { name: 'Campaigns' }).click();
  await button(page, 'New campaign').click();
  // Matched exactly, because the name is also the start of "Select Customer Group".
  await page.getByRole('combobox', { name: 'Select Customer', exact: true }).click();
  await button(page, 'Edit Adaeze Ojo').click();
  // The customer is given an address on the way, and is then ticked in the list by that very
  // address.
  await page.getByLabel('Email Address').fill('adaeze@example.com');
  await button(page, 'Save Changes').click();
  await page.getByRole('checkbox', { name: 'adaeze@example.com' }).click();
  await button(page, 'Select Customers').click();
  await page.getByRole('combobox', { name: 'Select Customer Group' }).click();
  await page.getByRole('checkbox', { name: /^Lace only/ }).click();
  await button(page, 'Select Customer Group(s)').click();
  await expect(page.getByText(/^Excluded Selections \(\d+\)$/)).toBeVisible();
  await button(page, 'Proceed').click();
  await page.getByLabel(/^Campaign name/).pressSequentially('New lace');
  // The subject is still empty, so this first press has to be refused. The same button is pressed
  // again once the subject and the text are filled in.
  await button(page, 'Preview & Send Campaign').click();
  await expect(page.getByText('The subject field is required.')).toBeVisible();
  await page.getByLabel('Campaign Subject').pressSequentially('It is here');
  // The editor of the message lives in a frame of its own, which the page's locators don't look
  // into.
  await page.frameLocator('iframe').getByRole('textbox').pressSequentially('Come and see');
  await button(page, 'Preview & Send Campaign').click();
  await expect(page.getByText('Credit: 1240')).toBeVisible();

  await page.getByRole('link', { name: 'Get more credits' }).click();
  await page.getByRole('combobox', { name: 'Select number of messaging credits' }).click();
  await page.getByRole('radio', { name: '500 Credits' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Pay NGN 2,500').click();
  await page.frameLocator('iframe[title=Payment]').getByRole('button', { name: 'Pay', exact: true }).click();
  await button(page, 'Done').click();
  // 1240 credits and the 500 just bought. The way back must lead to the preview, where the
  // campaign can still be sent.
  await expect(page.getByText('Credit: 1740')).toBeVisible();

  // Unlike a double click, this leaves 120 milliseconds between the presses, so that the second
  // may fall on a page that has already begun to move. The count below shows that one campaign
  // came of it.
  await doubleTap(page, button(page, 'Send Campaign'));
  await shows(page, 'MESSAGING');
  const sent = button(page, /^New lace \d+ Customers \| Sending/);
  await expect(sent).toHaveCount(1);
  await sent.click();
  await page.getByRole('link', { name: 'View Report' }).click();
  await expect(page.getByText('Adaeze Ojo')).toBeVisible();
});

test('a campaign whose answer is lost is not sent again before the merchant has looked', async ({ page, signIn, sandbox }) => {
  await signIn('chatting');
  await button(page, 'Messaging').click();
  await page.getByRole('tab', { name: 'Campaigns' }).click();
  await button(page, 'New campaign').click();
  await page.getByRole('combobox', { name: 'Select Messaging channel' }).click();
  await page.getByRole('radio', { name: 'SMS' }).click();
  await page.getByRole('combobox', { name: 'Select Customer', exact: true }).click();
  await page.getByRole('checkbox', { name: /Sade Akpan/ }).click();
  await button(page, 'Select Customers').click();
  await page.getByLabel(/^Campaign name/).fill('Payday');
  await page.getByLabel('Enter campaign message content').fill('10% off <b>today</b>');
  // With the answer dropped, the app can't know whether the campaign went out. So it must ask the
  // merchant to check and not simply offer another try.
  await sandbox.switch({ method: 'POST', path: 'campaign', body: 'dropped' });
  await button(page, 'Preview & Send Campaign').click();
  // An SMS is shown letter by letter.
  await expect(page.frameLocator('iframe').getByText('10% off <b>today</b>')).toBeVisible();
  await button(page, 'Send Campaign').click();
  await expect(page.getByText('Please check first')).toBeVisible();
  await button(page, 'OK').click();
  // The draft is kept after the warning, and the merchant decides what becomes of it.
  await expect(page.getByLabel(/^Campaign name/)).toHaveValue('Payday');
  await page.getByRole('combobox', { name: 'Select Messaging channel' }).click();
  await page.getByRole('radio', { name: 'Email' }).click();
  // As an SMS the tags were plain characters of the message. In the email editor the same text is
  // read as markup, so the tags no longer show among the words.
  await expect(page.frameLocator('iframe').getByRole('textbox')).toHaveText('10% off today');
  await button(page, 'Back').click();
  await button(page, 'Discard').click();
  // In the list a campaign's name is followed by its number of customers, which the digit stands
  // for.
  await expect(button(page, /^Payday \d/)).toHaveCount(0);
});

test('credits that are booked after the payment page was left are not paid for again', async ({ page, signIn }) => {
  await signIn('chatting');
  await button(page, 'Messaging').click();
  await page.getByRole('tab', { name: 'Campaigns' }).click();
  await button(page, 'Get Credits').click();
  await page.getByRole('combobox', { name: 'Select number of messaging credits' }).click();
  await page.getByRole('radio', { name: '500 Credits' }).click();
  await button(page, 'Continue').click();
  await button(page, 'Pay NGN 2,500').click();
  // The payment is posted after the page was left, so the app gets no word from the frame and has
  // to find out by itself.
  await leaveAndPay(page);
  // 1240 and 500 make 1740; a second purchase would have made it 2240.
  await expect(page.getByText('Your payment has arrived. You now have 1740 messaging credits.')).toBeVisible();
  await expect(button(page, 'Pay NGN 2,500')).toHaveCount(0);
  await button(page, 'Done').click();
  await shows(page, 'MESSAGING');
});
