import { ROUTES } from '@/constants/routes';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { StorefrontTheme } from './types';

declare module '@/navigation/core/params' {
  interface RouteParams {
    /** `index`: the tab to show, of the shop's own themes or of all. */
    NEW_STORE_THEME: { index: '0' | '1' } | undefined;
    STORE_THEME: undefined;
    MORE_THEME_PREVIEW: { id: number };
    /** `item`: the theme as the shop's own list holds it. */
    MY_THEME_PREVIEW: { id: number; item?: StorefrontTheme };
    PAYSTACK_WEBVIEW: { url: string; themePurchasedId: number };
    /** Without a `type` nothing is known of the payment. */
    THEME_PURCHASE_STATUS: { id: number; type?: 'success' | 'error' };
  }
}

export const routes = {
  [ROUTES.NEW_STORE_THEME]: lazy(() => import('./hub')),
  [ROUTES.STORE_THEME]: lazy(() => import('./oldTemplate')),
  [ROUTES.MORE_THEME_PREVIEW]: lazy(() => import('./preview/MoreThemePreview')),
  [ROUTES.MY_THEME_PREVIEW]: lazy(() => import('./preview/MyThemePreview')),
  [ROUTES.PAYSTACK_WEBVIEW]: lazy(() => import('./purchase/PayStackWebView')),
  [ROUTES.THEME_PURCHASE_STATUS]: lazy(() => import('./purchase/ThemePurchaseStatus')),
} satisfies AreaRoutes;
