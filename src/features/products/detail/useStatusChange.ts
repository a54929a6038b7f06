import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { refreshProducts } from '../api/kept';
import { changeProductStatus, isProductSaved, useProductChange } from '../api/useProductChange';
import { readProduct } from '../logic/readProduct';
import type { ProductRecord } from '../types';

/** Publishes a product, or takes it back: `run` takes the new status. */
export const useStatusChange = (product: ProductRecord) => useProductChange({
  send: (status: number) => changeProductStatus(product, status),
  isDone: isProductSaved,
  handleDone: (_, after) => { void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_STATUS_UPDATE, { before: readProduct(product).status, after }); },
  handleProblem: ({ kind }, status) => {
    // The page finds out by itself that there is no product any more, and closes.
    if (kind === 'gone') refreshProducts();
    else if (kind !== 'told') showToast(`Failed to ${status ? 'publish' : 'unpublish'} product. Please try again.`);
    return true;
  },
});
