/**
 * Measures the web build side by side with an empty page that loads the same libraries: `npm run bench`. Times are medians; run it on a
 * machine that does nothing else. An area adds its heaviest list and form to the tables below.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import dayjs from 'dayjs';
import { chromium, type Browser, type BrowserContextOptions, type Page, type Response } from '@playwright/test';
import { openRoute, settle } from '../e2e/screens';
import { signInAs } from '../e2e/signIn';
import { samplePayments } from '../sandbox/orders/payments';
import { serveSandbox } from '../sandbox/serve';
import type { SignIn } from '../sandbox/shops';
import { SCREEN_ADD_CUSTOMER } from '../src/features/customers/constants';
import { SCREEN_ADD_ORDER } from '../src/features/orders/constants';
import { SCREEN_ADD_PRODUCT } from '../src/features/products/constants';
import { ensureBrowser } from './browser';
import ensureBuild from './build';
import { changeOf, contentShown, scroll } from './measures';

/** What opens from the home screen. */
const screens: [what: string, route: string, params?: object][] = [
  ['the More tab', 'MORE_TAB'],
  ['the form of a customer', 'CUSTOMER', { action: SCREEN_ADD_CUSTOMER }],
  ['the form of an order', 'ORDER', { action: SCREEN_ADD_ORDER }],
  ['the form of a product', 'PRODUCT', { action: SCREEN_ADD_PRODUCT }],
  ['the form of a coupon', 'COUPON'],
  ['the form of a campaign', 'CAMPAIGN'],
];
const monthAgo = dayjs().subtract(1, 'month').format('YYYY-MM-DD');
const paymentsOfMonth = samplePayments(5000).filter(({ location_id, transaction_date }) => location_id === 1 && transaction_date >= monthAgo).length;
/** Scrolled to their ends. Those of another shop open without a snapshot. */
const lists: [what: string, route: string, count: number, shop?: SignIn][] = [
  ['customers', 'CUSTOMERS', 2000],
  ['products', 'PRODUCTS', 1000],
  ['paid orders', 'ORDERS', 2652],
  ['products to pick', 'SELECT_ITEM', 1000],
  ['conversations', 'MESSAGING', 1000, 'chatting'],
  ['payments of a month', 'ALL_TRANSACTIONS_HISTORY', paymentsOfMonth],
];

const RUNS = 7;
const phone: BrowserContextOptions = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };
type State = BrowserContextOptions['storageState'];

const median = (values: number[]) => values.sort((one, other) => one - other)[Math.floor(values.length / 2)]!;

async function open(browser: Browser, address: string, state: State, slowdown = 1): Promise<Page> {
  const context = await browser.newContext({ ...phone, storageState: state });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(address);
  return page;
}

/** Both pages in turns, so that whatever else the machine does slows both. */
async function coldStarts(browser: Browser, addresses: string[], state: State, slowdown: number) {
  const times = addresses.map((): number[] => []);
  for (let run = 0; run < RUNS; run++) {
    for (const [index, address] of addresses.entries()) {
      const page = await open(browser, address, state, slowdown);
      await settle(page);
      times[index]!.push(await contentShown(page));
      await page.context().close();
    }
  }
  return times.map(median);
}

/** How long a screen takes to open, for the first time since the start and once more. */
async function changes(browser: Browser, address: string, state: State, route: string, params?: object) {
  const times: number[][] = [[], []];
  for (let run = 0; run < RUNS; run++) {
    const page = await open(browser, address, state);
    await settle(page);
    // Nobody taps at once: the app uses the time until then.
    await page.waitForTimeout(1000);
    for (const kind of times) {
      const time = await changeOf(page, route, params);
      if (time === undefined) return [];
      kind.push(time);
      await changeOf(page, 'HOME_TAB');
      await settle(page);
    }
    await page.context().close();
  }
  return times.map(median);
}

/** What a browser fetches before the first screen stands, compressed as a web server would. */
async function firstDownload(browser: Browser, address: string) {
  const page = await browser.newPage(phone);
  const answers: Response[] = [];
  page.on('response', (answer) => answers.push(answer));
  await page.goto(address, { waitUntil: 'networkidle' });
  const code = answers.filter((answer) => ['document', 'script', 'stylesheet'].includes(answer.request().resourceType()));
  const sizes = await Promise.all(code.map(async (answer) => gzipSync(await answer.body()).length));
  await page.close();
  return sizes.reduce((sum, size) => sum + size, 0);
}

function phoneBytecode() {
  const folder = 'dist/phones/_expo/static/js/android';
  const file = existsSync(folder) && readdirSync(folder).find((name) => name.endsWith('.hbc'));
  return file ? `${Math.round(statSync(`${folder}/${file}`).size / 1000)} KB` : 'not there yet: npm run build:phones';
}

const ms = (time: number | undefined) => (time === undefined ? 'not there yet' : `${Math.round(time)} ms`);
const kilobytes = (size: number) => `${Math.round(size / 1000)} KB`;

/** What the app keeps of a busy day, as it has written it itself. */
async function busyDay(browser: Browser, address: string) {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await signInAs(page, address, 'busy');
  for (const route of ['PRODUCTS_TAB', 'CREATE_CUSTOMER_GROUP', 'EXPENSES', 'SELECT_ITEM']) await openRoute(page, route);
  // After each sale the app asks for the newest orders. It gets a page further back each time, as if so many had come in between.
  let sale = 1;
  await page.route('**/v1/orders?*', (route) => route.continue({ url: route.request().url().replace('page=1', `page=${sale}`) }));
  for (; sale <= 5; sale++) {
    await openRoute(page, 'ORDER_SUCCESS');
    await openRoute(page, 'HOME_TAB');
  }
  // It writes at once when it is left.
  await page.goto(`${address}/sandbox`);
  const state = await context.storageState();
  const size = await page.evaluate(() => localStorage.getItem('root')!.length);
  await context.close();
  return { state, size };
}

async function main() {
  const executablePath = ensureBrowser();
  ensureBuild();
  if (!existsSync('dist/empty/index.html'))
    execFileSync(process.execPath, ['scripts/buildForTests', '-p', 'web', '--output-dir', 'dist/empty'], { env: { ...process.env, EMPTY_PAGE: '1' } });
  const [app, empty] = await Promise.all([serveSandbox(), serveSandbox({ root: 'dist/empty' })]);
  const browser = await chromium.launch({ executablePath });
  const row = (what: string, measured: string, emptyPage = '', toReach = '') =>
    console.log(what.padEnd(64), measured.padEnd(24), emptyPage.padEnd(12), toReach);
  row('', 'app', 'empty page', 'to reach');
  try {
    const { state: signedIn, size } = await busyDay(browser, app.origin);
    for (const [who, state, toReach] of [
      ['signed out', undefined, 1.3],
      [`signed in, with a snapshot of ${kilobytes(size)}`, signedIn, 1.4],
    ] as const) {
      for (const slowdown of [1, 4]) {
        const [own, bare] = await coldStarts(browser, [app.origin, empty.origin], state, slowdown);
        row(
          `cold start, ${who}${slowdown > 1 ? `, CPU ${slowdown} times slower` : ''}`,
          `${ms(own)} (${(own! / bare!).toFixed(1)} times)`,
          ms(bare),
          `${toReach} times`,
        );
      }
    }
    for (const [what, route, params] of screens) {
      const [first, again] = await changes(browser, app.origin, signedIn, route, params);
      row(`opening ${what}, the first time`, ms(first), '', '50 ms');
      row(`opening ${what}`, ms(again), '', '50 ms');
    }
    for (const [what, route, count, shop] of lists) {
      const page = await open(browser, app.origin, shop ? undefined : signedIn);
      if (shop) await signInAs(page, app.origin, shop);
      await settle(page);
      await changeOf(page, route);
      await settle(page);
      const { mounted, reached, seconds, longestFrame } = await scroll(browser, page);
      row(`scrolling ${what}: reached`, `${reached} in ${Math.round(seconds)} s`, '', String(count));
      row(`scrolling ${what}: rows mounted`, String(mounted), '', '60');
      row(`scrolling ${what}: longest frame`, ms(longestFrame), '', '33 ms');
      await page.context().close();
    }
    row('first download', kilobytes(await firstDownload(browser, app.origin)), kilobytes(await firstDownload(browser, empty.origin)), '360 KB');
    row('phone bytecode', phoneBytecode());
  } finally {
    await browser.close();
    app.stop();
    empty.stop();
  }
}

// At once: what it has started would keep the command running.
main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
