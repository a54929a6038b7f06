import type { Browser, Page } from '@playwright/test';
import type { Screens } from '@/platform/outside/screens';

declare const outside: { screens?: Screens } | undefined;

/** When the largest text or picture of the first screen was painted, in milliseconds from the start of the loading. */
export const contentShown = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve, reject) => {
        new PerformanceObserver((list) => resolve(list.getEntries().at(-1)!.startTime)).observe({ type: 'largest-contentful-paint', buffered: true });
        setTimeout(() => reject(new Error('The first screen is empty')), 5000);
      }),
  );

/** How long it takes from asking for a screen until the screen itself is painted, not its spinner; nothing if it can't be opened. */
export const changeOf = (page: Page, route: string, params?: object) =>
  page.evaluate(
    async ([name, given]) => {
      if (typeof outside === 'undefined' || outside.screens?.current() === undefined) return undefined;
      const before = outside.screens.current();
      const start = performance.now();
      const drawn = new Promise((resolve) => {
        new MutationObserver(resolve).observe(document, { subtree: true, childList: true, attributes: true });
      });
      outside.screens.open(name, given);
      if (outside.screens.current() === before) return undefined;
      await drawn;
      do await new Promise(requestAnimationFrame);
      while (
        performance.now() - start < 5000 &&
        [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')].some((sign) => sign.checkVisibility())
      );
      // The frame is painted once the next task runs.
      await new Promise((resolve) => {
        setTimeout(resolve);
      });
      return performance.now() - start;
    },
    [route, params] as const,
  );

/** The list on the screen. Looked for before anything is measured: it takes a look at all there is on the page. */
const findList = (page: Page) =>
  page.evaluateHandle(() => {
    const list = [...document.querySelectorAll('*')]
      .filter(
        (element) =>
          element.querySelectorAll('*').length > 50 &&
          element.checkVisibility() &&
          element.scrollHeight > element.clientHeight + 20 &&
          getComputedStyle(element).overflowY !== 'visible',
      )
      .at(-1);
    if (!list) throw new Error('There is no list to scroll');
    // The rows are the largest group of siblings.
    const { children: rows } = [...list.querySelectorAll('*')].reduce((largest, element) =>
      element.childElementCount > largest.childElementCount ? element : largest,
    );
    return { list, rows };
  });

/** Scrolls it to its end, as fast as a thumb does, and waits there for what still loads. */
const scrollToEnd = (found: Awaited<ReturnType<typeof findList>>) =>
  found.evaluate(async ({ list, rows }) => {
    let mounted = 0;
    const start = performance.now();
    let moved = start;
    for (let now = start; now - moved < 1000;) {
      const from = list.scrollTop;
      list.scrollTop += 150;
      now = await new Promise(requestAnimationFrame);
      if (list.scrollTop !== from) moved = now;
      mounted = Math.max(mounted, rows.length);
    }
    // All are equally high.
    return { mounted, reached: Math.floor(list.scrollHeight / rows[0]!.clientHeight), seconds: (moved - start) / 1000 };
  });

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  tdur?: number;
  args?: { name?: string };
}

/** Also tells the longest that the page needed for one frame: the time that the processor spent on it, whatever else the machine does. */
export async function scroll(browser: Browser, page: Page) {
  const list = await findList(page);
  await browser.startTracing(page, { categories: ['toplevel', 'disabled-by-default-devtools.timeline'] });
  const scrolled = await scrollToEnd(list);
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent[] };
  const threads = new Set(
    traceEvents.filter(({ name, args }) => name === 'thread_name' && args?.name === 'CrRendererMain').map(({ pid, tid }) => `${pid} ${tid}`),
  );
  const tasks = traceEvents.filter(({ name, pid, tid }) => name === 'RunTask' && threads.has(`${pid} ${tid}`));
  return { ...scrolled, longestFrame: tasks.reduce((longest, { tdur = 0 }) => Math.max(longest, tdur), 0) / 1000 };
}
