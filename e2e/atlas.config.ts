import { defineConfig } from '@playwright/test';
import journeys from '../playwright.config';

/** Every screen of the app: `npm run atlas`, or one: `npm run atlas -- -g ORDER_DETAILS`. The pictures land in dist/atlas. */
export default defineConfig({
  ...journeys,
  testDir: '.',
  testIgnore: [],
  testMatch: 'atlas.spec.ts',
  outputDir: '../dist/atlas-failures',
  globalTeardown: './atlas.sheet.ts',
  webServer: journeys.webServer && { ...(journeys.webServer as object), command: 'npx tsx sandbox/main.ts', cwd: '..' },
});
