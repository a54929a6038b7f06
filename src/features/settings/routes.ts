import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    STORE_SETUP: AnyParams;
    STORE_INFORMATION: AnyParams;
    BANK_INFORMATION: AnyParams;
    BANK_INFORMATION_SUMARRY: AnyParams;
    BANK_ACCOUNT_ATTENTION: AnyParams;
    STORE_MAINTENANCE: AnyParams;
    PROFILE: AnyParams;
    CHANGE_PASSWORD: AnyParams;
    ' DELETE_ACCOUNT': AnyParams;
  }
}

export const routes: AreaRoutes = {};
