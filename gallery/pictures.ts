/**
 * Takes a picture of every example: `npm run gallery`, or of some: `npx tsx gallery/pictures.ts buttons overlays/Sheet`.
 * They land in dist/pictures, with one sheet per folder of examples.
 */
import { mkdirSync, rmSync } from 'node:fs';
import { chromium, type Page } from '@playwright/test';
import { watch } from '../e2e/watch';
import { serveSandbox } from '../sandbox/serve';
import { ensureBrowser } from '../scripts/browser';

const folder = 'dist/pictures';
/**
 * Beginnings of addresses, compared with startsWith, so `buttons` also picks every other folder
 * whose name begins that way. With no arguments, everything is chosen.
 */
const wanted = process.argv.slice(2);

/**
 * Replaces what the page shows, so it may run only after the last example is taken. Every address
 * must already have its picture in the map, or the lookup throws.
 */
async function sheetOf(page: Page, name: string, addresses: string[], pictures: Map<string, Buffer>) {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.setContent(
    `<body style="margin:12px;font:13px sans-serif;display:grid;grid-template-columns:repeat(5,1fr);gap:12px">${addresses
      .map(
        (address) =>
          `<figure style="margin:0"><img style="width:100%;border:1px solid #bbb" src="data:image/png;base64,${pictures.get(address)!.toString('base64')}">${address}</figure>`,
      )
      .join('')}`,
  );
  await page.screenshot({ path: `${folder}/${name}.png`, fullPage: true });
}

async function main() {
  const executablePath = ensureBrowser();
  const server = await serveSandbox({ root: 'dist/gallery' });
  const browser = await chromium.launch({ executablePath });
  try {
    // Clears everything, even when only some examples are wanted, so no picture of an earlier run
    // is left among the new ones.
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const { errors } = watch(page);
    await page.goto(`${server.origin}/`);
    const all = await page.evaluate(() => (globalThis as unknown as { galleryAddresses: string[] }).galleryAddresses);
    const chosen = all.filter((address) => wanted.length === 0 || wanted.some((start) => address.startsWith(start)));
    const pictures = new Map<string, Buffer>();
    for (const address of chosen) {
      // The address is in the query as well as the hash because a change of hash alone would not
      // load the page anew, and state would carry over.
      await page.goto(`${server.origin}/?${encodeURIComponent(address)}#${encodeURIComponent(address)}`);
      await page.evaluate(() => document.fonts.ready);
      // What slides in has come to rest by then.
      await page.waitForTimeout(/WhatsNew|MultiLocation|NewsHint/.test(address) ? 1700 : 350);
      pictures.set(address, await page.screenshot({ path: `${folder}/${address.replaceAll('/', '_')}.png` }));
      // splice(0) empties the list that watch fills, so each error is reported under one address
      // only. Setting exitCode lets the remaining pictures still be taken.
      for (const error of errors.splice(0)) {
        console.error(`${address}: ${error}`);
        process.exitCode = 1;
      }
    }
    // One sheet per first part: `results/ResultPage/…` goes into sheet_results. The slash in the
    // filter keeps `text` from also gathering a folder such as `textFields`.
    for (const name of new Set(chosen.map((address) => address.split('/')[0]!))) {
      await sheetOf(
        page,
        `sheet_${name}`,
        chosen.filter((address) => address.startsWith(`${name}/`)),
        pictures,
      );
    }
    console.log(`${pictures.size} pictures in ${folder}`);
  } finally {
    await browser.close();
    server.stop();
  }
}
// At once: what it has started would keep the command running.
main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
