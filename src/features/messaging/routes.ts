import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    MESSAGING: AnyParams;
    MESSAGE_CHAT: AnyParams;
    MESSAGE_VIDEO_VIEWER: AnyParams;
    CAMPAIGN: AnyParams;
    CAMPAIGN_DETAILS: AnyParams;
    PURCHASE_MESSAGING_CREDIT: AnyParams;
    CONFIRM_PURCHASE_MESSAGING_CREDIT: AnyParams;
    PURCHASE_MESSAGING_CREDIT_WEBVIEW: AnyParams;
    PURCHASE_MESSAGING_CREDIT_SUCCESS: AnyParams;
  }
}

export const routes: AreaRoutes = {
  [ROUTES.MESSAGING]: lazy(() => import('./tab')),
};
