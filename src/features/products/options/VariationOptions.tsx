import { useState } from 'react';
import { ActivityIndicatorInternal } from '@/components/overlays/ActivityIndicatorInternal';
import { DeleteDialog } from '@/components/overlays/DeleteDialog';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { useDeleteVariation } from '../api/useDeleteVariation';
import type { ProductRecord, ProductVariationRecord } from '../types';
import { MoreProductVariationOptionsModal } from './MoreProductVariationOptionsModal';

interface VariationOptionsProps {
  sheet: SheetFor<ProductVariationRecord>;
  product: ProductRecord;
}

/** The sheet for one variation among others, with the question before it is deleted. After a failure the sheet is back. */
export function VariationOptions({ sheet, product }: VariationOptionsProps) {
  const [variation, setVariation] = useState<ProductVariationRecord>();
  const [isAsking, setAsking] = useState(false);
  const { run: deleteProductVariation, isSending } = useDeleteVariation({
    product,
    event: AnalyticsConstants.ZAVLO_PRODUCT_DELETE,
    handleFailed: () => {
      if (variation) sheet.open(variation);
    },
  });
  const ask = (next: ProductVariationRecord) => {
    setVariation(next);
    setAsking(true);
  };
  return (
    <>
      <MoreProductVariationOptionsModal sheet={sheet} product={product} onDeleteVariation={ask} />
      <DeleteDialog
        isVisible={isAsking}
        title="Delete Variation?"
        body="Are you sure you want to delete this product variation?"
        handleDelete={() => variation && deleteProductVariation(variation.id)}
        handleDismiss={() => setAsking(false)}
      />
      <ActivityIndicatorInternal isVisible={isSending} />
    </>
  );
}
