import { NavigationContainer } from '@react-navigation/native';
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { announceReady, navigationRef } from '@/navigation/core/navigate';
import { queryCache } from '@/services/queryCache';
import { store } from '@/state/store';
import { AlertHost } from './feedback/AlertHost';
import { OverlayHost } from './overlays/Overlay';

// News of a query would wait for a timer, which a test that counts turns doesn't see.
notifyManager.setScheduler(queueMicrotask);

/** What the app puts around its screens, with the real store. */
export const AroundApp = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryCache}>
    <Provider store={store}>
      <OverlayHost>{children}</OverlayHost>
      <AlertHost />
    </Provider>
  </QueryClientProvider>
);

/** For navigators on their own. */
export const AroundNavigator = ({ children }: { children: ReactNode }) => (
  <AroundApp><NavigationContainer ref={navigationRef} onReady={announceReady}>{children}</NavigationContainer></AroundApp>
);
