const { existsSync } = require('node:fs');
const path = require('node:path');

/** The browser for tests and pictures: the one that CHROMIUM names, the machine's own, or the one that Playwright has fetched. */
exports.findBrowser = () => {
  const own = String(process.env.PATH).split(path.delimiter).flatMap((folder) => [path.join(folder, 'chromium'), path.join(folder, 'chromium-browser')]);
  return [process.env.CHROMIUM, ...own, require('@playwright/test').chromium.executablePath()].find((file) => file && existsSync(file));
};
