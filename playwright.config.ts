import { defineConfig } from '@playwright/test';
import { ensureBrowser } from './scripts/browser';
import { runningApp } from './scripts/running';

const running = runningApp();
// The journeys' address; see journey.ts.
if (running) process.env.SANDBOX_PORT = String(running);

export default defineConfig({
  testDir: 'e2e',
  // The atlas has a run of its own: e2e/atlas.config.ts.
  testIgnore: 'atlas.spec.ts',
  // A whole path: the atlas has its configuration in another folder.
  globalSetup: running ? undefined : require.resolve('./scripts/build'),
  outputDir: 'dist/journeys',
  fullyParallel: true,
  // A busy machine takes its time, and so does the app after a lost answer.
  timeout: 60_000,
  expect: { timeout: 10_000 },
  workers: Number(process.env.WORKERS ?? 4),
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: ensureBrowser() },
  },
  webServer: running
    ? undefined
    : {
        command: 'npx tsx sandbox/main.ts',
        // Any free port; the one taken stands in the sandbox's first line and reaches the journeys as SANDBOX_PORT.
        env: { SANDBOX_PORT: '0' },
        wait: { stdout: /localhost:(?<sandbox_port>\d+)/ },
      },
});
