import { useRef } from 'react';
import { trackEvent } from '@/services/analytics';
import { idOf, listOf } from '@/utils/answer';
import { withoutVariation } from '../logic/variations';
import type { ProductRecord } from '../types';
import { refreshOfferCounts } from './kept';
import { useUpdateProduct } from './useUpdateProduct';

interface DeleteVariationOptions {
  product: ProductRecord;
  /** What the statistics call it. */
  event: string;
  handleDone?: () => void;
  handleFailed?: () => void;
}

/** Deletes a variation of a product, which is saved without it. `run` takes the variation's id. */
export function useDeleteVariation({ product, event, handleDone, handleFailed }: DeleteVariationOptions) {
  const sent = useRef<object>(undefined);
  return useUpdateProduct<number>({
    product,
    make: (newest, id) => {
      const rest = withoutVariation(newest, id);
      if (!rest) throw new Error('The product has come without its variations');
      sent.current = rest;
      return rest;
    },
    isMade: ({ variations }, id) => Array.isArray(variations) && !listOf(variations).some((variation) => idOf(variation.id) === idOf(id)),
    failed: 'The variation could not be deleted',
    handleDone: () => {
      refreshOfferCounts();
      void trackEvent(event, { products: sent.current }, 'mixpanel');
      handleDone?.();
    },
    handleFailed: () => handleFailed?.(),
  });
}
