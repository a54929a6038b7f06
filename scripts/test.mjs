// `npm test`: everything that must hold, the quick checks first. Ends with the number of tests passed and failed.
// `npm test -- products`: types, lint, and what tests this area: its unit tests, journeys and screens.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { ensureBrowser } from './browser.js';
import { run } from './parts.mjs';
import { ensurePackages, giveUp } from './setup.mjs';

const area = process.argv[2];
const folder = ['src/features', 'src'].map((parent) => `${parent}/${area}`).find((path) => existsSync(path));
if (area && !folder) giveUp(`There is no area “${area}”, only ${[...readdirSync('src/features'), ...readdirSync('src')].join(', ')}.`);

ensurePackages();
const browser = ensureBrowser();

const totals = { passed: 0, failed: 0, skipped: 0 };
// A whole path: Playwright looks from where its configuration lies.
const results = resolve('dist/results');
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

/** Runs one step and says how it went; what it printed is shown only if it failed. */
async function step(name, command, args, env = {}) {
  const started = Date.now();
  const child = run([command, ...args], { CHROMIUM: browser, FORCE_COLOR: '0', ...env });
  let printed = '';
  child.stdout.on('data', (chunk) => {
    printed += chunk;
  });
  child.stderr.on('data', (chunk) => {
    printed += chunk;
  });
  const code = await new Promise((resolve) => {
    child.on('close', resolve);
  });
  const seconds = `${((Date.now() - started) / 1000).toFixed(0)} s`;
  if (code !== 0) console.log(`\n${printed.trim()}\n`);
  else for (const [leftOut] of printed.matchAll(/^– .*/gm)) console.log(leftOut);
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds})`);
  return code === 0;
}

/** Adds up what a test runner has written down; a runner that wrote nothing has failed as a whole. */
function count(isFine, file, read) {
  let failed = 1;
  try {
    const [passed, broken, skipped] = read(JSON.parse(readFileSync(`${results}/${file}`, 'utf8')));
    if (isFine && passed + skipped === 0) console.log(`– there are none of “${area}”`);
    totals.passed += passed;
    totals.skipped += skipped;
    failed = broken;
  } catch {
    /* Nothing to read. */
  }
  totals.failed += isFine ? failed : Math.max(failed, 1);
}
const check = (isFine) => {
  if (!isFine) totals.failed += 1;
};

async function unit(...args) {
  const isFine = await step('unit and component tests', 'node_modules/jest/bin/jest.js', [
    '--reporters=summary',
    '--silent',
    '--json',
    `--outputFile=${results}/unit.json`,
    ...args,
  ]);
  count(isFine, 'unit.json', (all) => [all.numPassedTests, all.numFailedTests + all.numRuntimeErrorTestSuites, all.numPendingTests]);
}
const build = (name, ...args) => step(name, 'scripts/buildForTests.js', args);

async function browse(name, file, ...args) {
  const isFine = await step(name, 'node_modules/@playwright/test/cli.js', ['test', '--reporter=dot,json', ...args], {
    PLAYWRIGHT_JSON_OUTPUT_NAME: `${results}/${file}`,
  });
  count(isFine, file, ({ stats }) => [stats.expected, stats.unexpected + stats.flaky, stats.skipped]);
}

const [types, lint, format] = await Promise.all([
  step('types', 'node_modules/typescript/bin/tsc', ['--noEmit']),
  step('lint', 'node_modules/oxlint/bin/oxlint', ['--type-aware', '--deny-warnings']),
  step('format (“npm run format” mends it)', 'node_modules/oxfmt/bin/oxfmt', ['--check']),
]);
check(types);
check(lint);
check(format);

const atlas = 'every screen opened, with and without its parameters';
async function everything() {
  const [, isBuilt] = await Promise.all([unit(), build('web build', '-p', 'web', '--output-dir', 'dist/web')]);
  check(isBuilt);
  if (isBuilt) {
    await browse('browser journeys', 'journeys.json');
    await browse(atlas, 'atlas.json', '-c', 'e2e/atlas.config.ts');
  } else console.log('– browser journeys left out: there is no build to test');
  await browse('the bundle for phones: every screen, also with wrong answers, signing in, pushes', 'phone.json', '-c', 'phone/playwright.config.ts');
  check(await build('Android bundle with its bytecode', '-p', 'android', '--output-dir', 'dist/phones'));
  console.log('– not tried here: the app on a phone (the native parts need one)');
}

async function oneArea() {
  await unit('--passWithNoTests', `(${folder}|sandbox/${area})/`);
  await browse('browser journeys', 'journeys.json', '--pass-with-no-tests', `e2e/${area}\\.`);
  const table = `${folder}/routes.ts`;
  if (!existsSync(table)) return;
  const routes = Array.from(readFileSync(table, 'utf8').matchAll(/\[ROUTES\.(\w+)\]/g), ([, route]) => route);
  await browse(atlas, 'atlas.json', '-c', 'e2e/atlas.config.ts', '-g', ` (${routes.join('|')})( with a sample)?$`);
  await browse('the same on phones', 'phone.json', '-c', 'phone/playwright.config.ts', '--pass-with-no-tests', '-g', ` ${area}: `);
}

await (area ? oneArea() : everything());

console.log(`\n${totals.passed} passed, ${totals.failed} failed${totals.skipped ? `, ${totals.skipped} skipped` : ''}`);
process.exitCode = totals.failed === 0 ? 0 : 1;
