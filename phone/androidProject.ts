/*
 * Builds a throwaway Android project and reads from it, and from the installed packages, what the
 * finished app would ask of the system. The path that generateProject returns is what allOf and
 * read take as their project. Paths are relative to the working directory, so callers have to run
 * from the repository's root.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { resolve } from 'node:path';
import { AndroidConfig } from 'expo/config-plugins';

const { readAndroidManifestAsync } = AndroidConfig.Manifest;

/** Generates the Android project as for a build with these settings, apart from one that a developer may have. Gives its folder. */
export function generateProject(settings: Record<string, string>): string {
  const folder = 'dist/android';
  // Links left by an earlier run would make symlinkSync throw, and old output would mix with the
  // new. With force, a missing folder is no error.
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  // The generator may change this one.
  cpSync('package.json', `${folder}/package.json`);
  // Targets are absolute because a relative one would be looked up from the link's own folder,
  // dist/android.
  for (const name of ['node_modules', 'src', 'app.config.ts', 'app.android.ts', 'tsconfig.json']) symlinkSync(resolve(name), `${folder}/${name}`);
  const { status, stdout, stderr } = spawnSync(process.execPath, [resolve('node_modules/expo/bin/cli'), 'prebuild', '-p', 'android', '--no-install'], {
    cwd: folder,
    encoding: 'utf8',
    env: { ...process.env, CI: '1', EXPO_NO_DOTENV: '1', EXPO_NO_GIT_STATUS: '1', ...settings },
  });
  // The status is null when the process could not start or was killed, so that ends here too.
  if (status !== 0) throw new Error(`The Android project could not be generated:\n${stdout}\n${stderr}`);
  return `${folder}/android`;
}

const packages = () =>
  readdirSync('node_modules')
    .flatMap((name) => (name.startsWith('@') ? readdirSync(`node_modules/${name}`).map((inner) => `${name}/${inner}`) : [name]))
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((path) => existsSync(path));

interface Entry {
  $: { 'android:name'?: string; 'tools:node'?: string };
}
type Kind = 'uses-permission' | 'service' | 'receiver';
interface Manifest {
  manifest?: { 'uses-permission'?: Entry[]; application?: { service?: Entry[]; receiver?: Entry[] }[] };
}

/** What the app and its packages ask the system for together, without what the app has struck out. */
export async function allOf(kind: Kind, project: string): Promise<string[]> {
  const own = `${project}/app/src/main/AndroidManifest.xml`;
  const manifests = await Promise.all([own, ...packages()].map(async (path) => (await readAndroidManifestAsync(path)) as unknown as Manifest));
  // Permissions stand directly under the manifest, services and receivers in its application. A
  // manifest without either adds nothing.
  const entries = manifests.flatMap(({ manifest }) => (kind === 'uses-permission' ? manifest?.[kind] : manifest?.application?.[0]?.[kind]) ?? []);
  const struck = entries.filter(({ $ }) => $['tools:node'] === 'remove').map(({ $ }) => $['android:name']);
  // A removal is itself an entry with a name, so filtering by name drops both it and the package's
  // entry that it strikes out. Sorting makes the result independent of the order of folders.
  return [...new Set(entries.map(({ $ }) => $['android:name']!))].filter((name) => !struck.includes(name)).sort();
}

export const read = (project: string, path: string) => readFileSync(`${project}/${path}`, 'utf8');
