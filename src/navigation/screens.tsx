import { ROUTES, type RouteName } from '@/constants/routes';
import { areaRoutes } from './areas';
import { lazy } from './core/lazy';
import type { AreaRoutes } from './core/params';
import type { moreTabRoutes } from './core/way';
import type { mainStackRoutes } from './mainStackRoutes';
import type { chooseScreen } from './root/choice';

/** The routes that the navigators show: above the tabs, inside them, and in place of them. */
export type ShownRoute =
  | (typeof mainStackRoutes | typeof moreTabRoutes)[number]
  | (typeof ROUTES)['HOME' | 'PRODUCTS' | 'ORDERS' | 'MESSAGING' | 'SINGLE_PAGE_INFO']
  | Exclude<ReturnType<typeof chooseScreen>, typeof ROUTES.MAIN_TABS_CONTAINER>;

/** Each of them has a screen, and no other route has one. An error here names the route that `mainStackRoutes` or its area's `routes.ts` lacks. */
type Screens = Required<Pick<AreaRoutes, ShownRoute>> & { [Name in Exclude<RouteName, ShownRoute>]?: never };

/** Those of the areas, the shell's own, and those of the shared components. */
const screens: Screens = {
  ...areaRoutes,
  [ROUTES.SINGLE_PAGE_INFO]: lazy(() => import('./SinglePageInfo')),
  [ROUTES.ACTIVITY_STATUS]: lazy(() => import('@/components/results/ActivityStatusScreen')),
  [ROUTES.PAYSTACK_PAYMENT_GATEWAY]: lazy(() => import('@/components/results/PayStackGateWay')),
  [ROUTES.MORE]: lazy(() => import('./more/MoreScreen')),
  [ROUTES.OTA_ONBOARDING]: lazy(() => import('@/components/updates/OTAOnboardingScreen')),
  [ROUTES.OTA_FEATURE_HEADLINE]: lazy(() => import('@/components/updates/OTAFeatureHeadline')),
};

export const screenOf = (route: ShownRoute) => screens[route];
