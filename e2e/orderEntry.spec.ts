/*
 * Takes sales from an empty form to a recorded order, and an existing order to its second payment.
 * The sandbox holds back or refuses chosen requests, and loseAnswers stands in for a broken line,
 * so that late, failed and unanswered requests can be tried as well as quick fingers. Such a
 * disturbance has to be set before the press or sign-in that sends the request. The outcome is
 * read from amounts, order numbers and the screen that shows.
 */
import { expect, test } from './journey';
import { button, loseAnswers } from './merchant';
import { openRoute, shows } from './screens';

/**
 * The s flag lets the dot run across line breaks between the label and the amount. The text
 * becomes part of the pattern, so special characters in it keep their meaning there.
 */
const total = (text: string) => new RegExp(`Total Amount.*${text}`, 's');

test('a sale is put together and paid by a transfer to the terminal', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Create Order').click();
  await page.getByRole('combobox', { name: 'Select Customer (optional)' }).click();
  await page.getByRole('searchbox').fill('adaeze');
  await button(page, /Adaeze Ojo/)
    .first()
    .click();

  await button(page, 'Select Products').click();
  await page.getByRole('checkbox', { name: /Wine Table Runner/ }).click();
  await button(page, /Sky Baby Romper/).click();
  await page.getByRole('checkbox', { name: /3 months/ }).click();
  await button(page, 'Done').click();
  const romper = page.getByRole('group', { name: 'Quantity of Sky Baby Romper: 3 months' });
  // Every press of a quick finger counts.
  await romper.getByRole('button', { name: 'One more' }).dblclick();
  // Choosing the product gives a quantity of 1, and the two presses make it 3.
  await expect(romper).toContainText('3');

  await button(page, /^Discount/).click();
  await page.getByRole('combobox', { name: 'Discount Type' }).click();
  await page.getByRole('radio', { name: 'Percentage (%)' }).click();
  await page.getByLabel('Discount', { exact: true }).fill('10');
  await button(page, /^Shipping Fee/).click();
  await button(page, /Lagos Mainland/).click();
  await button(page, /^Taxes/).click();
  await page.getByRole('checkbox', { name: /VAT/ }).click();
  await button(page, 'Save').click();
  // 8,200 + 3 x 7,900, less a tenth, with 7.5% on the rest and the delivery.
  await expect(page.locator('body')).toContainText(total('₦33,363.25'));

  await page.getByRole('radio', { name: 'PAID', exact: true }).click();
  // A sale marked as paid can't be recorded until it is known how it was paid; here the terminal
  // payment supplies that.
  await expect(button(page, 'Record sale')).toBeDisabled();
  await button(page, 'Choose terminal payment').click();
  await button(page, /Match Order/)
    .first()
    .click();
  // Two quick presses must record one sale. It gets number 5001, and the missing order 5002 below
  // shows that no second one was made.
  await button(page, 'Record sale').dblclick();
  await expect(page.getByText("You've successfully recorded an order.")).toBeVisible();
  await button(page, 'Done').click();
  await openRoute(page, 'ORDER_DETAILS', { id: 5001 });
  for (const text of ['Adaeze Ojo', '₦33,363.25']) await expect(page.getByText(text).last()).toBeVisible();
  await openRoute(page, 'ORDER_DETAILS', { id: 5002 });
  await expect(page.getByText('Order no longer exists or not available in current logged in location')).toBeVisible();
});

// The const assertion keeps the names as literal types instead of widening them to string.
for (const shop of ['busy', 'launching'] as const) {
  test(`"New Product" stays under the finger when the products of the ${shop} shop come late`, async ({ page, signIn, sandbox }) => {
    // The hold comes before the sign-in, so the products can't be answered before the button has
    // been measured.
    await sandbox.switch({ path: 'v2/products', hold: true });
    await signIn(shop);
    await button(page, 'Create Order').click();
    // boundingBox gives null for an element that isn't visible; reading x then throws and ends the
    // test.
    const left = async () => (await button(page, 'New Product').boundingBox())!.x;
    const loading = page.getByRole('group', { name: 'Products' }).getByRole('progressbar');
    await expect(loading).toBeVisible();
    const before = await left();
    // On a slow line they may only now be on their way.
    await expect(async () => {
      await sandbox.release();
      // The short timeout makes an attempt fail soon, so that toPass comes round to release again.
      // With the usual wait, a request that arrived after the release would be held for much
      // longer.
      await expect(loading).toHaveCount(0, { timeout: 500 });
    }).toPass();
    expect(await left()).toBe(before);
  });
}

test('the second tap of a slow finger presses nothing that has come up under it', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Create Order').click();
  await button(page, 'Select Products').click();
  await page.getByRole('checkbox', { name: /Wine Table Runner/ }).click();
  // Taps the middle of a button twice, at a spot measured once beforehand. A button at x 100 with
  // a width of 80 is tapped at 140 both times, whatever lies there by then. The 450 ms run from
  // the start of the first tap, since both promises begin together.
  const tapTwice = async (name: string) => {
    const { x, y, width, height } = (await button(page, name).boundingBox())!;
    const spot = [x + width / 2, y + height / 2] as const;
    // The finger doesn't wait for the page, as a script does.
    await Promise.all([page.touchscreen.tap(...spot), page.waitForTimeout(450).then(() => page.touchscreen.tap(...spot))]);
  };
  // "Record sale" lies at the same place.
  await tapTwice('Done');
  // The quantity can be found only if the second tap on "Done" did not record the sale and leave
  // the form.
  const runner = page.getByRole('group', { name: 'Quantity of Wine Table Runner' });
  // The quantity goes up to 2 first, so that one tap on "One less" brings it to 1, where "Remove"
  // is offered. The second tap would then fall on a button that asks to remove the product.
  await runner.getByRole('button', { name: 'One more' }).click();
  await expect(runner).toContainText('2');
  await tapTwice('One less of Wine Table Runner');
  await expect(runner).toContainText('1');
  // The question of a second press would lie over it.
  await runner.getByRole('button', { name: 'Remove' }).click();
  await expect(button(page, 'Remove product')).toBeVisible();
});

test('a sale that was recorded without an answer is found, not recorded again', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Create Order').click();
  await button(page, 'Select Products').click();
  await page.getByRole('checkbox', { name: /Wine Table Runner/ }).click();
  await button(page, 'Done').click();
  // Set just before the sale is recorded, so that the requests which fill the form are answered as
  // usual.
  await loseAnswers(page, '/orders');
  await button(page, 'Record sale').click();
  // The success screen must come although the answer was lost, without the merchant pressing
  // "Record sale" again.
  await shows(page, 'ORDER_SUCCESS');
});

test('an order that grew has its second payment recorded at once, and again after a look when that failed', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'ORDER_DETAILS', { id: 5000 });
  await button(page, 'Edit').click();
  // One more piece raises the total above what has been paid, which is what brings up "Record
  // Payment".
  await button(page, /^One more/)
    .first()
    .click();
  await button(page, 'Save').last().click();
  await button(page, 'Record Payment').click();
  await page.getByRole('combobox', { name: 'Payment Method' }).click();
  await page.getByRole('radio', { name: 'Cash' }).click();
  // Just the first attempt to record the payment fails. The merchant is asked to check, and the
  // same sheet then sends it again with the payment method still chosen.
  await sandbox.switch({ path: 'transactions', method: 'POST', status: 502, once: true });
  // "Save" is looked for inside the sheet, so that buttons of the same name elsewhere on the page
  // don't match.
  const sheet = page.getByRole('dialog', { name: 'Record Transaction' });
  await sheet.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('alertdialog', { name: 'Please check first' }).getByRole('button', { name: 'OK' }).click();
  await sheet.getByRole('button', { name: 'Save' }).click();
  await shows(page, 'ORDER_DETAILS');
  // The exact match keeps "UNPAID" and "PARTIALLY PAID" from passing for a full payment.
  await expect(page.getByText('PAID', { exact: true })).toBeVisible();
});
