const { existsSync } = require('node:fs');
const path = require('node:path');

/** The browser for tests and pictures: the one that CHROMIUM names, the machine's own, or the one that Playwright has fetched. */
exports.findBrowser = () => {
  const folders = String(process.env.PATH).split(path.delimiter);
  // The one without windows opens a page three times as fast.
  const own = ['chromium-headless-shell', 'chromium', 'chromium-browser'].flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return [process.env.CHROMIUM, ...own, require('@playwright/test').chromium.executablePath()].find((file) => file && existsSync(file));
};
