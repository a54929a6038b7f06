import type { SheetWork } from '@/components/overlays/useSheetFor';
import { deletionOf } from '@/services/deletion';
import { showToast } from '@/services/feedback';
import { sendChange } from '@/services/rest';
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

/** Publishes a product, or takes it back. */
export async function updateProductStatus(product: ProductRecord, work: SheetWork) {
  const after = readProduct(product).status === PRODUCT_STATUS_UNPUBLISHED ? PRODUCT_STATUS_PUBLISHED : PRODUCT_STATUS_UNPUBLISHED;
  const { answer, problem } = await sendChange(() => changeProductStatus(product, after), isProductSaved);
  if (problem?.kind === 'gone') {
    closeForGone(product.id, work);
    return;
  }
  if (problem) {
    tellStatusProblem(problem, after);
    if (problem.isUnsure) refreshProducts();
    return;
  }
  noteStatusChange(product, after);
  work.close();
  refreshProducts(answer?.product);
}

const removeProduct = deletionOf({ send: deleteProductAPI, forget: forgetDeletedProducts, reload: () => refreshProducts() });

export async function deleteProduct({ id }: ProductRecord, { close }: SheetWork) {
  const problem = await removeProduct(id);
  if (problem && problem.kind !== 'gone') {
    tellDeletionProblem(problem);
    return;
  }
  close();
  if (problem) showToast(productTexts.gone);
  else noteDeletion();
}
