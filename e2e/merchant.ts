import { expect, type Locator, type Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/** Of the screen in front: those beneath it keep theirs. */
export const seen = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true });

export const gateway = (page: Page) => page.frameLocator('iframe[title=Payment]');
/** Pays on the gateway's page, which tells the app nothing of it. */
export async function paySilently(page: Page) {
  const booked = page.waitForResponse((answer) => answer.request().method() === 'POST' && answer.url().includes('/outside/pay/'));
  await gateway(page).getByRole('button', { name: 'Book it, tell nobody' }).click();
  await booked;
}

/** Leaves the gateway's page, which books the payment only then. */
export async function leaveAndPay(page: Page) {
  const address = await page.locator('iframe[title=Payment]').getAttribute('src');
  await seen(page, 'Back').click();
  await page.evaluate((checkout) => fetch(checkout, { method: 'POST' }), address!);
}

/** As a finger does it; a click of a script is over before the page has moved. */
export async function doubleTap(page: Page, target: Locator) {
  // Until a sheet on its way has come to rest, and a button that waits for a load can be pressed.
  await target.click({ trial: true });
  const box = (await target.boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2] as const;
  await page.mouse.click(x, y);
  await page.waitForTimeout(120);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
}

/** The back end does what it is asked at this address, and its answers are lost. */
export const loseAnswers = (page: Page, ending: string) =>
  page.evaluate((path) => {
    const send = window.fetch;
    window.fetch = async (...request) => {
      const answer = await send(...request);
      if (answer.url.endsWith(path)) throw new TypeError('Failed to fetch');
      return answer;
    };
  }, ending);

/** Draws a row aside, as a finger does, and presses what lies behind it. */
export async function chooseBehind(page: Page, name: string, action: string) {
  const title = page.getByText(name, { exact: true });
  // The list of the former tab may still be there.
  await expect(title).toHaveCount(1);
  const box = (await title.boundingBox())!;
  await page.mouse.move(box.x + 200, box.y + 10);
  await page.mouse.down();
  await page.mouse.move(box.x + 20, box.y + 10, { steps: 6 });
  await page.mouse.up();
  await page
    .locator('div')
    .filter({ has: title })
    .filter({ has: button(page, action) })
    .last()
    .getByRole('button', { name: action, exact: true })
    .click();
}

/** The first hint of those that show a new merchant around. */
export const firstHint = 'Add Products To Your Website';

/** Goes through the set-up of a new merchant's shop. */
export async function setUpShop(page: Page, name: string) {
  for (const goal of ['Create a website & run sales', 'Create invoices & receipts', 'Get detailed business analytics']) {
    await page.getByRole('checkbox', { name: goal }).click();
  }
  await button(page, 'Continue').click();
  await page.getByLabel('Business Name').fill(name);
  await page.getByRole('radio', { name: '11-50' }).click();
  for (const none of await page.getByRole('radio', { name: 'None' }).all()) await none.click();
  await button(page, 'Continue').click();
}
