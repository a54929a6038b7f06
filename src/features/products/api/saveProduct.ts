import { neededFirst } from '@/services/rest';
import type { ProductChanges, ProductRecord } from '../types';
import { changeProduct, fetchProductById } from './requests';

interface Place {
  id: number;
  /** Whose stock comes with it: where the merchant works. */
  location_id?: number;
}

/** The product as it is by now. Not from the cache: a load that runs there may have begun before the last change. */
export const newestProduct = async ({ id, location_id }: Place): Promise<ProductRecord> => (await fetchProductById(id, location_id)()).product;

/**
 * Saves a change of a stored product. Made on its newest version, it undoes nothing that others have done, here or elsewhere; when that can't
 * be loaded, nothing is sent. It runs in the product's turn: `useUpdateProduct` sees to that, or `inTurn`. The form does the same by `loadNewest`.
 */
export async function saveProduct(place: Place, make: (newest: ProductRecord) => ProductChanges) {
  return changeProduct(place.id, await neededFirst(newestProduct(place).then(make)));
}

/** Publishes a product, or takes it back. The back end wants its title and price, too. */
export const withStatus =
  (status: number) =>
  ({ title, price }: ProductRecord): ProductChanges => ({ title, price, status });
