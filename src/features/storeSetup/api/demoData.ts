import { GET_PRODUCTS_URL } from '@/features/products/constants';
import type { ProductRecord } from '@/features/products/types';
import { Request } from '@/services/rest';
import { listOf } from '@/utils/answer';

/** Puts sample data into the shop; whether it is there. */
export async function importSamples(): Promise<boolean> {
  const answer = await Request.get<{ message?: string }>({ path: 'bootstrap/demo', tellsServerError: true });
  return (answer || undefined)?.message === 'Successfully added';
}

/** The shop's newest products; none when the answer holds none. */
export async function fetchNewestProducts(): Promise<ProductRecord[]> {
  const answer = await Request.get<{ products?: { data?: ProductRecord[] } }>({ path: GET_PRODUCTS_URL(), tellsServerError: true });
  return listOf((answer || undefined)?.products?.data);
}
