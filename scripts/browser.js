const { existsSync } = require('node:fs');
const path = require('node:path');

// The one without windows opens a page three times as fast.
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser'];

/** The browser for tests and pictures: the one that CHROMIUM names, the machine's own, or the one that Playwright has fetched. */
exports.findBrowser = () => {
  const folders = String(process.env.PATH).split(path.delimiter);
  const own = names.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return [process.env.CHROMIUM, ...own, require('@playwright/test').chromium.executablePath()].find((file) => file && existsSync(file));
};
