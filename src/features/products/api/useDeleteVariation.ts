import { useRef } from 'react';
import { trackEvent } from '@/services/analytics';
import { withoutVariation } from '../logic/variations';
import type { ProductRecord } from '../types';
import { newestWhole } from './kept';
import { useUpdateProduct } from './useProductChange';

interface DeleteVariationOptions {
  /** What the statistics call it. */
  event: string;
  handleDone?: () => void;
  handleFailed?: () => void;
}

/** Deletes a variation of a product, which is saved without it. */
export function useDeleteVariation({ event, handleDone, handleFailed }: DeleteVariationOptions) {
  const sent = useRef<object>(undefined);
  const { run, isBusy } = useUpdateProduct({
    failed: 'The variation could not be deleted',
    handleDone: () => {
      void trackEvent(event, { products: sent.current }, 'mixpanel');
      handleDone?.();
    },
    handleFailed: () => handleFailed?.(),
  });
  const deleteProductVariation = (product: ProductRecord, id: number) =>
    run({
      id: product.id,
      make: () => {
        const rest = withoutVariation(newestWhole(product.id) ?? product, id);
        if (!rest) throw new Error('The product has come without its variations');
        sent.current = rest;
        return rest;
      },
    });
  return { deleteProductVariation, isBusy };
}
