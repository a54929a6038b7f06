import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

const build = 'dist/web/index.html';
/** What the build is made of, besides the packages. */
const sources = [
  'src',
  'public',
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'scripts/lateCode.js',
  'scripts/buildForTests.js',
  'babel.config.js',
  'package-lock.json',
];

const changedAt = (path: string) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;
const filesIn = (path: string) => (path.includes('.') ? [path] : readdirSync(path, { recursive: true, encoding: 'utf8' }).map((file) => join(path, file)));
const isTest = (file: string) => /\.test\.tsx?$/.test(file);

/** Whether something that the app is made of has changed since a build of it. */
export function changedSince(file: string, others: string[] = []) {
  const built = existsSync(file) ? changedAt(file) : -1;
  return [...sources, ...others].flatMap(filesIn).some((source) => !isTest(source) && changedAt(source) > built);
}

/** For all that uses the web build: makes it afresh when it is missing, or older than something that it is made of. */
export default function ensureBuild() {
  if (!changedSince(build)) return;
  console.log('Building the app for the browser…');
  const { status, stdout, stderr } = spawnSync(process.execPath, ['scripts/buildForTests', '-p', 'web', '--output-dir', 'dist/web'], { encoding: 'utf8' });
  if (status !== 0) throw new Error(`The app could not be built:\n${stdout}\n${stderr}`);
}
