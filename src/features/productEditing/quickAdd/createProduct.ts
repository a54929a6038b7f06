import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { ADD_PRODUCT_URL, PRODUCT_STATUS_UNPUBLISHED } from '@/features/products/constants';
import type { ProductRecord } from '@/features/products/types';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { handleError, internalAPIResource } from '@/services/rest';

interface NewProduct { title: string; price: string; location_id?: number }
interface Answer { product?: ProductRecord & { store?: object } }

/** Creates an unpublished product. Gives nothing when that failed, which is then shown. */
export async function createProduct(values: NewProduct): Promise<ProductRecord | undefined> {
  try {
    const answer = await internalAPIResource().post<Answer | undefined>(ADD_PRODUCT_URL(), { ...values, status: PRODUCT_STATUS_UNPUBLISHED });
    if (!answer?.product) {
      showAlert({ title: 'Action Failed', desc: 'Adding product failed. Please try again' });
      return undefined;
    }
    void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_ADD_ITEM);
    // The whole shop comes with it, which is kept elsewhere.
    const { store: _, ...product } = answer.product;
    return product;
  } catch (failure) {
    if (failure !== NETWORK_ERROR_HANDLED) handleError(failure);
    return undefined;
  }
}
