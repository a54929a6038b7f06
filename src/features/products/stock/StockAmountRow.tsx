/*
 * Draws one row of the stock sheet: the variation with its present quantity, and beside it a field
 * for the amount. The row keeps no state, because the field finds its value by name in the
 * surrounding Formik form and so works only inside one.
 */
import { StyleSheet, View } from 'react-native';
import { FormInput } from '@/components/forms/FormInput';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { readVariation } from '../logic/readProduct';
import type { ProductVariationRecord } from '../types';

/** A variation with what it has, and the field for what is added or taken. */
export function StockAmountRow({ variation }: { variation: ProductVariationRecord }) {
  // The id becomes part of the field's name: for id 71 it is "variations.71", which Formik reads
  // as a path to key 71 of "variations". The visible label is the same in all rows, so the spoken
  // one adds the variant.
  const { id, variant, quantity } = readVariation(variation);
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <Text style={Typography.bodyMediumMedium}>
          {variant} (Qty: {quantity})
        </Text>
      </View>
      <FormInput
        name={`variations.${id}`}
        inputType="numberDecimal"
        forceNumber
        label="Enter Quantity"
        aria-label={`Enter Quantity for ${variant}`}
        maxLength={10}
        containerStyle={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12 },
  // Beside the field's frame, above which its label has some room.
  box: {
    flex: 1,
    minHeight: 44,
    marginTop: 6,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: Colors.greyLight,
  },
  field: { flex: 1 },
});
