/*
 * Follows the home screen of a merchant: news that arrives while the app is open, the figures, the
 * offers that turn by themselves, and the referral code on a small screen. The first two tests let
 * something happen in the sandbox after signing in and wait for the page to show it without a
 * reload.
 */
import { expect, test } from './journey';
import { button } from './merchant';
import { shows } from './screens';

/**
 * The first order and the new domain are announced under the same name, so the tests tell them
 * apart by the text.
 */
const dialog = { name: 'Congratulations!' };

test('a merchant hears of the first order at once, on whatever page, and sees it in the figures', async ({ page, signIn, sandbox }) => {
  await signIn('not-referring');
  await button(page, 'View Referrals').or(page.getByText('Total sales')).first().waitFor();
  // Climbs from the label to its parent, whose text holds the figure as well.
  const orders = page.getByText('Orders', { exact: true }).first().locator('..');
  const before = (await orders.textContent())!;
  await button(page, 'Customers').click();
  // The channel of the shop itself is closed to the app: the order also comes over another one.
  await sandbox.happen('first order', 'not-referring');
  await expect(page.getByRole('dialog', dialog)).toContainText("You've made your first online sale.");
  await button(page, 'Dismiss').click();
  await expect(page.getByRole('dialog', dialog)).toHaveCount(0);
  await button(page, 'Home').click();
  await expect(orders).not.toHaveText(before);
});

test('a channel that is partly refused and drops goes on with the rest', async ({ page, signIn, sandbox }) => {
  await page.route('**/broadcasting/auth', async (route) => {
    // Requests that mention Uptime pass. The first other one is refused with a 403 and takes the
    // handler away, so that later ones reach the back end.
    if (route.request().postData()?.includes('Uptime')) return route.continue();
    await route.fulfill({ status: 403 });
    return page.unroute('**/broadcasting/auth');
  });
  await signIn('busy');
  await expect(page.getByText('Total sales')).toBeVisible();
  await sandbox.happen('verification');
  await sandbox.live(false);
  await sandbox.live(true);
  await sandbox.happen('domain');
  const announced = page.getByRole('dialog', dialog);
  await expect(announced).toContainText('https://adunnibridal.com');
  const opened = page.waitForEvent('popup');
  await announced.getByRole('button', { name: 'Visit Website' }).click();
  await (await opened).close();
  await expect(announced).toHaveCount(0);
});

test('offers take turns, and a finger turns them back', async ({ page, signIn }) => {
  await signIn('busy');
  const [report, orders] = [page.getByRole('button', { name: /^Zavlo Wrapped 2024/ }), page.getByRole('button', { name: /^Track Orders/ })];
  await expect(report).toBeInViewport({ ratio: 0.9 });
  // Nobody touches the page here: the longer wait leaves the offers time to turn on their own.
  await expect(orders).toBeInViewport({ ratio: 0.9, timeout: 8000 });
  const { x, y } = (await orders.boundingBox())!;
  await page.mouse.move(x + 60, y + 60);
  await page.mouse.down();
  // Drags 200 pixels to the right, in steps so that the page sees a movement and not a jump. It
  // must not count as a press either, hence the check for the home tab below.
  await page.mouse.move(x + 260, y + 70, { steps: 5 });
  await page.mouse.up();
  await expect(report).toBeInViewport({ ratio: 0.9 });
  await shows(page, 'HOME_TAB');
  await report.focus();
  await page.keyboard.press('Tab');
  await expect(orders).toBeInViewport({ ratio: 0.9 });
  await page.keyboard.press('Enter');
  await shows(page, 'ORDERS');
});

test('a narrow phone shows the referral code whole', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await signIn('busy');
  const code = button(page, 'Copy referral code').getByText('ADUNNI7');
  // Text that is cut off is wider inside than the box that shows it.
  expect(await code.evaluate(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth)).toBe(false);
});
