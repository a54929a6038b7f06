import type { RouteName } from '@/constants/routes';
import type { LazyScreen } from './lazy';

/**
 * The parameters of every route by its name. An area adds its own beside its screens, so that areas built side by side
 * never edit the same file:
 *
 *   declare module '@/navigation/core/params' { interface RouteParams { CUSTOMER: { id: number } | undefined } }
 */
export interface RouteParams {
  MAIN_TABS_CONTAINER: undefined;
  MAIN_TABS: undefined;
  PRODUCTS_TAB: undefined;
  ORDERS_TAB: undefined;
  MESSAGING_TAB: undefined;
  MORE_TAB: undefined;
  MORE: undefined;
  /** What is left of an earlier home screen: the name leads to the main tabs, whatever it is opened with. */
  WELCOME_DASHBOARD: { stage: number; slide?: number } | undefined;
}

/**
 * What an area tells the navigators: each screen, made with `lazy(() => import('./folder'))`, so that its code loads when it is
 * first opened.
 */
// Each screen takes the parameters of its own route; the table can't know them all at once.
// oxlint-disable-next-line typescript/no-explicit-any
export type AreaRoutes = { [Name in RouteName]?: LazyScreen<any> };

declare global {
  // React Navigation's own hooks read this.
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
