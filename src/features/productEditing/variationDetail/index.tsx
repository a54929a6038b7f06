import { RecordScreen } from '@/components/headers/RecordScreen';
import { readProduct, refreshStock, useProductVariation } from '@/features/products/public';
import { useRecordId } from '@/navigation/core/useRecordId';
import { VariationPage } from './VariationPage';

const texts = {
  loading: 'Fetching product variation...',
  gone: 'Product variation no longer exists or not available in current logged in location',
  failed: 'An error occured while fetching products',
};

/** One variation of a product, with its stock at the current location. */
export default function ProductVariationDetails() {
  const id = useRecordId('variation_id');
  const query = useProductVariation({ product_variation_id: id });
  const variation = query.data?.product_variations;
  return (
    <RecordScreen
      title={readProduct(variation?.product).title || 'Product'}
      query={query}
      record={variation}
      texts={texts}
      handleGone={() => {
        if (id !== undefined) refreshStock();
      }}
    >
      {(shown) => <VariationPage variation={shown} query={query} />}
    </RecordScreen>
  );
}
