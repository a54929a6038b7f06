import type { Page } from '@playwright/test';
import type { Screens } from '@/platform/outside/screens';

declare const outside: { screens?: Screens } | undefined;

/** When the largest text or picture of the first screen was painted, in milliseconds from the start of the loading. */
export const contentShown = (page: Page) => page.evaluate(() => new Promise<number>((resolve, reject) => {
  new PerformanceObserver((list) => resolve(list.getEntries().at(-1)!.startTime)).observe({ type: 'largest-contentful-paint', buffered: true });
  setTimeout(() => reject(new Error('The first screen is empty')), 5000);
}));

/** How long it takes from asking for a screen until it is painted, itself and no sign of its loading; nothing if it can't be opened. */
export const changeOf = (page: Page, route: string, params?: object) => page.evaluate(async ([name, given]) => {
  if (typeof outside === 'undefined' || outside.screens?.current() === undefined) return undefined;
  const before = outside.screens.current();
  const start = performance.now();
  const drawn = new Promise((resolve) => { new MutationObserver(resolve).observe(document, { subtree: true, childList: true, attributes: true }); });
  outside.screens.open(name, given);
  if (outside.screens.current() === before) return undefined;
  await drawn;
  do await new Promise(requestAnimationFrame);
  while (performance.now() - start < 5000 && [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')].some((sign) => sign.checkVisibility()));
  // The frame is painted once the next task runs.
  await new Promise((resolve) => { setTimeout(resolve); });
  return performance.now() - start;
}, [route, params] as const);

/** Scrolls the list on the screen to its end, as fast as a thumb does, and waits there for what still loads. */
export const scrollToEnd = (page: Page) => page.evaluate(async () => {
  const list = [...document.querySelectorAll('*')].filter((element) => element.checkVisibility() && element.scrollHeight > element.clientHeight + 100 && getComputedStyle(element).overflowY !== 'visible').at(-1);
  if (!list) return undefined;
  let longestFrame = 0;
  let mounted = 0;
  let reached = 0;
  const start = performance.now();
  let moved = start;
  for (let last = start; last - moved < 1000;) {
    const from = list.scrollTop;
    list.scrollTop += 150;
    const now: number = await new Promise(requestAnimationFrame);
    longestFrame = Math.max(longestFrame, now - last);
    last = now;
    if (list.scrollTop !== from) moved = now;
    // The rows are the largest group of siblings.
    const { children: rows } = [...list.querySelectorAll('*')].reduce((largest, element) => (element.childElementCount > largest.childElementCount ? element : largest));
    mounted = Math.max(mounted, rows.length);
    // All are equally high.
    reached = Math.floor(list.scrollHeight / rows[0]!.clientHeight);
  }
  return { longestFrame, mounted, reached, seconds: (moved - start) / 1000 };
});
