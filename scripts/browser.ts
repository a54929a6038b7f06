import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const folders = String(process.env.PATH).split(delimiter);

/**
 * The machine's own Chromium; without one, Playwright takes the browser that it brought along. The one without windows comes
 * first: it opens a page three times as fast.
 */
export const findBrowser = () => process.env.CHROMIUM
  ?? ['chromium-headless-shell', 'chromium'].flatMap((name) => folders.map((folder) => join(folder, name))).find((file) => existsSync(file));
