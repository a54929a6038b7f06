import { getFormattedTags, readCollection, readProduct, useProductWithoutFilters } from '@/features/products/public';
import { useAppSelector } from '@/state/rootState';
import { getProductCollectionsFieldLabel } from '../logic/offerForm';
import type { ChosenItems } from '../types';

/** What a discount is for. One item alone is called by its name, as far as the app knows it. */
export function useChosenName(chosen: ChosenItems): string {
  const { products } = useProductWithoutFilters();
  const collections = useAppSelector(getFormattedTags);
  return getProductCollectionsFieldLabel(chosen, () => {
    const product = products.find(({ id }) => id === chosen.products[0]);
    if (product) return `${readProduct(product).name} (product)`;
    const collection = collections.find(({ id }) => id === chosen.collections[0]);
    return collection ? `${readCollection(collection).tag} (collection)` : '1 item selected';
  });
}
