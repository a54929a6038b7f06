/*
 * These journeys cover the customer list: searching, filtering, acting on a row, and what the list
 * shows while requests are slow, held or refused. The sandbox decides how the server answers, with
 * switches that hold, fail or alter a response and a release that lets held ones go. The order of
 * switch, action and release is what creates the races under test, so moving one of these lines
 * can leave a test passing without proving its point. The small helpers at the top pick the search
 * box in use and the options button of a named customer.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { button } from './merchant';
import { openRoute, settle, shows } from './screens';

/**
 * A screen beneath the current one may still have a search box in the page, so hidden ones are
 * filtered out.
 */
const search = (page: Page) => page.getByRole('searchbox').filter({ visible: true });
/**
 * The exact match keeps a name from also finding a longer one that contains it; of several
 * customers with the same name the first is taken.
 */
const optionsOf = (page: Page, name: string) => page.getByRole('button', { name: `Options for ${name}`, exact: true }).first();

test('customers are searched, and an older answer never replaces a newer one', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await button(page, 'Customers').click();
  await expect(button(page, 'Adaeze Ojo').first()).toBeVisible();

  // Holds the answer to the next customer request, the one for "Rukayat", so that the later search
  // for "Obinna" can overtake it.
  await sandbox.switch({ path: 'customers', hold: true, once: true });
  await search(page).fill('Rukayat');
  await expect(page.getByText('Please wait while your customers are loaded from your store')).toBeVisible();
  await search(page).fill('Obinna');
  await expect(button(page, /^Obinna/).first()).toBeVisible();
  // Now the old answer arrives while the newer result is on show, which is the moment the list
  // must not fall back to Rukayat.
  await sandbox.release();
  // Once a later request is answered, the late answer has come too.
  await search(page).fill('Obinna Nobody');
  await expect(page.getByText('No customers match your search terms')).toBeVisible();
  await search(page).fill('Obinna');
  await expect(button(page, /^Obinna/).first()).toBeVisible();
  await expect(button(page, /^Rukayat/)).toHaveCount(0);

  // The text serves both tabs.
  await page.getByRole('tab', { name: 'Customer Group' }).click();
  await expect(page.getByText('No customer group match your search terms')).toBeVisible();
  await search(page).fill('');
  await expect(button(page, 'All customers')).toBeVisible();
  await button(page, 'VIP').click();
  await shows(page, 'CUSTOMER_GROUP_DETAILS');
});

test('behind another screen the list asks for nothing more', async ({ page, signIn }) => {
  const further: string[] = [];
  // The listener is in place before signing in, so requests from the very first screen are counted
  // as well.
  page.on('request', (request) => {
    if (/\/customers\?page=/.test(request.url())) further.push(request.url());
  });
  await signIn('busy');
  await button(page, 'Customers').click();
  await expect(button(page, 'Adaeze Ojo').first()).toBeVisible();
  for (const route of ['HOME', 'CUSTOMERS', 'CUSTOMER', 'CUSTOMERS', 'MESSAGING']) await openRoute(page, route);
  // The first load of the list passed the same listener, so an empty result rests on that load
  // having an address outside the pattern.
  expect(further).toEqual([]);
});

test('a filter for contacts that cannot be reached holds in both places that show the customers', async ({ page, signIn }) => {
  await signIn('busy');
  await button(page, 'Customers').click();
  await button(page, 'Filter').click();
  await page.getByRole('combobox', { name: 'Info Validation' }).click();
  await page.getByRole('radio', { name: 'Incorrect Phone Number' }).click();
  await button(page, 'Apply').last().click();
  // The filter was set on the screen behind the Customers button and is now looked for on the
  // route CUSTOMERS, where it must already count as active.
  await openRoute(page, 'CUSTOMERS');
  await expect(button(page, 'Filter, 1 active').filter({ visible: true })).toBeVisible();
  await button(page, /^Invalid information/)
    .filter({ visible: true })
    .first()
    .click();
  await expect(page.getByText(/^This customer has (an invalid phone number|invalid contact information)$/)).toBeVisible();
});

test('a customer is written to, edited and deleted', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMERS');
  // The wait for the popup begins before the click, since a window that opens at once would
  // otherwise be missed.
  const chat = page.waitForEvent('popup');
  await button(page, 'WhatsApp Adaeze Ojo').first().click();
  // The number must be in international form: a plus, 234 and exactly ten more digits, with
  // nothing after them.
  expect((await chat).url()).toMatch(/whatsapp\/send\?phone=\+234\d{10}$/);

  // This refusal is told in the body, by success: false, so the app has to read the answer and not
  // just see that one came.
  await sandbox.switch({ method: 'DELETE', path: 'customers/*', once: true, body: { success: false } });
  await optionsOf(page, 'Sade Akpan').click();
  // Used twice without opening the options again, so they have to stay open after the failed
  // deletion. Waiting for the question to vanish keeps the second call from clicking in the old
  // one.
  const remove = async () => {
    const question = page.getByRole('alertdialog', { name: 'Confirm Action' });
    await button(page, 'Delete Customer').click();
    await question.getByRole('button', { name: 'Delete' }).click();
    await expect(question).toHaveCount(0);
  };
  await remove();
  await expect(page.getByText('The customer could not be deleted. Please try again')).toBeVisible();
  await remove();
  await expect(page.getByText("We have deleted all of Sade Akpan's information and order history.")).toBeVisible();
  // After a deletion that worked, the options must close too, as their customer is gone.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // The double clicks must neither shut the options again nor keep the form from opening.
  await optionsOf(page, 'Yetunde Egwu').dblclick();
  await button(page, 'Edit Customer').dblclick();
  await shows(page, 'CUSTOMER');
});

test('staff who may not manage customers can only look them up, and are told when that fails', async ({ page, signIn, sandbox }) => {
  await signIn('staff');
  // Just one request fails, so "Try again" gets a normal answer.
  await sandbox.switch({ path: 'customers', status: 500, once: true });
  await openRoute(page, 'CUSTOMERS');
  await expect(page.getByText('Your customers could not be loaded')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(button(page, 'Call Adaeze Ojo').first()).toBeVisible();
  // Checked after a customer is on show; before the list had loaded, the absence of these buttons
  // would prove nothing.
  await expect(page.getByRole('button', { name: /^(Options|Add)/ })).toHaveCount(0);
});

test('what was saved or deleted shows at once, however slow the connection is', async ({ page, signIn, sandbox }) => {
  await signIn('busy');
  await button(page, 'Customers').click();
  // The page loads the customer, and the form once more.
  for (const name of ['Sade Akpan', 'Edit']) {
    // The wait starts before the click and is finished before the next step. A load still under
    // way later on would use up one of the switches set for single customers below.
    const loaded = page.waitForResponse(/customers\/\d+$/);
    await button(page, name).first().click();
    await loaded;
  }
  await page.getByLabel('Name').fill('Sade of Ikeja');
  // With the list's own request held back, the new name can reach the list only from what the app
  // already knows, not from a reload.
  await sandbox.switch({ method: 'GET', path: 'customers', hold: true });
  // The save itself reads the newest record.
  await sandbox.switch({ method: 'GET', path: 'customers/*', once: true });
  // The two switches for a single customer are meant to be used in turn: the plain one lets the
  // save's own read pass, and this one holds the read that follows.
  await sandbox.switch({ method: 'GET', path: 'customers/*', hold: true, once: true });
  await button(page, 'Save').last().click();
  await expect(page.getByRole('heading', { name: 'Sade of Ikeja' })).toBeVisible();
  await button(page, 'Back').click();
  await expect(button(page, 'Sade of Ikeja')).toBeVisible();
  await sandbox.release();
  await optionsOf(page, 'Sade of Ikeja').click();
  await button(page, 'Delete Customer').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
  await expect(button(page, 'Sade of Ikeja')).toHaveCount(0);
  await expect(button(page, 'Yetunde Egwu').first()).toBeVisible();
  // The list's switch was not limited to one use, so requests made since the first release may be
  // waiting again and are let go before the test ends.
  await sandbox.release();
});

test('a search goes on while the list moves under it', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMERS');
  await expect(button(page, 'Adaeze Ojo').first()).toBeVisible();
  await search(page).click();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 300);
  // The keys follow the wheel directly, 50 ms apart, so the list is still busy moving. If the box
  // lost its focus or was built anew, letters would be missing from the value checked next.
  await search(page).pressSequentially('obinna', { delay: 50 });
  await expect(search(page)).toHaveValue('obinna');
  await expect(button(page, /^Obinna/).first()).toBeVisible();
});

test('the list stands where it was left when the merchant comes back from a customer', async ({ page, signIn }) => {
  await signIn('busy');
  await openRoute(page, 'CUSTOMERS');
  const options = page.getByRole('button', { name: /^Options for/ }).filter({ visible: true });
  await expect(options.first()).toBeVisible();
  // Takes the labels of the options buttons lying wholly between 250 and 800 pixels from the top:
  // one from 300 to 340 counts, one from 240 to 280 does not. They are sorted, so the comparison
  // does not depend on the order of the rows in the document.
  const namesInView = () =>
    options.evaluateAll((all) =>
      all
        .filter((one) => {
          const { top, bottom } = one.getBoundingClientRect();
          return top > 250 && bottom < 800;
        })
        .map((one) => one.getAttribute('aria-label')!)
        .toSorted(),
    );
  await page.mouse.move(200, 500);
  for (let turn = 0; turn < 3; turn += 1) {
    await page.mouse.wheel(0, 2000);
    // Each stretch has to come to rest before the next, so that rows loaded on the way add to the
    // height that can be scrolled.
    await settle(page);
  }
  const names = await namesInView();
  // The label "Options for Sade Akpan" becomes "Sade Akpan", the name on the row itself. At least
  // one row must be in the band, or there is no first name to use.
  await button(page, names[0]!.replace('Options for ', '')).filter({ visible: true }).first().click();
  await shows(page, 'CUSTOMER_DETAILS');
  await button(page, 'Back').filter({ visible: true }).click();
  await shows(page, 'CUSTOMERS');
  // Polled, because the rows may return to their place a moment after the screen is shown.
  await expect.poll(namesInView).toEqual(names);
});
