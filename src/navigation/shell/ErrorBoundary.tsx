import { useState, type ReactNode } from 'react';
import { Boundary } from '@/components/feedback/Boundary';
import { queryCache } from '@/services/queryCache';
import { logout } from '@/state/global/actions';
import { store } from '@/state/store';
import { ErrorFallback } from './ErrorFallback';

/**
 * Puts a page that explains itself in the place of everything that failed, and offers a fresh start. Where that fails too, the app can't
 * draw what the phone keeps, and would fail at every start: it then starts without that, signed out.
 */
export function ErrorBoundary({ children }: { children: ReactNode }) {
  const [isStartedAgain, setStartedAgain] = useState(false);
  const startAgain = () => {
    if (isStartedAgain) store.dispatch(logout());
    else queryCache.clear();
    setStartedAgain(true);
  };
  return (
    <Boundary
      renderFailure={(_error, retry) => (
        <ErrorFallback
          startTitle={isStartedAgain ? 'Sign out and start again' : 'Start again'}
          handleStart={() => {
            startAgain();
            retry();
          }}
        />
      )}
    >
      {children}
    </Boundary>
  );
}
