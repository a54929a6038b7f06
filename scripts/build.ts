import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

const build = 'dist/web/index.html';

/** For all that uses the web build: tells when it is missing, or older than something in the sources. */
export default function checkBuild() {
  if (!existsSync(build)) throw new Error('There is no web build yet: npm run build:web');
  const built = statSync(build).mtimeMs;
  const isStale = readdirSync('src', { recursive: true, encoding: 'utf8' }).some((file) => statSync(join('src', file)).mtimeMs > built);
  if (isStale) console.log('The web build is older than the sources: npm run build:web');
}
