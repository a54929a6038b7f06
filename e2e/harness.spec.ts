/*
 * Tests the ground the other journeys stand on: that errors are noticed, that the page's scripts
 * keep the name of the API setting, that a connection can fail, and that the payment page reports
 * its outcome.
 */
import { expect, test } from './journey';

test('an error in the page and a request that nobody understands do not go unnoticed', async ({ page, expectError }) => {
  await page.goto('/');
  // Both errors are announced before the page is made to cause them.
  expectError(/GET \/api\/nothing/);
  expectError(/Something broke/);
  await page.evaluate(() => {
    console.error('Something broke');
    return fetch('/api/nothing');
  });
});

test('whatever .env holds, the app under test talks to the sandbox alone', async ({ page }) => {
  await page.goto('/');
  const code = await page.evaluate(async () => {
    // Inline scripts have an empty src and are passed over; the text of the others is fetched and
    // joined.
    const texts = await Promise.all([...document.scripts].filter(({ src }) => src).map(async ({ src }) => (await fetch(src)).text()));
    return texts.join();
  });
  // Any other build has each setting's value, or none, in place of its name.
  expect(code.includes('env.EXPO_PUBLIC_API_URL')).toBe(true);
});

test('a connection can be dropped', async ({ page, sandbox }) => {
  await page.goto('/');
  await sandbox.switch({ path: 'banks', body: 'dropped' });
  expect(await page.evaluate(() => fetch('/api/banks').catch((error: Error) => error.message))).toBe('Failed to fetch');
});

test('the payment page tells the app how it went', async ({ page }) => {
  await page.goto('/sandbox');
  await page.evaluate(() => {
    // An output element has the role of status, which is how the messages are found below. Each is
    // appended with a space, so their order is tested too.
    document.body.innerHTML = '<iframe src="/outside/pay/1"></iframe><output></output>';
    window.addEventListener('message', ({ data }) => {
      document.querySelector('output')!.textContent += `${data} `;
    });
  });
  const gateway = page.frameLocator('iframe');
  await gateway.getByRole('button', { name: 'Decline' }).click();
  await gateway.getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByRole('status')).toHaveText('failed success');
});
