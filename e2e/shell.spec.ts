/*
 * Tests what surrounds the single screens: the guided tour, the tabs staff get, signing out, links
 * and pushes from outside, and app updates. The web build exposes an object named outside, through
 * which a test reads the calls made to services, sets their answers and emits their events.
 * Answers needed during startup are planted before the page loads, while later events go through
 * emit once the app runs. Most results are read from the route that has focus or from the dialog
 * on show.
 */
import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/shops';
import { expect, test } from './journey';
import { button, firstHint, setUpShop } from './merchant';
import { shows } from './screens';

/** What the web build keeps for whoever drives it. */
declare const outside: {
  /**
   * A log in order of calling, so the last matching entry tells the present state of a service.
   */
  calls: { service: string; call: string; args: unknown[] }[];
  /**
   * Takes service and method joined by a dot, as in "push.takeInitial", and the value to give
   * back.
   */
  answer: (call: string, value: unknown) => void;
  emit: (event: string, data: object | string) => void;
};
type Given = Parameters<typeof outside.emit>;

/**
 * evaluate passes one argument into the page, so event and data travel as one array and are spread
 * again there. They must survive serialisation, which rules out functions.
 */
const emit = (page: Page, ...given: Given) => page.evaluate((event) => outside.emit(...event), given);

/** What the services outside answer from the first moment on. */
const answerFromStart = (page: Page, answers: Record<string, unknown>) =>
  page.addInitScript((all) => {
    // An init script runs before the page's own scripts, when the app has not made its object yet.
    // An accessor is put in its place to catch the assignment. It must be configurable, or the
    // second defineProperty would throw.
    Object.defineProperty(window, 'outside', {
      configurable: true,
      // Runs when the app assigns its object. The accessor gives way to the plain value first,
      // then the answers are set, all within the assignment, so no later code of the app can ask
      // before they are there.
      set(made: typeof outside) {
        Object.defineProperty(window, 'outside', { value: made });
        for (const [call, value] of Object.entries(all)) made.answer(call, value);
      },
    });
  }, answers);

test('a new merchant is shown around, with a look back', async ({ page, signIn }) => {
  await signIn('new');
  await setUpShop(page, 'Chidi Shoes');
  await button(page, 'Explore The App').click();
  // Locators in the order of the tour. They find nothing until used, so hints that have not
  // appeared yet can be named here.
  const [products, orders, customers, more, quick, website] = [
    firstHint,
    'Record Sales & Create Invoices',
    'Message & Record Customers',
    'Do More With Zavlo',
    'Quick Actions',
    'Your website is almost ready!',
  ].map((name) => page.getByRole('dialog', { name }));
  await expect(products!).toBeVisible();
  // Each pair is a press and the hint expected after it. A press outside leaves the first hint
  // where it is, yet leads from "Quick Actions" on to the website hint. Going back twice and
  // forward again checks that the position is kept in both directions.
  for (const [press, hint] of [
    ['outside', products],
    ['Next', orders],
    ['Previous', products],
    ['Next', orders],
    ['Next', customers],
    ['Next', more],
    ['Next', quick],
    ['Previous', more],
    ['Previous', customers],
    ['Next', more],
    ['Next', quick],
    ['outside', website],
    ['Previous', quick],
    ['Next', website],
  ] as const) {
    if (press === 'outside') await page.mouse.click(195, 90);
    else await button(page, press).click();
    await expect(hint!).toBeVisible();
    // The new hint must have replaced the old one rather than lie over it.
    await expect(page.getByRole('dialog')).toHaveCount(1);
  }
  await button(page, 'Done').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Orders').click();
  await shows(page, 'ORDERS');
});

test('staff find what they may open and nothing else', async ({ page, signIn }) => {
  await signIn('staff');
  const tabs = page.getByRole('tablist').getByRole('tab');
  // Given a list, toHaveText compares number and order as well, so an additional tab would fail
  // here.
  await expect(tabs).toHaveText(['Home', 'Products', 'Orders', 'More']);
  await tabs.last().click();
  await expect(page.getByText('Tunde Ojo')).toBeVisible();
  for (const heading of ['ACCOUNT', 'SUPPORT', 'LEGAL', 'UPDATE']) await expect(page.getByRole('heading', { name: heading })).toBeVisible();
  await expect(page.getByRole('link')).toHaveText(['Change Password']);
  // Staff have no messaging tab, so a link to it must leave them on the screen they are on.
  await emit(page, 'appsFlyer.deepLink', { deepLinkStatus: 'FOUND', data: { deep_link_value: 'messaging_tab' } });
  await shows(page, 'MORE');
});

test('signing out leaves nothing behind, and the next user starts afresh', async ({ page }) => {
  const enter = async (name: string) => {
    await button(page, 'Sign In').click();
    await page.getByLabel('Email Address').fill(`${name}@example.com`);
    await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
    await button(page, 'Sign in').click();
    await expect(button(page, 'More')).toBeVisible();
  };
  const chatUser = () =>
    page.evaluate(() => {
      // Searches from the end for the latest call that set or reset the chat user. A reset without
      // arguments gives undefined, the same as no call at all, which is why the test first waits
      // for a name to appear.
      const last = outside.calls.findLast(({ service, call }) => service === 'supportChat' && (call === 'setUser' || call === 'resetUser'));
      return (last?.args[0] as { firstName: string } | undefined)?.firstName;
    });
  await page.goto('/');
  await enter('busy');
  await expect(page.getByText('adunnifabrics.shop.example')).toBeVisible();
  await expect.poll(chatUser).toBe('Adunni');
  // The app keeps things in batches.
  const token = await (await page.waitForFunction(() => localStorage.getItem('secret.auth.idToken'))).jsonValue();
  await button(page, 'More').click();
  await page.getByText('Sign Out').click();
  await page.getByRole('alertdialog', { name: 'Sign Out' }).getByRole('button', { name: 'Yes' }).click();

  // The storage is read after the app is back at its start, since signing out takes a moment.
  await expect(button(page, 'Sign In')).toBeVisible();
  // Entries hold keys and values, so a name left in either would be found.
  const kept = await page.evaluate(() => JSON.stringify(Object.entries(localStorage)));
  expect(kept).not.toMatch(/adunni|balogun|example\.com/i);
  expect(kept).not.toContain(token);
  expect(await chatUser()).toBeUndefined();

  await enter('launching');
  await expect(page.getByText('halimabakes.shop.example')).toBeVisible();
  await expect(page.getByText(/adunni/i)).toHaveCount(0);
  await expect.poll(chatUser).toBe('Halima');
});

test('what arrives from outside opens its screen, and the back button leads home', async ({ page, signIn }) => {
  // Has to come before signIn, because an init script affects pages loaded after it was added.
  await answerFromStart(page, { 'push.takeInitial': { notification: {}, data: { product_id: '3' } } });
  await signIn('busy');
  await shows(page, 'PRODUCT_DETAILS');
  await emit(page, 'push.opened', { notification: {}, data: { order_id: '5000' } });
  await shows(page, 'ORDER_DETAILS');
  await emit(page, 'appsFlyer.deepLink', { deepLinkStatus: 'FOUND', data: { deep_link_value: 'more_tab', screen: 'DISCOUNTS' } });
  await shows(page, 'DISCOUNTS');
  // Escape stands for the back button. From DISCOUNTS it leads to MORE, then to HOME_TAB, and a
  // further press stays there.
  for (const route of ['MORE', 'HOME_TAB', 'HOME_TAB']) {
    await page.keyboard.press('Escape');
    await shows(page, route);
  }
  await emit(page, 'push.opened', { notification: {}, data: { order_id: '4999' } });
  await shows(page, 'ORDER_DETAILS');
  // This order was opened from the home tab, and the way back leads to the list of orders, not to
  // where the user was.
  await page.keyboard.press('Escape');
  await shows(page, 'ORDERS');
});

test('a campaign whose push opens the closed app is shown', async ({ page, signIn }) => {
  // The title of the notification is expected as the name of a dialog, and the route in its data
  // as the screen behind it.
  await answerFromStart(page, { 'push.takeInitial': { notification: { title: 'New here?' }, data: { route: 'CUSTOMERS' } }, 'customerIo.isOwnPush': true });
  await signIn('busy');
  await expect(page.getByRole('dialog', { name: 'New here?' })).toBeVisible();
  await shows(page, 'CUSTOMERS');
});

test('an update is offered, fails, and can be tried again', async ({ page, signIn }) => {
  // The description is itself JSON in a string, and its title "faster orders" is expected on the
  // page as "Faster Orders".
  await answerFromStart(page, { 'updates.check': { description: '{"data":[{"title":"faster orders"}]}', isMandatory: false } });
  await signIn('busy');
  await page.getByRole('button', { name: /^New App Update/ }).click();
  const news = page.getByRole('dialog', { name: 'New app update available' });
  await expect(news.getByText('Faster Orders')).toBeVisible();
  await news.getByRole('button', { name: 'Update Now' }).click();
  await emit(page, 'update.status', 'downloading');
  await emit(page, 'update.progress', { receivedBytes: 2, totalBytes: 3 });
  // 2 of 3 bytes is 66.67 percent, so the figure is cut off rather than rounded to 67.
  await expect(news.getByText('66%')).toBeVisible();
  await emit(page, 'update.status', 'failure');
  await expect(page.getByText(/^An unexpected error occurred/)).toBeVisible();
  await expect(news.getByRole('button', { name: 'Update Now' })).toBeEnabled();
});

test('an app that is too old asks for the newer one before anything else', async ({ page, signIn }) => {
  await answerFromStart(page, { 'appStore.latestVersion': '99.0.0' });
  await signIn('busy');
  await expect(page.getByRole('heading', { name: /^New Update Available!/ })).toBeVisible();
  await page.getByText("I'll do this later").click();
  await expect(button(page, 'Orders')).toBeVisible();
});
