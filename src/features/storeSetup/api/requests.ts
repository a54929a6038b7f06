import { GET_PRODUCTS_URL } from '@/features/products/constants';
import type { ProductRecord } from '@/features/products/types';
import { Request } from '@/services/rest';
import { UPDATE_PAYMENT_METHOD_API } from '@/state/settings/urls';
import { listOf } from '@/utils/answer';
import { IMPORT_SAMPLES_URL } from '../constants';

/** Switches the website's payment gateway on. Any answer at all means that it is. */
export const enablePaymentMethod = (charge_customer: boolean) =>
  Request.post<unknown>({ path: UPDATE_PAYMENT_METHOD_API(), body: { charge_customer } });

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
