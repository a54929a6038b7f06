import { crashReports } from '@/platform/outside/sentry';

/** A fault that the app survives: told to its developers, never to its user. */
export const reportFault = (error: unknown): void => {
  crashReports.captureException(error);
};
