import type { SheetWork } from '@/components/overlays/useSheetFor';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { sendChange, type Problem } from '@/services/rest';
import { forgetDeletedProducts, refreshProducts } from '../api/kept';
import { deleteProductAPI } from '../api/requests';
import { changeProductStatus, isProductDeleted, isProductSaved } from '../api/useProductChange';
import { productTexts, PRODUCT_STATUS_PUBLISHED, PRODUCT_STATUS_UNPUBLISHED } from '../constants';
import { readProduct } from '../logic/readProduct';
import type { ProductRecord } from '../types';

/** Somebody else has deleted the product: nothing is left to be done with it. */
export function closeForGone(id: number, { close }: SheetWork) {
  forgetDeletedProducts(id);
  close();
  showToast(productTexts.gone);
}

function handleProblem(problem: Problem, id: number, work: SheetWork, text: string) {
  if (problem.kind === 'gone') {
    closeForGone(id, work);
    return;
  }
  if (problem.kind !== 'told') showToast(text);
  if (problem.isUnsure) refreshProducts();
}

/** Publishes a product, or takes it back. */
export async function updateProductStatus(product: ProductRecord, work: SheetWork) {
  const before = readProduct(product).status;
  const after = before === PRODUCT_STATUS_UNPUBLISHED ? PRODUCT_STATUS_PUBLISHED : PRODUCT_STATUS_UNPUBLISHED;
  const { answer, problem } = await sendChange(() => changeProductStatus(product, after), isProductSaved);
  if (problem) {
    handleProblem(problem, product.id, work, `Failed to ${before ? 'unpublish' : 'publish'} product. Please try again.`);
    return;
  }
  void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_STATUS_UPDATE, { before, after });
  work.close();
  refreshProducts(answer?.product);
}

export async function deleteProduct({ id }: ProductRecord, work: SheetWork) {
  const { problem } = await sendChange(() => deleteProductAPI(id), isProductDeleted);
  if (problem) {
    handleProblem(problem, id, work, 'The product could not be deleted. Please try again');
    return;
  }
  void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_DELETE);
  work.close();
  forgetDeletedProducts(id);
}
