import { ROUTES } from '@/constants/routes';
import type { SCREEN_ADD_PRODUCT, SCREEN_EDIT_PRODUCT } from '@/features/products/constants';
import type { ActivityStatus, ProductOption, StockChangeRequest } from '@/features/products/types';
import { lazy } from '@/navigation/core/lazy';
import type { AreaRoutes } from '@/navigation/core/params';
import type { Amount } from '@/utils/money';
import type { ProductAction, ProductDraft } from './types';

interface FormParams {
  action: typeof SCREEN_ADD_PRODUCT | typeof SCREEN_EDIT_PRODUCT;
  /** The product to edit. */
  id?: number;
  /** Opened on the way to the website's launch. */
  onboarding_completion_task?: boolean;
  isFirstSignIn?: boolean;
  isFirstSignInAddMoreProducts?: boolean;
}

/** The editors of options and variations pass on what they were opened with, from the form or from the list of variations. */
interface EditorParams extends Partial<FormParams> {
  product: ProductDraft;
  /** The product is on the back end already. */
  isEditScreen?: boolean;
  fromViewProductVariations?: boolean;
  /** As the form has loaded it. */
  unedited_product?: ProductDraft;
}

declare module '@/navigation/core/params' {
  interface RouteParams {
    PRODUCT: FormParams & { productAction?: ProductAction };
    ADD_PRODUCT_VARIATION: EditorParams;
    /** `previousProductOptions`: before the option editor changed them. Without them, all variations are made afresh. */
    PRODUCT_VARIATION: EditorParams & { previousProductOptions?: ProductOption[] | null };
    VIEW_PRODUCT_VARIATION: { id: number };
    PRODUCT_VARTIATIONS_DETAILS: { product_id: number; variation_id: number };
    /** With a variation, the ledger is that of the variation. */
    VIEW_PRODUCT_HISTORY: { id: number; variation_id?: number };
    RESERVED_QUANTITY: { product_id: number };
    VIEW_PRODUCT_ACTIVITY_LOG: { id: number; status: ActivityStatus };
    PRODUCT_STOCK_CHANGE_SUCCESS: Pick<StockChangeRequest, 'action' | 'id' | 'location_id'> & {
      isEditingProduct: false;
      /** What was added or taken, as typed; for a product with variations it stands with each of them. */
      quantity?: string;
      new_quantity?: Amount;
      variations?: { product_variation_id: number; variant?: string; new_quantity: Amount }[];
    };
  }
}

export const routes = {
  [ROUTES.PRODUCT]: lazy(() => import('./form')),
  [ROUTES.ADD_PRODUCT_VARIATION]: lazy(() => import('./optionEditor')),
  [ROUTES.PRODUCT_VARIATION]: lazy(() => import('./variationEditor')),
  [ROUTES.VIEW_PRODUCT_VARIATION]: lazy(() => import('./variationList')),
  [ROUTES.PRODUCT_VARTIATIONS_DETAILS]: lazy(() => import('./variationDetail')),
  [ROUTES.VIEW_PRODUCT_HISTORY]: lazy(() => import('./stockHistory')),
  [ROUTES.PRODUCT_STOCK_CHANGE_SUCCESS]: lazy(() => import('./stockResult')),
  [ROUTES.RESERVED_QUANTITY]: lazy(() => import('./reservedQuantity')),
  [ROUTES.VIEW_PRODUCT_ACTIVITY_LOG]: lazy(() => import('./activityLog')),
} satisfies AreaRoutes;
