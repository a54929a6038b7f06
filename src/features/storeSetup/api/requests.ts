import { GET_PRODUCTS_URL } from '@/features/products/constants';
import type { ProductRecord } from '@/features/products/types';
import { internalAPIResource, Request } from '@/services/rest';
import { UPDATE_PAYMENT_METHOD_API } from '@/state/settings/urls';
import { listOf } from '@/utils/answer';
import { BASIC_STORE_SETUP_URL, IMPORT_SAMPLES_URL, PREVALIDATE_STORE_SETUP_URL, STORE_SETUP_URL, UPDATE_STORE_SETUP_URL } from '../constants';

// These leave it to their sender to tell of a failure.
export const checkSetUp = (body: object) => internalAPIResource().post<unknown>(PREVALIDATE_STORE_SETUP_URL(), body);
export const saveBasicSetUp = (body: object) => internalAPIResource().post<unknown>(BASIC_STORE_SETUP_URL(), body);
export const setUpStore = (body: object) => internalAPIResource().post<unknown>(STORE_SETUP_URL(), body);
export const changeSetUp = (body: object) => internalAPIResource().post<unknown>(UPDATE_STORE_SETUP_URL(), body);

/** Switches the website's payment gateway on. Any answer at all means that it is. */
export const enablePaymentMethod = (charge_customer: boolean) => Request.post<unknown>({ path: UPDATE_PAYMENT_METHOD_API(), body: { charge_customer } });

/** Puts sample data into the shop; whether it is there. */
export async function importSamples(): Promise<boolean> {
  const answer = await Request.get<{ message?: string }>({ path: IMPORT_SAMPLES_URL(), tellsServerError: true });
  return (answer || undefined)?.message === 'Successfully added';
}

/** The shop's newest products; none when the answer holds none. */
export async function fetchNewestProducts(): Promise<ProductRecord[]> {
  const answer = await Request.get<{ products?: { data?: ProductRecord[] } }>({ path: GET_PRODUCTS_URL(), tellsServerError: true });
  return listOf((answer || undefined)?.products?.data);
}
