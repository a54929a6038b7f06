/*
 * Records what the app reports, with the error and its details as they came: no secrets are taken
 * out here.
 */
import type { CrashReports } from './sentry';
import { outside } from './standIn';

export const crashReports: CrashReports = {
  start: () => {
    outside.record('sentry', 'start');
  },
  captureException: (error, details) => {
    outside.record('sentry', 'captureException', error, details);
  },
  setUser: (user) => {
    outside.record('sentry', 'setUser', user);
  },
  registerNavigationContainer: () => {},
};
