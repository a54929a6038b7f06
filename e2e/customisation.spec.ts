/*
 * A merchant changes the colour, the text and the banner of the shop, saves at the second attempt,
 * and a second page in the same browser context opens the shop as a visitor to find the changes
 * there.
 */
import { expect, test } from './journey';
import { button, seen } from './merchant';
import { openRoute } from './screens';

test('a website is customised, and its visitors see it', async ({ page, context, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMIZATION');
  await seen(page, /^Store theme colour/).click();
  await page.getByRole('radio', { name: 'Colour 3' }).click();
  await button(page, 'Apply').click();
  await seen(page, /^About us section/).click();
  await page.getByRole('textbox', { name: 'Content' }).pressSequentially('We sew & sell lace');
  await seen(page, 'Save').last().click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('switch', { name: 'About us section' }).click();
  // The wait for the file chooser has to start before the click that opens it.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Change banner').click();
  await (await chooser).setFiles('src/assets/favicon.png');

  // One failed save must leave the changes in place, for the second Save is pressed without
  // entering anything again.
  await sandbox.switch({ method: 'POST', path: 'customize/save', status: 500, once: true });
  await seen(page, 'Save').click();
  await page.getByText('Oops...').click();
  await seen(page, 'Save').click();
  await expect(page.getByText('Store customization updated successfully')).toBeVisible();

  const visitor = await context.newPage();
  // The path is resolved against the merchant's page, so the visitor reaches the same host and
  // port.
  await visitor.goto(new URL('/outside/shop/adunnifabrics', page.url()).href);
  await expect(visitor.getByText('We sew & sell lace')).toBeVisible();
  await expect(visitor.getByRole('banner')).toHaveCSS('background-color', 'rgb(140, 47, 69)');
  await expect(visitor.getByRole('img', { name: 'Banner' })).toHaveAttribute('src', /banners/);
});
