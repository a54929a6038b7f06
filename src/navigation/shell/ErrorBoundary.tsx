import { Component, type ErrorInfo, type ReactNode } from 'react';
import { crashReports } from '@/platform/outside/sentry';
import { trackEvent } from '@/services/analytics';
import { ErrorFallback } from './ErrorFallback';

/** Puts a page that explains itself in the place of screens that failed. There is no way back but a new start. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() { return { hasError: true }; }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    crashReports.captureException(error, { componentStack });
    void trackEvent('zavlo_fatal_exception', { error: { name: error?.name, message: error?.message } });
  }

  override render() { return this.state.hasError ? <ErrorFallback /> : this.props.children; }
}
