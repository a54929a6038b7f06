import type { SheetWork } from '@/components/overlays/useSheetFor';
import { showToast } from '@/services/feedback';
import { sendChange, type Problem } from '@/services/rest';
import { hasSucceeded } from '@/utils/answer';
import { forgetDeletedProducts, refreshProducts } from '../api/kept';
import { noteDeletion, noteStatusChange, tellDeletionProblem, tellStatusProblem } from '../api/outcomes';
import { deleteProductAPI } from '../api/requests';
import { changeProductStatus, isProductSaved } from '../api/useProductChange';
import { productTexts, PRODUCT_STATUS_PUBLISHED, PRODUCT_STATUS_UNPUBLISHED } from '../constants';
import { readProduct } from '../logic/readProduct';
import type { ProductRecord } from '../types';

/** Somebody else has deleted the product: nothing is left to be done with it. */
export function closeForGone(id: number, { close }: SheetWork) {
  forgetDeletedProducts(id);
  close();
  showToast(productTexts.gone);
}

function handleProblem(problem: Problem, id: number, work: SheetWork, tell: (problem: Problem) => void) {
  if (problem.kind === 'gone') {
    closeForGone(id, work);
    return;
  }
  tell(problem);
  if (problem.isUnsure) refreshProducts();
}

/** Publishes a product, or takes it back. */
export async function updateProductStatus(product: ProductRecord, work: SheetWork) {
  const after = readProduct(product).status === PRODUCT_STATUS_UNPUBLISHED ? PRODUCT_STATUS_PUBLISHED : PRODUCT_STATUS_UNPUBLISHED;
  const { answer, problem } = await sendChange(() => changeProductStatus(product, after), isProductSaved);
  if (problem) {
    handleProblem(problem, product.id, work, () => tellStatusProblem(problem, after));
    return;
  }
  noteStatusChange(product, after);
  work.close();
  refreshProducts(answer?.product);
}

export async function deleteProduct({ id }: ProductRecord, work: SheetWork) {
  const { problem } = await sendChange(() => deleteProductAPI(id), hasSucceeded);
  if (problem) {
    handleProblem(problem, id, work, tellDeletionProblem);
    return;
  }
  noteDeletion();
  work.close();
  forgetDeletedProducts(id);
}
