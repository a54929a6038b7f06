// `npm start`: the app in the browser, with the sandbox behind it and a shop inside.
import { spawn } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { end, run } from './parts.mjs';
import { ensurePackages, freePort } from './setup.mjs';

ensurePackages();

const sandboxPort = await freePort(4300);
const appPort = await freePort(8081);
const address = `http://localhost:${appPort}`;
const env = {
  SANDBOX_PORT: String(sandboxPort),
  // The app's own server passes requests on to the sandbox, but no live connections.
  EXPO_PUBLIC_PUSHER_HOST: `:${sandboxPort}`,
  // What .env holds is for phones.
  EXPO_NO_DOTENV: '1',
  EXPO_NO_TELEMETRY: '1',
  // Only the browser is served: no advice about packages, and no debugger for phones fetched in the background.
  EXPO_UNSTABLE_HEADLESS: '1',
};

/** Starts a part and waits until it prints that it is ready; what it prints after that is passed on, and errors always. */
function start(name, args, ready) {
  const child = run(args, env);
  child.stderr.pipe(process.stderr);
  return new Promise((resolve) => {
    let printed = '';
    let isReady = false;
    child.stdout.on('data', (chunk) => {
      if (isReady) process.stdout.write(chunk);
      else if (ready.test((printed += chunk))) {
        isReady = true;
        resolve(printed);
      }
    });
    child.on('close', () => {
      if (!isReady) console.error(printed);
      console.error(`\n✗ The ${name} has stopped; what it said stands above. If a package is damaged, remove the folder node_modules. Then run this again.\n`);
      end(1);
    });
  });
}

function openBrowser() {
  const command = { darwin: 'open', win32: 'explorer' }[process.platform] ?? 'xdg-open';
  if (!process.stdout.isTTY || (process.platform === 'linux' && !process.env.DISPLAY && !process.env.WAYLAND_DISPLAY)) return;
  spawn(command, [address], { stdio: 'ignore' }).on('error', () => {});
}

const [greeting] = await Promise.all([
  start('sandbox', ['node_modules/tsx/dist/cli.mjs', 'watch', 'sandbox/main.ts'], /localhost:\d+[^]*\n/),
  start('app', ['node_modules/expo/bin/cli', 'start', '--port', String(appPort), '--localhost'], /Waiting on|Logs for your project/),
]);

console.log(`\nThe app: ${address}\nThe e-mails it sends: ${address}/sandbox/mail\n${greeting.slice(greeting.indexOf('Sign in'))}`);
// For the commands that can use what runs here: RUNNING=1.
mkdirSync('dist', { recursive: true });
writeFileSync('dist/running.json', JSON.stringify({ pid: process.pid, port: appPort }));
process.on('exit', () => rmSync('dist/running.json', { force: true }));

console.log('Ctrl+C ends it. The first page takes some seconds to build.\n');
openBrowser();
