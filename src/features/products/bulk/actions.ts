import type { Selection } from '@/components/lists/useSelection';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { ShowFlashMessage, toasts } from '@/services/feedback';
import { lookIfLost } from '@/services/lookIfLost';
import { inTurn } from '@/services/recordChanges';
import { sendChange, withReason, type Problem } from '@/services/rest';
import { hasSucceeded, isRecord } from '@/utils/answer';
import { forgetDeletedProducts, refreshProducts } from '../api/kept';
import { deleteOneOfManyProducts } from '../api/requests';
import { newestProduct, saveProduct, withStatus } from '../api/saveProduct';
import { isProductSaved, tellRefusal } from '../api/useUpdateProduct';
import { PRODUCT_STATUS_PUBLISHED, PRODUCT_STATUS_UNPUBLISHED } from '../constants';
import { productSubject } from '../logic/subjects';
import type { ProductRecord } from '../types';

interface Outcome {
  answer?: object | null;
  problem?: Problem;
}
type Requests = Promise<Outcome>[];
type Chosen = Selection<ProductRecord>;

/** Sends the same change of each product, in the product's turn. */
const sendAll = (products: readonly ProductRecord[], send: (id: number) => Promise<Outcome>): Requests =>
  products.map((product) => inTurn(productSubject(product).key, () => send(product.id)));

/**
 * Ends with the first failure, without waiting for the other requests, or with nothing when all have ended well. Orders wait for all of theirs:
 * one that is marked again tells its buyer again, while a product that is saved again stays as it is.
 */
const firstFailure = (requests: Requests, isFailure: (problem: Problem) => boolean) =>
  new Promise<Problem | undefined>((resolve) => {
    for (const request of requests)
      void request.then(({ problem }) => {
        if (problem && isFailure(problem)) resolve(problem);
      });
    void Promise.all(requests).then(() => resolve(undefined));
  });

/**
 * Shows how things stand when every request has ended: what was done stays done, whatever became of the others. What is deleted is no longer
 * chosen, wherever it stood in the list. Gives how many are.
 */
async function showOutcome(requests: Requests, ids: number[], selection: Chosen, isDeleted: (problem?: Problem) => boolean): Promise<number> {
  const outcomes = await Promise.all(requests);
  const deleted = ids.filter((_, place) => isDeleted(outcomes[place]!.problem));
  selection.set(selection.rows().filter(({ id }) => !deleted.includes(id)));
  forgetDeletedProducts(...deleted);
  refreshProducts(...outcomes.map(({ answer }) => isRecord(answer) && answer.product));
  return deleted.length;
}

/** Publishes products, or takes them back. Gives whether that was done for all that are still there. */
export async function updateProductStatus(selection: Chosen, isPublishing: boolean, location_id?: number): Promise<boolean> {
  const change = withStatus(isPublishing ? PRODUCT_STATUS_PUBLISHED : PRODUCT_STATUS_UNPUBLISHED);
  const ids = selection.rows().map(({ id }) => id);
  const requests = sendAll(selection.rows(), (id) => sendChange(() => saveProduct({ id, location_id }, change), isProductSaved));
  void showOutcome(requests, ids, selection, (problem) => problem?.kind === 'gone');
  const problem = await firstFailure(requests, ({ kind }) => kind !== 'gone');
  if (!problem) {
    // Why the last try failed must not lie over its success.
    toasts.clear();
    void trackEvent(AnalyticsConstants.ZAVLO_BULK_PRODUCT_STATUS_UPDATE, { products: ids });
    return true;
  }
  tellRefusal(problem, `Failed to ${isPublishing ? 'publish' : 'unpublish'} one or more product(s). Please try again.`);
  return false;
}

const kept = 'One or more product(s) could not be deleted. Please try again';
const tellKept = (description = kept) => ShowFlashMessage({ message: 'Oops...', description, type: 'danger', icon: 'danger' });

/**
 * Deletes products. One that somebody else has deleted counts as done: it would fail every further try. Gives whether every request was
 * answered, though the back end may have kept some of the products.
 */
export async function deleteProducts(selection: Chosen): Promise<boolean> {
  const ids = selection.rows().map(({ id }) => id);
  const requests = sendAll(selection.rows(), (id) => sendChange(() => lookIfLost(deleteOneOfManyProducts(id), () => newestProduct({ id })), hasSucceeded));
  const deleted = showOutcome(requests, ids, selection, (problem) => !problem || problem.kind === 'gone');
  const problem = await firstFailure(requests, ({ kind }) => kind !== 'gone' && kind !== 'undone');
  if (problem) {
    tellKept(withReason(kept, problem));
    return false;
  }
  const count = await deleted;
  if (count === ids.length) ShowFlashMessage({ message: 'Success!', description: 'Products deleted successfully', type: 'success', icon: 'success' });
  else if (count > 0) tellKept();
  void trackEvent(AnalyticsConstants.ZAVLO_BULK_PRODUCT_STATUS_UPDATE, { products: ids });
  return true;
}
