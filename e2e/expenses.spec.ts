/*
 * Drives the expenses screen along two journeys: one books an expense whose receipt is refused at
 * first, the other pages through the list, searches it and deletes a category. The first bends the
 * back end's answers through the sandbox, the second merely listens to the requests the page
 * sends.
 */
import { expect, test } from './journey';
import { button, chooseBehind } from './merchant';
import { openRoute, shows } from './screens';

test('an expense is booked once, though its receipt goes through at the second attempt only', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'EXPENSES');
  // A locator is looked up anew at each use, so it can be named before the expense exists.
  const newest = page.getByText('₦1500.00');
  await button(page, 'Add Expense').click();
  // Listening starts before the press, or the chooser could open unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add receipt').click();
  await (await chooser).setFiles('src/assets/favicon.png');
  await expect(button(page, 'Change receipt')).toBeVisible();
  await page.getByLabel('Amount').fill('1,500');
  await page.getByRole('combobox', { name: 'Select Category' }).click();
  await page.getByRole('radio', { name: 'Rent' }).click();

  await sandbox.switch({ method: 'POST', path: 'expenses/*', once: true, body: { success: false } });
  await button(page, 'Save').last().click();
  await page.getByRole('alertdialog', { name: 'Uploading Image Failed' }).getByRole('button', { name: 'OK' }).click();
  // Two presses in a row must still leave a single expense of this amount in the list.
  await button(page, 'Save').last().dblclick();
  await shows(page, 'EXPENSES');
  await expect(newest).toHaveCount(1);
  await newest.click();
  await expect(button(page, 'View receipt')).toBeVisible();
});

test('expenses go on to the last one, and are found by what they cost and where they are filed', async ({ page, signIn }) => {
  const asked: string[] = [];
  page.on('request', (request) => {
    if (/\/expenses\?/.test(request.url())) asked.push(new URL(request.url()).searchParams.get('page')!);
  });
  await signIn('busy');
  await openRoute(page, 'EXPENSES');
  await page.mouse.move(200, 500);
  // Each attempt scrolls further, until the last two pages asked for are 2 and 3. Asking for page
  // 3 twice would give 3, 3 and fail.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    expect(asked.slice(-2)).toEqual(['2', '3']);
  }).toPass();
  await page.getByRole('searchbox').fill('salaries');
  await expect(button(page, /^Salaries/).first()).toBeVisible();
  await expect(button(page, /^Fuel/)).toHaveCount(0);

  await page.getByRole('tab', { name: 'Categories' }).click();
  await chooseBehind(page, 'Salaries', 'Delete');
  await page.getByRole('alertdialog', { name: 'Confirm Action' }).getByRole('button', { name: 'Delete' }).click();
  // The search for salaries still stands, so nothing matches once that category is gone.
  await expect(page.getByText('No expense categories match your search terms')).toBeVisible();
  await page.getByRole('searchbox').fill('');
  await expect(button(page, /^Fuel/)).toBeVisible();
});
