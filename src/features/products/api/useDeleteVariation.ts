import { trackEvent } from '@/services/analytics';
import { problemOf, tellProblem } from '@/services/rest';
import { withoutVariation } from '../logic/variations';
import type { ProductRecord } from '../types';
import { newestWhole, refreshProducts } from './kept';
import { useUpdateProduct } from './useProductChange';

const failed = 'The variation could not be deleted';

interface DeleteVariationOptions {
  /** What the statistics call it. */
  event: string;
  handleDone?: () => void;
  handleFailed?: () => void;
}

/** Deletes a variation of a product, which is saved without it. */
export function useDeleteVariation({ event, handleDone, handleFailed }: DeleteVariationOptions) {
  const { run, isBusy } = useUpdateProduct({
    failed,
    handleDone: (_, products) => {
      void trackEvent(event, { products }, 'mixpanel');
      handleDone?.();
    },
    handleFailed: ({ kind }) => {
      if (kind === 'gone') refreshProducts();
      handleFailed?.();
    },
  });
  const deleteProductVariation = async (product: ProductRecord, id: number) => {
    const rest = withoutVariation(newestWhole(product.id) ?? product, id);
    if (rest) await run(rest);
    else tellProblem(problemOf(new Error('The product has come without its variations')), failed);
  };
  return { deleteProductVariation, isBusy };
}
