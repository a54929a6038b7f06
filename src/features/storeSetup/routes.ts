import type { AnyParams, AreaRoutes } from '@/navigation/core/params';

declare module '@/navigation/core/params' {
  interface RouteParams {
    STORE_SETUP_HOME: AnyParams;
    STORE_SETUP_GET_STARTED_V2: AnyParams;
    STORE_SETUP_STEP1V2: AnyParams;
    BASIC_STORE_SET_UP_SUCCESS: AnyParams;
    STEP_TO_ACTIVATE_WEBSITE: AnyParams;
    ENABLE_PAYMENT_METHOD: AnyParams;
    STEP_COMPLETED_SUCCESS: AnyParams;
    STEP_COMPLETED_SUCCESS_V2: AnyParams;
    CUSTOMIZATION_SUCCESS: AnyParams;
    FIRST_PRODUCT_SUCCESS: AnyParams;
    FIRST_DISCOUNT_SUCCESS: AnyParams;
    FIRST_COUPON_SUCCESS: AnyParams;
    COUPON_SUCCESS: AnyParams;
    FIRST_ORDER_SUCCESS: AnyParams;
    ONBOARDING_DASHBOARD: AnyParams;
  }
}

export const routes: AreaRoutes = {};
