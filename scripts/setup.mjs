// What both commands need before anything else. Plain JavaScript: nothing may be installed yet.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync, utimesSync } from 'node:fs';
import { createServer } from 'node:net';

/** Says in one line what is wrong and what to do, and ends. */
export function giveUp(line) {
  console.error(`\n✗ ${line}\n`);
  process.exit(1);
}

/** Whether this version fits one of the ranges in package.json: "^20.19.4" or ">=24.3.0". */
function fits(range, version) {
  const [wanted, own] = [range, version].map((text) => text.match(/\d+/g).map(Number));
  if (range.startsWith('^') && own[0] !== wanted[0]) return false;
  const different = own.findIndex((part, place) => part !== wanted[place]);
  return different === -1 || own[different] > wanted[different];
}

function checkNode() {
  const ranges = JSON.parse(readFileSync('package.json', 'utf8')).engines.node.split(' || ');
  if (!ranges.some((range) => fits(range, process.versions.node)))
    giveUp(`Node ${process.versions.node} doesn’t do for the app’s tools: install Node 24.3 or newer, then run this again.`);
}

const changedAt = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** npm's own list of what it has installed, written at the very end. */
const installed = 'node_modules/.package-lock.json';

/** Whether every package still has its folder: an installation may have been ended half-way, or half deleted. */
function isWhole() {
  try {
    return Object.keys(JSON.parse(readFileSync(installed, 'utf8')).packages).every((folder) => existsSync(folder));
  } catch {
    return false;
  }
}

/** Installs the packages when some are missing, or when the list of them has changed since. */
export function ensurePackages() {
  checkNode();
  const isUpdate = isWhole();
  if (isUpdate && changedAt(installed) >= changedAt('package-lock.json')) return;
  console.log(isUpdate ? 'The list of packages has changed: installing…' : 'Installing the packages: about a minute…');
  const options = ['--no-audit', '--no-fund', '--loglevel=error', '--fetch-retry-mintimeout=1000'];
  const { status, stderr } = spawnSync('npm', [isUpdate ? 'install' : 'ci', ...options], { encoding: 'utf8', shell: process.platform === 'win32' });
  if (status !== 0) {
    if (/ENOTFOUND|EAI_AGAIN|ETIMEDOUT|ECONNREFUSED|ECONNRESET|ENETUNREACH/.test(stderr))
      giveUp('The package registry can’t be reached: check the network connection, then run this again.');
    console.error(stderr.split('\n').slice(-15).join('\n'));
    giveUp('The packages could not be installed: remove the folder node_modules and run this again.');
  }
  utimesSync(installed, new Date(), new Date());
}

/** The wanted port, or any other when it is taken. */
export function freePort(wanted) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(freePort(0)));
    server.listen(wanted, '127.0.0.1', () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });
}
