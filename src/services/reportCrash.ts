import { crashReports } from '@/platform/outside/sentry';
import { trackEvent } from './analytics';

/** Tells the outside services of a part of the app that could not be drawn. */
export function reportCrash(error: Error, componentStack: string | null | undefined) {
  crashReports.captureException(error, { componentStack });
  void trackEvent('zavlo_fatal_exception', { error: { name: error?.name, message: error?.message } });
}
