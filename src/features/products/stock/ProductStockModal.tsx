/*
 * Shows a sheet in which stock is added or taken, either as one amount for the product or as one
 * for each variation. The query and the action come from the parent, useStockForm does the
 * checking and sending, and this component chooses the rule and the fields that fit. Until it is
 * known which of the two forms applies, the list shows the state of the query and nothing can be
 * submitted.
 */
import { useState, type RefObject } from 'react';
import { FormikProvider } from 'formik';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { SheetActionHeader } from '@/components/overlays/SheetActionHeader';
import { listStateOf } from '@/services/useWholeList';
import { listOf } from '@/utils/answer';
import type { useProduct } from '../api/queries';
import { readProduct } from '../logic/readProduct';
import { singleChanges, type StockAction } from '../logic/stock';
import { firstWrongRow, quantityRule, variationsRule } from '../logic/stockRules';
import type { ProductVariationRecord } from '../types';
import { StockAmountRow } from './StockAmountRow';
import { useStockForm } from './useStockForm';

export interface StockSheetProps {
  /**
   * Also handed to the form as its sheet, so parent and form steer the same one.
   */
  ref: RefObject<SheetRef | null>;
  productId: number;
  /** Loads the product. */
  query: ReturnType<typeof useProduct>;
  /**
   * Has to be set by the parent before the sheet opens, since title and rule depend on it.
   */
  action: StockAction;
  /** Changes these alone. */
  variations?: ProductVariationRecord[];
}

/**
 * Stands outside the component so that the list gets the same function at each render.
 */
const renderVariation = (variation: ProductVariationRecord) => <StockAmountRow variation={variation} />;

/** Adds to the stock of a product or takes from it: one amount, or one for each variation. */
export function ProductStockModal({ ref, productId, query, action, variations: given }: StockSheetProps) {
  const window = useWindowDimensions();
  const product = query.data?.product;
  // An empty list counts like none, and the product's own variations are used.
  const variations = given?.length ? given : listOf(product?.variations);
  const hasRows = variations.length > 0;
  // Variations that were given are enough to begin with. Otherwise the product must be loaded,
  // because without it "no variations" cannot be told from "not loaded yet".
  const isKnown = hasRows || product !== undefined;
  const stock = readProduct(product).quantity;

  // An object and not a bare number: if the same row is wrong twice, the new object is still a
  // change that reaches the list.
  const [wrongRow, setWrongRow] = useState<{ index: number }>();
  const form = useStockForm({
    sheet: ref,
    productId,
    product,
    action,
    variations,
    schema: hasRows ? variationsRule : quantityRule(action, stock, 'current'),
    // With rows only the variations that got an amount are sent: 3 typed at M alone gives one
    // change. Without rows there are none, and the single quantity counts.
    changesOf: (amounts) => (hasRows ? singleChanges(variations, amounts.variations) : undefined),
    handleInvalid: () => {
      if (hasRows) setWrongRow({ index: firstWrongRow(variations, form.values.variations) });
    },
  });
  const title = `${action === 'add' ? 'Increase' : 'Reduce'} Stock`;
  // This "Done" and the one at the bottom submit the same form, so both are locked while a change
  // is on its way.
  const header = (close: () => void) => (
    <SheetActionHeader title={title} actionTitle="Done" handleAction={form.submit} isActionDisabled={form.isLocked || !isKnown} handleClose={close} />
  );
  // Runs when the sheet closes, so that it opens empty next time. A change that was already sent
  // goes on.
  const forget = () => {
    form.resetForm();
    setWrongRow(undefined);
  };
  return (
    <Sheet ref={ref} label={title} height={window.height / 1.1} header={header} handleModalClose={forget}>
      <FormikProvider value={form}>
        <FormWrapper style={styles.body}>
          {isKnown && !hasRows ? (
            <View style={styles.single}>
              <FormInput name="quantity" inputType="numberDecimal" forceNumber label={`How many? (Current Stock: ${stock})`} />
            </View>
          ) : (
            <PagedList name="variations" list={listStateOf(query, variations)} renderRow={renderVariation} wantedRow={wrongRow} empty={<View />} />
          )}
        </FormWrapper>
      </FormikProvider>
      <BottomActions>
        <PrimaryButton title="Done" handlePress={form.submit} loading={form.isLocked} disabled={!isKnown} />
      </BottomActions>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  single: { padding: 16 },
});
