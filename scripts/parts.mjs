// The processes that a command consists of. However the command ends, they end with it.
import { spawn } from 'node:child_process';

const running = new Set();

/** Runs one of the installed packages' programs, or a script. */
export function run(args, env) {
  const child = spawn(process.execPath, args, { env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] });
  running.add(child);
  child.on('exit', () => running.delete(child));
  return child;
}

export function end(code) {
  for (const child of running) child.kill('SIGINT');
  process.exit(code);
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end(1));
// When npm is ended from outside, it doesn't tell the command that it runs.
const parent = process.ppid;
setInterval(() => {
  if (process.ppid !== parent) end(1);
}, 1000).unref();
