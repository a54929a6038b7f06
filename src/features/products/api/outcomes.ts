import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import type { Problem } from '@/services/rest';
import { readProduct } from '../logic/readProduct';
import type { ProductRecord } from '../types';

// What is said of a change of one product, whether it was made in the list or on the product's page.

export const noteStatusChange = (product: ProductRecord, after: number) =>
  void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_STATUS_UPDATE, { before: readProduct(product).status, after });

export function tellStatusProblem({ kind }: Problem, status: number) {
  if (kind !== 'told') showToast(`Failed to ${status ? 'publish' : 'unpublish'} product. Please try again.`);
}

export const noteDeletion = () => void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_DELETE);

export function tellDeletionProblem({ kind }: Problem) {
  if (kind !== 'told') showToast('The product could not be deleted. Please try again');
}
