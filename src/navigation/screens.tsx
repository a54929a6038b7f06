import { ROUTES, type RouteName } from '@/constants/routes';
import { areaRoutes } from './areas';
import { lazy, type LazyScreen } from './core/lazy';
import type { AreaRoutes } from './core/params';

const Placeholder = lazy(() => import('./Placeholder'));

/** The shell's own screens, and those of the shared components. */
const ownRoutes: AreaRoutes = {
  [ROUTES.SINGLE_PAGE_INFO]: lazy(() => import('./SinglePageInfo')),
  [ROUTES.ACTIVITY_STATUS]: lazy(() => import('@/components/results/ActivityStatusScreen')),
  [ROUTES.PAYSTACK_PAYMENT_GATEWAY]: lazy(() => import('@/components/results/PayStackGateWay')),
  [ROUTES.MORE]: lazy(() => import('./more/MoreScreen')),
  [ROUTES.OTA_ONBOARDING]: lazy(() => import('@/components/updates/OTAOnboardingScreen')),
  [ROUTES.OTA_FEATURE_HEADLINE]: lazy(() => import('@/components/updates/OTAFeatureHeadline')),
};

/** The screen of a route; the shared placeholder while its area has none. */
// oxlint-disable-next-line typescript/no-explicit-any
export const screenOf = (route: RouteName): LazyScreen<any> => areaRoutes[route] ?? ownRoutes[route] ?? Placeholder;
