/*
 * Checks how shared parts of the interface behave under a finger or a keyboard: toasts, search
 * icons, the country picker, lists and number fields. Several tests measure positions in the page
 * instead of reading text, so they first wait until the element is in view or the movement has
 * settled.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, settle, shows } from './screens';

test('the words of a toast take no touch from what lies below them, its link does', async ({ page }) => {
  await page.goto('/');
  await openRoute(page, 'FORGOT_PASSWORD');
  // Set after the screen has opened, so that what it sends to the API from here on fails as if
  // there were no connection.
  await page.route('**/api/**', (route) => route.abort('internetdisconnected'));
  await page.getByLabel('Email Address').filter({ visible: true }).fill('ada@example.com');
  await button(page, 'Send Reset Link').click();
  // Asks the browser which element a touch at the middle of the text would hit, and whether it
  // belongs to the toast. Where the toast lets touches through, the element below is found
  // instead.
  const takesTouch = (text: string) =>
    page.getByText(text).evaluate((element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      return Boolean(document.elementFromPoint(x + width / 2, y + height / 2)?.closest('[role=status]'));
    });
  expect(await takesTouch('There was a problem connecting to the internet')).toBe(false);
  expect(await takesTouch('How can I fix this issue?')).toBe(true);
});

test('the icons beside a search field have room for a finger each', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Customers').click();
  const places = await Promise.all(['Filter', 'Add Customer'].map(async (name) => (await button(page, name).filter({ visible: true }).boundingBox())!));
  for (const { width, height } of places) expect(Math.min(width, height)).toBeGreaterThanOrEqual(44);
  const [filter, add] = places as [(typeof places)[0], (typeof places)[0]];
  // The right edge of the first icon may touch the left edge of the second, but not pass it.
  expect(filter.x + filter.width).toBeLessThanOrEqual(add.x);
});

test('a search in a picker shows the first that match, however far down the list was', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'WHATSAPP_NUMBER_ACTION');
  await page.getByLabel(/^Country of/).click();
  const [first, last] = [button(page, /Afghanistan/), button(page, /Zimbabwe/)];
  await expect(first).toBeInViewport();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    // The short timeout ends an attempt quickly, so that the next one can scroll further.
    await expect(last).toBeInViewport({ timeout: 100 });
  }).toPass();
  // Both countries contain an "a". If the list kept its place near the end, Afghanistan would
  // match and still be out of sight.
  await page.getByRole('searchbox').pressSequentially('a');
  await expect(first).toBeInViewport();
});

test('a list stays where it was while one of its records is looked at, and another tab begins at its top', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Orders').click();
  const all = page.getByRole('tab', { name: 'All' });
  await all.click();
  // The space after the number keeps #500 from matching #5000.
  const order = (number: number) => button(page, new RegExp(`#${number} `)).filter({ visible: true });
  await expect(order(5000)).toBeVisible();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(order(4985)).toBeInViewport({ timeout: 100 });
  }).toPass();
  // Clear of the edge: Playwright would scroll before it presses. On the way up the header comes back.
  await page.mouse.wheel(0, 350);
  await settle(page);
  await page.mouse.wheel(0, -50);
  await settle(page);
  // Rounded, so that a fraction of a pixel doesn't count as a move.
  const placeOf = async () => Math.round((await order(4985).boundingBox())!.y);
  const place = await placeOf();
  await order(4985).click();
  await shows(page, 'ORDER_DETAILS');
  await page.keyboard.press('Escape');
  await shows(page, 'ORDERS');
  await settle(page);
  expect(await placeOf()).toBe(place);

  await page.getByRole('tab', { name: 'Unpaid' }).click();
  await settle(page);
  // This list was left scrolled down to 4985, so order 5000 is in view only if it starts again at
  // the top.
  await all.click();
  await expect(order(5000)).toBeInViewport();
});

test('a field for whole numbers takes no decimals, and one for an amount no minus and no second point', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'PRODUCT');
  // Types key by key, as the field may refuse single characters. Of "-1,250.5.0" the minus and the
  // second point are dropped, and the last 0 still follows the 5: "1,250.50". Of "2.5" a
  // whole-number field keeps the point but not the 5.
  const typed = async (label: string, keys: string) => {
    const field = page.getByLabel(label).filter({ visible: true });
    await field.fill('');
    await field.pressSequentially(keys);
    return field.inputValue();
  };
  expect(await typed('Stock Quantity', '2.5')).toBe('2.');
  expect(await typed('Stock Quantity', '1,000')).toBe('1000');
  expect(await typed('Enter price', '-1,250.5.0')).toBe('1,250.50');
});
