/*
 * Gathers the atlas pictures in dist/atlas into a grid, written as index.html, and photographs
 * that page as sheet.png. The page has to be on disk before the browser opens it by its file
 * address.
 */
import { readdirSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { ensureBrowser } from '../scripts/browser';

/** Puts all pictures of the atlas on one page, and on one picture. */
export default async function makeSheet() {
  const folder = resolve('dist/atlas');
  // A sheet.png left by an earlier run lies in the same folder and would otherwise become a tile
  // of the new sheet.
  const pictures = readdirSync(folder)
    .filter((file) => file.endsWith('.png') && file !== 'sheet.png')
    .sort();
  const page = `${folder}/index.html`;
  // The last four characters, “.png”, are cut off for the caption.
  writeFileSync(
    page,
    `<!doctype html><title>Atlas</title><body style="margin:12px;font:11px sans-serif;display:grid;grid-template-columns:repeat(12,1fr);gap:10px">${pictures
      .map((file) => `<a href="${file}" style="overflow-wrap:anywhere"><img src="${file}" style="width:100%;border:1px solid #bbb">${file.slice(0, -4)}</a>`)
      .join('')}`,
  );
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  const tab = await browser.newPage({ viewport: { width: 1900, height: 1000 } });
  await tab.goto(`file://${page}`);
  await tab.screenshot({ path: `${folder}/sheet.png`, fullPage: true });
  await browser.close();
  console.log(`${pictures.length} pictures on dist/atlas/sheet.png`);
}
