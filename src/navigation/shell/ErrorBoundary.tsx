import { Component, type ErrorInfo, type ReactNode } from 'react';
import { queryCache } from '@/services/queryCache';
import { reportCrash } from '@/services/reportCrash';
import { logout } from '@/state/global/actions';
import { store } from '@/state/store';
import { ErrorFallback } from './ErrorFallback';

interface State {
  hasError: boolean;
  /** Whether a fresh start has been tried since the app was opened. */
  isStartedAgain: boolean;
}

/**
 * Puts a page that explains itself in the place of everything that failed, and offers a fresh start. Where that fails too, it is what
 * the phone keeps that can't be drawn, and it would fail at every start of the app: then the start is one without it, signed out.
 */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  override state = { hasError: false, isStartedAgain: false };

  static getDerivedStateFromError() { return { hasError: true }; }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) { reportCrash(error, componentStack); }

  startAgain = () => {
    if (this.state.isStartedAgain) store.dispatch(logout());
    else queryCache.clear();
    this.setState({ hasError: false, isStartedAgain: true });
  };

  override render() {
    const { hasError, isStartedAgain } = this.state;
    return hasError ? <ErrorFallback startTitle={isStartedAgain ? 'Sign out and start again' : 'Start again'} handleStart={this.startAgain} /> : this.props.children;
  }
}
