import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute } from './screens';

test('the words of a toast take no touch from what lies below them, its link does', async ({ page }) => {
  await page.goto('/');
  await openRoute(page, 'FORGOT_PASSWORD');
  await page.route('**/api/**', (route) => route.abort('internetdisconnected'));
  await page.getByLabel('Email Address').filter({ visible: true }).fill('ada@example.com');
  await button(page, 'Send Reset Link').click();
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
    await expect(last).toBeInViewport({ timeout: 100 });
  }).toPass();
  await page.getByRole('searchbox').pressSequentially('a');
  await expect(first).toBeInViewport();
});
