/*
 * Plays both sides of a conversation in the merchant's inbox. The first test sends, receives,
 * fails to send and sees a message withdrawn; the second turns the conversation into a customer,
 * an order, a payment request and an invoice, each step building on the one before. Messages are
 * looked up by their visible text, as the inbox beneath may hold the same words.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { button } from './merchant';
import { shows } from './screens';

/** The inbox lies below a conversation, and shows what was written last. */
const message = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
/**
 * Matches the start alone, since the button's name goes on after the person's.
 */
const person = (name: string) => new RegExp(`^${name}`);

test('a customer is answered on Instagram and writes back', async ({ page, signIn, sandbox, expectError }) => {
  // Announced at the start, because the refusal staged further down has the status 400, which the
  // browser reports as an error.
  expectError(/status of 400/);
  await signIn('chatting');
  await button(page, 'Messaging').click();
  await button(page, person('Temitope Adebayo')).click();
  const field = page.getByRole('textbox', { name: 'Message' });
  await field.pressSequentially('We open at nine.');
  // Pressed twice, yet the message may appear once.
  await button(page, 'Send message').dblclick();
  await expect(message(page, 'We open at nine.')).toHaveCount(1);
  await expect(field).toHaveValue('');
  await expect(message(page, 'Okay, thank you')).toBeVisible();
  // Measured from the top of the page: the smaller value is higher up, so the reply must stand
  // below what it answers.
  const top = async (text: string) => (await message(page, text).boundingBox())!.y;
  expect(await top('We open at nine.')).toBeLessThan(await top('Okay, thank you'));

  // What can't be sent is not lost.
  await sandbox.switch({ method: 'POST', path: '*/me/messages', status: 400, body: { error: { code: 200, error_subcode: 2534041 } }, once: true });
  await field.fill('And on Sunday at noon.');
  await button(page, 'Send message').click();
  await button(page, 'OK').click();
  // After the refusal the text is still in the field, so the merchant needn't write it again.
  await expect(field).toHaveValue('And on Sunday at noon.');
  await expect(message(page, 'And on Sunday at noon.')).toHaveCount(1);

  // The conversation is left first, so that the next message counts as unread in the inbox.
  await button(page, 'Back').click();
  await sandbox.happen('message', 'chatting');
  await expect(page.getByLabel('1 unread')).toBeVisible();
  await expect(button(page, /are you open on Sunday/)).toBeVisible();
  await sandbox.happen('message taken back', 'chatting');
  await expect(button(page, /are you open on Sunday/)).toHaveCount(0);
});

test('a sale grows out of a conversation: the customer, the order, its payment and its invoice', async ({ page, signIn }) => {
  await signIn('chatting');
  await button(page, 'Messaging').click();
  await button(page, person('Temitope Adebayo')).click();
  await button(page, 'Create Order').click();
  await page.getByRole('menuitem', { name: 'Add As New Customer' }).click();
  // The handle is carried over from the conversation and not typed here.
  await expect(page.getByRole('textbox', { name: 'Handle' })).toHaveValue('temi.styles');
  await button(page, 'Save').first().click();

  await button(page, 'Select Products').click();
  await page.getByRole('checkbox', { name: /Wine Table Runner/ }).click();
  await button(page, 'Done').click();
  await page.getByRole('radio', { name: 'UNPAID', exact: true }).click();
  await button(page, 'Record sale').click();
  await shows(page, 'MESSAGE_CHAT');
  // Recording the sale writes this message by itself. The pattern allows for line breaks between
  // its parts.
  await expect(message(page, /^Hi Temitope Adebayo,\s+I have created an order for you:\s+Wine Table Runner x 1: ₦8,200\.00/)).toBeVisible();
  await expect(button(page, 'Customer details')).toBeVisible();

  await button(page, 'Request Payment').click();
  // The order recorded above; the invoice further down is chosen by the same number.
  await button(page, /^#5001/).click();
  await button(page, 'Send').click();
  await expect(page.getByText('Payment Requested Successfully')).toBeVisible();
  // Earlier messages may hold a button of this name too, so the last one is taken.
  await expect(button(page, /Order No: 5001/).last()).toBeVisible();

  await button(page, 'Share Invoice').click();
  await button(page, /^#5001/).click();
  await button(page, 'Send Invoice').click();
  await expect(page.getByText('Invoice Sent Successfully')).toBeVisible();
  await expect(button(page, 'Open picture').last()).toBeVisible();
});
