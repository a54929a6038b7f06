import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { changedSince } from '../scripts/build';

const folder = 'dist/phone';
/** The areas for which there was no time. */
export const leftOut = `${folder}/left-out.txt`;
/** Makes the phone's bundle as `dist/phone/app.js`, of readable code and with a door to every screen, when something has changed since the last one. */
function ensurePhoneBuild() {
  if (!changedSince(`${folder}/app.js`, ['phone/door.ts'])) return;
  console.log('Building the app for phones…');
  rmSync(folder, { recursive: true, force: true });
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    ['scripts/buildForTests', '-p', 'android', '--no-minify', '--no-bytecode', '--source-maps', '--output-dir', folder],
    { encoding: 'utf8', env: { ...process.env, PHONE_CHECK: '1' } },
  );
  if (status !== 0) throw new Error(`The app could not be built:\n${stdout}\n${stderr}`);
  const made = `${folder}/_expo/static/js/android`;
  for (const file of readdirSync(made)) renameSync(`${made}/${file}`, `${folder}/app.${file.endsWith('.map') ? 'js.map' : 'js'}`);
}

/** Before the tests; gives what is done after them. */
export default function prepare() {
  ensurePhoneBuild();
  rmSync(leftOut, { force: true });
  return () => {
    if (!existsSync(leftOut)) return;
    const areas = new Set(readFileSync(leftOut, 'utf8').trim().split('\n'));
    console.log(`\n– no time was left for all wrong answers in ${[...areas].join(', ')}: try “npm run phone -- -g ${[...areas][0]}”, or MINUTES=60`);
  };
}
