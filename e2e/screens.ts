import { expect, type Page } from '@playwright/test';
import type { Screens } from '@/platform/outside/screens';

/** What the web build offers to whoever drives it. */
declare const outside: { screens?: Screens };

/** Waits until nothing moves or loads in the page and every picture is there; at most three seconds, for what never rests. */
export const settle = (page: Page) =>
  page.evaluate(async () => {
    await document.fonts.ready;
    const end = performance.now() + 3000;
    let changed = performance.now();
    const observer = new MutationObserver(() => {
      changed = performance.now();
    });
    observer.observe(document, { subtree: true, childList: true, attributes: true, characterData: true });
    while (
      performance.now() < end &&
      (performance.now() - changed < 300 ||
        [...document.images].some(({ complete }) => !complete) ||
        [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')].some((sign) => sign.checkVisibility()))
    ) {
      await new Promise(requestAnimationFrame);
    }
    observer.disconnect();
  });

/** Opens a screen by its route and gives the route that then has focus. */
export async function openRoute(page: Page, route: string, params?: object): Promise<string | undefined> {
  await page
    .waitForFunction(() => outside.screens?.current() !== undefined, undefined, { timeout: 5000 })
    .catch(() => {
      throw new Error('The app has no screens to open yet');
    });
  await page.evaluate(([name, given]) => outside.screens!.open(name, given), [route, params] as const);
  await settle(page);
  return page.evaluate(() => outside.screens!.current());
}

/** Waits until the screen of a route has focus. */
export const shows = (page: Page, route: string) => expect.poll(() => page.evaluate(() => outside.screens?.current())).toBe(route);
