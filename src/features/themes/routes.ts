import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    NEW_STORE_THEME: AnyParams;
    STORE_THEME: AnyParams;
    MORE_THEME_PREVIEW: AnyParams;
    MY_THEME_PREVIEW: AnyParams;
    PAYSTACK_WEBVIEW: AnyParams;
    THEME_PURCHASE_STATUS: AnyParams;
  }
}

export const routes: AreaRoutes = {};
