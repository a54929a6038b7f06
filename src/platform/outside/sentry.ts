import { captureException, init, reactNavigationIntegration, setUser } from '@sentry/react-native';
import { env } from '@/platform/env';
import { stepWithoutSecrets, withoutSecrets } from './withoutSecrets';

export interface CrashReports {
  start: () => void;
  /** Reports anything thrown; `details` go with it. */
  captureException: (error: unknown, details?: Record<string, unknown>) => void;
  /** Null forgets the last one. */
  setUser: (user: Record<string, unknown> | null) => void;
  /** So that reports and measurements name the screen. */
  registerNavigationContainer: (container: unknown) => void;
}

let routingInstrumentation: ReturnType<typeof reactNavigationIntegration> | undefined;

/** Without an address to report to, the service's code is never even loaded. */
export const crashReports: CrashReports = {
  start() {
    if (!env.SENTRY_DSN) return;
    routingInstrumentation = reactNavigationIntegration();
    init({
      dsn: env.SENTRY_DSN,
      environment: env.CURRENT_ENV,
      enabled: !__DEV__,
      debug: false,
      tracesSampleRate: 0.5,
      tracePropagationTargets: ['localhost', new URL(env.ENDPOINT_API).host, /^\//],
      enableAppStartTracking: true,
      enableNativeFramesTracking: true,
      enableStallTracking: true,
      integrations: [routingInstrumentation],
      normalizeDepth: 10,
      beforeSend: withoutSecrets,
      beforeSendTransaction: withoutSecrets,
      // Crashes of the phone's own code are sent without asking: what they bring along must be clean before.
      beforeBreadcrumb: stepWithoutSecrets,
      enableNetworkBreadcrumbs: false,
    });
  },
  captureException(error, details) {
    if (env.SENTRY_DSN) captureException(error, { extra: details });
  },
  setUser(user) {
    if (env.SENTRY_DSN) setUser(user);
  },
  registerNavigationContainer: (container) => routingInstrumentation?.registerNavigationContainer(container),
};
