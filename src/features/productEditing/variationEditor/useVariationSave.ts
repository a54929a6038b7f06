/*
 * Checks the edited table, sends it if the stored product needs it, and then leads back to where
 * the merchant came from. A request and a plain handover both end in the same result state, and an
 * effect navigates once the screen is shown with that result. A refused table or a failed request
 * sets no result, so the screen stays with its edits.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { useUpdateProduct } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { returnTo } from '@/navigation/core/navigate';
import type { RouteParams } from '@/navigation/core/params';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { areObjectsEqual } from '@/utils/object';
import { areOptionsUnchanged, flowOf, tableProblem, tableRequest } from '../logic/variationTable';
import { tellNotSaved, updateFailed } from '../notSaved';
import type { ProductDraft, VariationDraft } from '../types';

export type EditorParams = RouteParams['PRODUCT_VARIATION'];

/** Saves the variations of a stored product, and hands them back to the screen that the merchant came from. A new product is saved by its form. */
export function useVariationSave(params: EditorParams) {
  const { product } = params;
  const flow = flowOf(params);
  const [result, setResult] = useState<{ productWithVariations: ProductDraft; isSaved: boolean }>();

  // An effect event reads the latest params and flow without being a dependency, so the effect
  // below runs for a new result and not for new params.
  const navigateAfterUpdate = useEffectEvent((data: NonNullable<typeof result>) => {
    if (flow === 'listEdit') returnTo('VIEW_PRODUCT_VARIATION', {});
    else returnTo('PRODUCT', { productAction: { type: 'set_product_variations', data: { ...params, ...data } } });
  });
  // Whoever has gone on to another screen meanwhile stays there.
  const seenResult = useWhenShown(result);
  useEffect(() => {
    if (seenResult) navigateAfterUpdate(seenResult);
  }, [seenResult]);

  const { run: performUpdateProduct, isBusy } = useUpdateProduct<VariationDraft[]>({
    product: { ...(product as ProductRecord), id: product.id ?? 0 },
    // Builds the request from the newest product that it is given, together with the params and
    // the table.
    make: (newest, table) => tableRequest(params, table, newest),
    failed: updateFailed,
    handleProblem: tellNotSaved(updateFailed),
    // An answer without a product sets no result, and so leads nowhere.
    handleDone: (answer) => {
      void trackEvent(AnalyticsConstants.ZAVLO_PRODUCT_EDIT);
      if (answer?.product) setResult({ productWithVariations: answer.product, isSaved: true });
    },
  });
  const saveProductVariation = (table: VariationDraft[]) => {
    // The flag is true for a new product and for a stored one whose options have changed.
    const problem = tableProblem(table, flow === 'add' || !areOptionsUnchanged(params));
    if (problem) return showAlert(problem);
    // A stored product whose table equals its variations goes back without a request, marked as
    // not saved.
    const needsRequest = flow !== 'add' && !areObjectsEqual(table, product.variations);
    return needsRequest ? performUpdateProduct(table) : setResult({ productWithVariations: { ...product, variations: table }, isSaved: false });
  };
  return { saveProductVariation, isBusy };
}
