/*
 * Two journeys follow a price reduction from its form to its effect. The discount is made for
 * chosen products, seen in a product's price, changed and deleted by way of that product, after
 * which the old price must be back. The coupon is first refused for a missing code and then for
 * one already taken, before it is saved, found by search and copied. Both submit their forms with
 * a double tap, which must not start the action twice.
 */
import { expect, test } from './journey';
import { button, doubleTap } from './merchant';
import { openRoute, shows } from './screens';

// The coupon's Copy button writes to the clipboard, which the browser may refuse without this
// permission.
test.use({ permissions: ['clipboard-write'] });

test('a discount lowers prices at once, until it is deleted from one of its products', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await button(page, 'More').click();
  await page.getByRole('link', { name: 'Discounts & Coupons' }).click();
  await button(page, 'Create Discount').click();
  await page.getByLabel('Amount').pressSequentially('20');
  await page.getByRole('combobox', { name: 'Select Product/Collection' }).click();
  await page.getByRole('searchbox').pressSequentially('Wine Table');
  await page.getByRole('checkbox', { name: /Wine Table Runner/ }).click();
  // The next product does not match the search text, so the box is emptied; what was ticked under
  // the search has to stay chosen.
  await button(page, 'Clear search').click();
  await button(page, /Sky Baby Romper/).click();
  await page.getByRole('checkbox', { name: 'Select all product variations' }).click();
  // The second tap must not reach the button of the form beneath.
  await doubleTap(page, button(page, 'Done'));
  // Variations count one by one, so the two products come to three items.
  await expect(page.getByText('3 items selected')).toBeVisible();
  // One refusal with a message to dismiss; the form must keep its contents, as it is sent again
  // unchanged.
  await sandbox.switch({ method: 'POST', path: 'v2/discounts', once: true, status: 422 });
  await button(page, 'Create Discount').click();
  await button(page, 'OK').click();
  await doubleTap(page, button(page, 'Create Discount'));
  await shows(page, 'DISCOUNTS');
  // Exactly one, although the form was sent, refused and then tapped twice.
  await expect(button(page, /^20% Discount 3 Items/)).toHaveCount(1);

  await button(page, 'Products').click();
  const runner = button(page, /^Wine Table Runner/);
  // 20% off ₦8,200.00 takes away ₦1,640.00 and leaves ₦6,560.00.
  await expect(runner).toContainText('₦6,560.00');
  await runner.click();
  await page.getByRole('link', { name: '20% off' }).click();
  await shows(page, 'DISCOUNT_ITEM_DETAILS');
  await button(page, 'Remove Sky Baby Romper (3 months)').click();
  await button(page, 'Remove product').click();
  await expect(button(page, 'Remove Sky Baby Romper (3 months)')).toHaveCount(0);
  await button(page, 'Add New Item').click();
  // A script is quicker than the picker, which may still be opening.
  await expect(page.getByRole('dialog').getByRole('checkbox').first()).toBeVisible();
  await page.getByRole('tab', { name: 'Collections' }).click();
  await page.getByRole('checkbox', { name: /Menswear/ }).click();
  await button(page, 'Done').click();
  await expect(button(page, 'Remove Menswear')).toBeVisible();
  await button(page, 'Delete').click();
  await button(page, 'Delete discount').click();
  // The discount was opened from the product, so deleting it leads back there, to a page that must
  // have dropped the reduced price.
  await shows(page, 'PRODUCT_DETAILS');
  await expect(page.getByText('20% off')).toHaveCount(0);
  await expect(page.getByText('₦8,200.00').last()).toBeVisible();
});

test('a coupon with a code of its own is made, found and shared', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'DISCOUNTS');
  await page.getByRole('tab', { name: 'Coupon' }).click();
  await button(page, 'Add Coupon').click();
  await page.getByLabel('Description eg.').fill('Easter');
  await page.getByLabel('Amount').fill('15');
  const code = page.getByRole('textbox', { name: 'Coupon Code' });
  // The lower window makes the form longer than the view, so the code field can be scrolled out of
  // sight.
  await page.setViewportSize({ width: 390, height: 640 });
  await page.getByRole('link', { name: /maximum number of times/ }).scrollIntoViewIfNeeded();
  // Without this the message might be in view from the start, and nothing would show that the form
  // had scrolled to it.
  await expect(code).not.toBeInViewport();
  await button(page, 'Create Coupon Code').click();
  // What is missing comes into view.
  await expect(page.getByText('Please create a coupon code')).toBeInViewport();
  await code.pressSequentially('OWAMBE 15');
  await button(page, 'Create Coupon Code').click();
  await expect(page.getByText('The code has already been taken.')).toBeVisible();
  await code.fill('EASTER15');
  await doubleTap(page, button(page, 'Create Coupon Code'));
  await shows(page, 'COUPON_SUCCESS');
  await button(page, 'View Coupon').click();
  await page.getByRole('tab', { name: 'Coupon' }).click();
  await page.getByRole('searchbox').fill('easter');
  await button(page, /^EASTER15 15% off/).click();
  await expect(page.getByText('Usage: 0 customers')).toBeVisible();
  // Unlike the discount above, a coupon offers no adding of items.
  await expect(button(page, 'Add New Item')).toHaveCount(0);
  await button(page, 'Copy').click();
  await expect(page.getByText('Coupon code copied successfully')).toBeVisible();
});
