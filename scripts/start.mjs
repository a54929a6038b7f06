// `npm start`: the app in the browser, with the sandbox behind it and a shop inside.
import { spawn } from 'node:child_process';
import { ensurePackages, freePort, giveUp } from './setup.mjs';

ensurePackages();

const sandboxPort = await freePort(4300);
const appPort = await freePort(8081);
const address = `http://localhost:${appPort}`;
const env = {
  ...process.env,
  SANDBOX_PORT: String(sandboxPort),
  // The app's own server passes requests on to the sandbox, but no live connections.
  EXPO_PUBLIC_PUSHER_HOST: `localhost:${sandboxPort}`,
  EXPO_NO_TELEMETRY: '1',
};

const children = [];
let isEnding = false;
function end(code) {
  if (isEnding) return;
  isEnding = true;
  for (const child of children) child.kill();
  process.exitCode = code;
}
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

/** Starts a part and waits until its output says that it is ready; what it prints after that is passed on. */
function run(name, args, ready) {
  const child = spawn(process.execPath, args, { env, stdio: ['ignore', 'pipe', 'pipe'] });
  children.push(child);
  return new Promise((resolve) => {
    let printed = '';
    let isReady = false;
    const listen = (chunk) => {
      if (isReady) process.stdout.write(chunk);
      else if (ready.test(printed += chunk)) {
        isReady = true;
        resolve(printed);
      }
    };
    child.stdout.on('data', listen);
    child.stderr.on('data', listen);
    child.on('exit', () => {
      if (isEnding) return;
      end(1);
      if (/Cannot find (module|package)/.test(printed)) giveUp('The installed packages are damaged: remove the folder node_modules, then run this again.');
      if (!isReady) console.error(printed);
      giveUp(`The ${name} has stopped.${isReady ? '' : ' What it said stands above.'}`);
    });
  });
}

function openBrowser() {
  const command = { darwin: 'open', win32: 'explorer' }[process.platform] ?? 'xdg-open';
  if (!process.stdout.isTTY || (process.platform === 'linux' && !process.env.DISPLAY && !process.env.WAYLAND_DISPLAY)) return;
  spawn(command, [address], { stdio: 'ignore' }).on('error', () => {});
}

const [greeting] = await Promise.all([
  run('sandbox', ['node_modules/tsx/dist/cli.mjs', 'watch', 'sandbox/main.ts'], /localhost:\d+[^]*\n/),
  run('app', ['node_modules/expo/bin/cli', 'start', '--port', String(appPort), '--localhost'], /Waiting on|Logs for your project/),
]);

console.log(`\nThe app: ${address}\n${greeting.split('\n').slice(1).join('\n')}`);
console.log('Ctrl+C ends it. The first page takes some seconds to build.\n');
openBrowser();
