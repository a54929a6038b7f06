/*
 * Walks through linking a shop with Meta in one long journey: a first attempt that withholds the
 * messages and ends in an error, a second that succeeds, a look at the empty inbox, and the
 * unlinking. Each part starts from the state the former one left, so the order can't be changed.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { shows } from './screens';

test('a shop is connected with Instagram, reads its messages, and is unlinked again', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'More').click();
  await page.getByRole('link', { name: 'Connected Apps' }).click();
  await button(page, 'Continue').click();
  await page.getByRole('switch', { name: 'Meta' }).click();
  await button(page, 'Connect to Meta').click();
  await button(page, 'Continue').click();
  // Waits for the popup and presses at the same time, so that the window isn't missed. The answer
  // is matched exactly, since "Allow" is also the start of "Allow, but no messages".
  const connect = async (answer: string) => {
    const [dialog] = await Promise.all([page.waitForEvent('popup'), button(page, 'Connect to Meta').click()]);
    await dialog.getByRole('link', { name: answer, exact: true }).click();
  };
  const steps = page.getByRole('checkbox');
  // The count is awaited first, because all() takes what is there at that moment and doesn't wait.
  await expect(steps).toHaveCount(5);
  for (const step of await steps.all()) await step.click();
  await connect('Allow, but no messages');
  await shows(page, 'META_ERROR');
  await button(page, 'Try Again').click();
  await button(page, 'Continue').click();
  await connect('Allow');
  await expect(page.getByText('You have connected Meta to your website.')).toBeVisible();
  await button(page, 'Continue').click();

  const meta = page.getByRole('switch', { name: 'Meta' });
  await expect(meta).toBeChecked();
  await button(page, 'Back').click();
  await button(page, 'Messaging').click();
  await expect(page.getByText("You don't have any Instagram messages yet")).toBeVisible();
  await button(page, 'More').click();
  await page.getByRole('link', { name: 'Connected Apps' }).click();
  await meta.click();
  await button(page, 'Unlink Meta').click();
  await page.getByRole('dialog').filter({ hasText: 'successfully unlinked' }).getByRole('button', { name: 'Close' }).click();
  await expect(meta).not.toBeChecked();
  await button(page, 'Back').click();
  await expect(button(page, 'Customers')).toBeVisible();
});
