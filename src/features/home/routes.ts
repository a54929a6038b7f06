import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    HOME: undefined;
    HOME_TAB: undefined;
  }
}

const HomeScreen = lazy(() => import('./screen'));

/** The same screen: staff have it in a stack of its own. */
export const routes: AreaRoutes = { HOME: HomeScreen, HOME_TAB: HomeScreen };
