import { existsSync, readFileSync } from 'node:fs';

interface Running {
  pid: number;
  port: number;
}

const isAlive = (pid: number) => {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
};

/**
 * `RUNNING=1` before a command shows the app that this folder's `npm start` serves, in place of a build: it is always made of the
 * sources as they are. Gives its port.
 */
export function runningApp(): number | undefined {
  if (!process.env.RUNNING) return undefined;
  const note = 'dist/running.json';
  const { pid, port } = existsSync(note) ? (JSON.parse(readFileSync(note, 'utf8')) as Running) : { pid: 0, port: 0 };
  if (!pid || !isAlive(pid)) throw new Error('RUNNING=1 needs an “npm start” that runs in this folder');
  return port;
}
