import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { changeProduct, isProductSaved, useProductChange } from '@/features/products/public';
import type { ProductChanges } from '@/features/products/types';
import { returnTo } from '@/navigation/core/navigate';
import type { RouteParams } from '@/navigation/core/params';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { saveInTurn } from '@/state/saveInTurn';
import { areObjectsEqual } from '@/utils/object';
import { areOptionsUnchanged, flowOf, tableProblem } from '../logic/variationTable';
import { tellNotSaved, updateFailed } from '../notSaved';
import type { ProductDraft, VariationDraft } from '../types';

export type EditorParams = RouteParams['PRODUCT_VARIATION'];

/** Saves the variations of a stored product, and hands them back to the screen that the merchant came from. A new product is saved by its form. */
export function useVariationSave(params: EditorParams) {
  const { product } = params;
  const flow = flowOf(params);
  const [result, setResult] = useState<ProductDraft>();

  const handBack = useEffectEvent((productWithVariations: ProductDraft) => {
    if (flow === 'listEdit') returnTo('VIEW_PRODUCT_VARIATION', {});
    else returnTo('PRODUCT', { productAction: { type: 'set_product_variations', data: { ...params, productWithVariations } } });
  });
  // Whoever has gone on to another screen meanwhile stays there.
  const seenResult = useWhenShown(result);
  useEffect(() => {
    if (seenResult) handBack(seenResult);
  }, [seenResult]);

  const { run, isBusy } = useProductChange({
    send: (changes: ProductChanges) => saveInTurn(product.id!, () => changeProduct(product.id!, changes)),
    isDone: isProductSaved,
    failed: updateFailed,
    handleProblem: tellNotSaved(updateFailed),
    handleDone: (answer) => {
      void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_EDIT);
      setResult(answer?.product);
    },
  });
  const save = (table: VariationDraft[]) => {
    const problem = tableProblem(table, flow === 'add' || !areOptionsUnchanged(params));
    if (problem) return showAlert(problem);
    const needsRequest = flow !== 'add' && !areObjectsEqual(table, product.variations);
    if (!needsRequest) return setResult({ ...product, variations: table });
    return run({ options: product.options, variations: table, price: product.price, title: product.title });
  };
  return { save, isBusy };
}
