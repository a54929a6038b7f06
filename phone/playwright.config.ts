import { defineConfig } from '@playwright/test';
import { screens } from './screens';

// Wrong answers are tried as long as there is time. The tests run in processes of their own, which find the end here.
process.env.PHONE_END ??= String(Date.now() + Number(process.env.MINUTES ?? 5) * 60_000);

const wrongAnswers = 'wrongAnswers.spec.ts';
const areas = [...new Set(screens.map(({ area }) => area))];

/** The phone's own bundle, run without a phone: `npm run phone`, or one area: `npm run phone -- -g customers`. */
export default defineConfig({
  testDir: '.',
  globalSetup: require.resolve('./build'),
  outputDir: '../dist/phone/results',
  fullyParallel: true,
  workers: Number(process.env.WORKERS ?? 4),
  reporter: 'dot',
  // Projects share no process: what hundreds of phones leave behind would fill one.
  projects: [
    { name: 'right', testIgnore: wrongAnswers },
    ...areas.map((area) => ({ name: `wrong ${area}`, testMatch: wrongAnswers, grep: new RegExp(` ${area}: `) })),
  ],
  webServer: {
    command: 'npx tsx sandbox/main.ts',
    cwd: '..',
    // Any free port; the one taken stands in the sandbox's first line and reaches the tests as SANDBOX_PORT.
    env: { SANDBOX_PORT: '0' },
    wait: { stdout: /localhost:(?<sandbox_port>\d+)/ },
  },
});
