const { spawnSync } = require('node:child_process');
const { existsSync } = require('node:fs');
const path = require('node:path');

/** The browser for tests and pictures: the one that CHROMIUM names, the machine's own, or the one that Playwright has fetched. */
const findBrowser = () => {
  const folders = String(process.env.PATH).split(path.delimiter);
  // The one without windows opens a page three times as fast.
  const own = ['chromium-headless-shell', 'chromium', 'chromium-browser'].flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return [process.env.CHROMIUM, ...own, require('@playwright/test').chromium.executablePath()].find((file) => file && existsSync(file));
};

const succeeds = (command, ...args) => spawnSync(command, args, { stdio: 'ignore', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } }).status === 0;

/**
 * For every command that needs a browser: gives its path, installed if need be, Debian's own where that needs no question, else the one that
 * Playwright fetches. Without one the command ends here.
 */
exports.ensureBrowser = () => {
  const found = findBrowser();
  if (found) return found;
  console.log('Installing Chromium, once…');
  const isRoot = process.platform === 'linux' && process.getuid() === 0;
  const isInstalled = isRoot && succeeds('apt-get', 'update', '-qq') && succeeds('apt-get', 'install', '-y', '-qq', 'chromium-headless-shell');
  if (!isInstalled) succeeds(process.execPath, path.join(__dirname, '../node_modules/@playwright/test/cli.js'), 'install', 'chromium');
  const installed = findBrowser();
  if (installed) return installed;
  console.error('\n✗ No browser for the tests: run “npx playwright install --with-deps chromium”, then this again.\n');
  process.exit(1);
};
