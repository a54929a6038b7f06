/*
 * Draws the stock and the unit of the product form. Without hasStock only the unit is left in the
 * row; with it, the stock is a typed form field as long as there are no variations, and otherwise
 * a read-only sum of theirs. Pressing that sum opens an explanation, whose button leads on through
 * editVariations.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FormInput, FormInputComponent } from '@/components/forms/FormInput';
import { SelectInput } from '@/components/forms/SelectInput';
import { steady } from '@/components/forms/useSteadyProps';
import { CenterModal } from '@/components/overlays/CenterModal';
import { WebAppNote } from '@/components/text/WebAppNote';
import { getProductUnitsForSelect } from '@/features/products/public';
import { variationStock } from '../logic/productDraft';
import type { VariationDraft } from '../types';

interface StockFieldsProps {
  /** Whether the stock is entered here. */
  hasStock: boolean;
  /**
   * A single entry is enough to replace the typed field by the sum.
   */
  variations: VariationDraft[];
  /**
   * Reaches only the pressable sum; the typed field and the unit are not given it here.
   */
  disabled: boolean;
  editVariations: () => void;
}

/** How much there is, and of what. */
export const StockFields = steady(({ hasStock, variations, disabled, editVariations }: StockFieldsProps) => (
  <View style={styles.fields}>
    <View style={styles.row}>
      {hasStock ? (
        <View style={styles.half}>
          {variations.length > 0 ? (
            <SumOfVariations stock={variationStock(variations)} disabled={disabled} editVariations={editVariations} />
          ) : (
            <FormInput name="stock" label="Stock Quantity" inputType="number" forceNumber maxLength={9} />
          )}
        </View>
      ) : null}
      <SelectInput name="unit" label="Select unit" options={getProductUnitsForSelect()} hasPlaceholder={false} containerStyle={styles.half} />
    </View>
    <WebAppNote path="products/create" text=" to add Mininum Order Quantity (MOQ) to your product on the Zavlo Web App." hasIcon />
  </View>
));

/** What the variations have together; it is changed only with them. */
function SumOfVariations({ stock, disabled, editVariations }: { stock: number; disabled: boolean; editVariations: () => void }) {
  // Kept here, as nothing outside needs to know that the explanation is open.
  const [isExplained, setExplained] = useState(false);
  const close = () => setExplained(false);
  return (
    <>
      <Pressable role="button" aria-label={`Stock Quantity, ${stock}`} aria-disabled={disabled} disabled={disabled} onPress={() => setExplained(true)}>
        <View aria-hidden style={styles.untouched}>
          <FormInputComponent label="Stock Quantity" value={stock} editable={false} />
        </View>
      </Pressable>
      <CenterModal
        isModalVisible={isExplained}
        handleModalDismiss={close}
        modalTitle="Sorry that is not allowed..."
        modalBody="The total stock quantity for this product will be automatically calculated by adding up its variations. It should not be manually edited"
        modalButtonTitle="Edit variation stock quantity"
        handleModalButtonPress={() => {
          // The explanation closes first, so that it doesn't stay open over the editor that comes
          // next.
          close();
          editVariations();
        }}
      />
    </>
  );
}

/**
 * With pointerEvents 'none' the inner field takes no touches, so a tap on it lands on the
 * Pressable around it.
 */
const styles = StyleSheet.create({
  fields: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  untouched: { pointerEvents: 'none' },
});
