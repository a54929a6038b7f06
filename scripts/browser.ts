import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The machine's own Chromium; without one, Playwright takes the browser that it brought along. */
export const findBrowser = () => process.env.CHROMIUM
  ?? String(process.env.PATH).split(delimiter).map((folder) => join(folder, 'chromium')).find((file) => existsSync(file));
