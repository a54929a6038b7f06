import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { ShowFlashMessage, showToast } from '@/services/feedback';
import { sendChange, type Problem } from '@/services/rest';
import { hasSucceeded } from '@/utils/answer';
import { forgetDeletedProducts, refreshProducts } from '../api/kept';
import { deleteOneOfManyProducts } from '../api/requests';
import { changeProductStatus } from '../api/useProductChange';
import { PRODUCT_STATUS_PUBLISHED, PRODUCT_STATUS_UNPUBLISHED } from '../constants';
import type { ProductRecord } from '../types';

type Requests = Promise<{ problem?: Problem }>[];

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

/** Shows how things stand when every request has ended: what was done stays done, whatever became of the others. Gives how many are deleted. */
async function showOutcome(requests: Requests, ids: number[], isDeleted: (problem?: Problem) => boolean): Promise<number> {
  const outcomes = await Promise.all(requests);
  const deleted = ids.filter((_, place) => isDeleted(outcomes[place]!.problem));
  forgetDeletedProducts(...deleted);
  refreshProducts();
  return deleted.length;
}

/** Publishes products, or takes them back. Gives whether that was done for all of them. */
export async function updateStatusOf(products: readonly ProductRecord[], isPublishing: boolean): Promise<boolean> {
  const status = isPublishing ? PRODUCT_STATUS_PUBLISHED : PRODUCT_STATUS_UNPUBLISHED;
  const ids = products.map(({ id }) => id);
  const requests = products.map((product) => sendChange(() => changeProductStatus(product, status)));
  void showOutcome(requests, ids, (problem) => problem?.kind === 'gone');
  const problem = await firstFailure(requests, () => true);
  if (!problem) {
    void trackEvent(AnalyticsConstants.ZAVLO_BULK_PRODUCT_STATUS_UPDATE, { products: ids });
    return true;
  }
  if (problem.kind !== 'told') showToast(`Failed to ${isPublishing ? 'publish' : 'unpublish'} one or more product(s). Please try again.`);
  return false;
}

const tellKept = () =>
  ShowFlashMessage({ message: 'Oops...', description: 'One or more product(s) could not be deleted. Please try again', type: 'danger', icon: 'danger' });

/**
 * Deletes products. One that somebody else has deleted counts as done: it would fail every further try. Gives whether every request was
 * answered, though the back end may have kept some of the products.
 */
export async function deleteProducts(ids: number[]): Promise<boolean> {
  const requests = ids.map((id) => sendChange(() => deleteOneOfManyProducts(id), hasSucceeded));
  const deleted = showOutcome(requests, ids, (problem) => !problem || problem.kind === 'gone');
  if (await firstFailure(requests, ({ kind }) => kind !== 'gone' && kind !== 'undone')) {
    tellKept();
    return false;
  }
  const count = await deleted;
  if (count === ids.length) ShowFlashMessage({ message: 'Success!', description: 'Products deleted successfully', type: 'success', icon: 'success' });
  else if (count > 0) tellKept();
  void trackEvent(AnalyticsConstants.ZAVLO_BULK_PRODUCT_STATUS_UPDATE, { products: ids });
  return true;
}
