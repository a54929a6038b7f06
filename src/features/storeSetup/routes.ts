/*
 * Declares which parameters this area's routes take and maps route names to their screens. The
 * type part merges into the navigation core's `RouteParams`, so callers are checked against it;
 * the `routes` table supplies the components. A new screen usually needs both, and a change of
 * parameters must be made here as well as in the screen that reads them.
 */
import { ROUTES } from '@/constants/routes';
import type { CouponRecord, DiscountRecord } from '@/features/discounts/types';
import type { ProductRecord } from '@/features/products/types';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';

/**
 * This extends the existing module's types and adds nothing at run time. The path must stay the
 * one that `AreaRoutes` is imported from.
 */
declare module '@/navigation/core/params' {
  interface RouteParams {
    STORE_SETUP_HOME: undefined;
    STORE_SETUP_GET_STARTED_V2: undefined;
    /**
     * Typed here without an entry of its own in `routes` below, as are the names just before and
     * after it.
     */
    STORE_SETUP_STEP1V2: undefined;
    BASIC_STORE_SET_UP_SUCCESS: undefined;
    /** `firstTimeInApp`: the first-run hints are to follow. */
    STEP_TO_ACTIVATE_WEBSITE: { firstTimeInApp?: boolean } | undefined;
    /** `onboarding_completion_task`: opened on the way to the website's launch, to return to its checklist. */
    ENABLE_PAYMENT_METHOD: { onboarding_completion_task?: boolean } | undefined;
    STEP_COMPLETED_SUCCESS: undefined;
    STEP_COMPLETED_SUCCESS_V2: undefined;
    CUSTOMIZATION_SUCCESS: undefined;
    FIRST_PRODUCT_SUCCESS: undefined;
    /**
     * Both the object and the record within it may be missing, so the screen must cope without a
     * discount.
     */
    FIRST_DISCOUNT_SUCCESS: { discount?: DiscountRecord } | undefined;
    FIRST_COUPON_SUCCESS: { coupon?: CouponRecord; isFirstSignIn?: boolean } | undefined;
    COUPON_SUCCESS: undefined;
    /** The recorded order's id. */
    FIRST_ORDER_SUCCESS: { order?: number } | undefined;
    /** Links open it too: then the stage is a text. */
    ONBOARDING_DASHBOARD: { stage?: number | string; setupSkipped?: boolean; product?: ProductRecord } | undefined;
  }
}

/**
 * `satisfies` checks the table against `AreaRoutes` yet keeps its exact keys. Each import is
 * wrapped in a function, which leaves it to `lazy` when the screen's module is loaded.
 */
export const routes = {
  [ROUTES.STORE_SETUP_HOME]: lazy(() => import('./setup')),
  [ROUTES.STEP_TO_ACTIVATE_WEBSITE]: lazy(() => import('./launch/checklist')),
  [ROUTES.ENABLE_PAYMENT_METHOD]: lazy(() => import('./launch/payment')),
  [ROUTES.STEP_COMPLETED_SUCCESS]: lazy(() => import('./launch/StepCompletedSuccess')),
  [ROUTES.STEP_COMPLETED_SUCCESS_V2]: lazy(() => import('./launch/StepCompletedSuccessV2')),
  [ROUTES.CUSTOMIZATION_SUCCESS]: lazy(() => import('./launch/CustomizationSuccess')),
  [ROUTES.FIRST_PRODUCT_SUCCESS]: lazy(() => import('./success/FirstProductSuccess')),
  [ROUTES.FIRST_DISCOUNT_SUCCESS]: lazy(() => import('./success/FirstDiscountSuccess')),
  [ROUTES.FIRST_COUPON_SUCCESS]: lazy(() => import('./success/FirstCouponSuccess')),
  [ROUTES.COUPON_SUCCESS]: lazy(() => import('./success/CouponSuccess')),
  [ROUTES.FIRST_ORDER_SUCCESS]: lazy(() => import('./success/FirstOrderSuccess')),
  [ROUTES.ONBOARDING_DASHBOARD]: lazy(() => import('./dashboard')),
} satisfies AreaRoutes;
