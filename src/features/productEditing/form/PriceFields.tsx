/*
 * Draws the price and, on demand, the cost and discount price with the profit that follows from
 * them. The inputs write to the form by their names, while the checkboxes go through changeDraft.
 * The form's values come back as props and decide which fields are open and what profit is shown.
 * A separate sheet, opened by the info button, explains the calculation.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { CustomCheckbox } from '@/components/forms/CustomCheckbox';
import { steady } from '@/components/forms/useSteadyProps';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { amountOf } from '@/utils/money';
import { flipVariationDiscount, profitText } from '../logic/productDraft';
import { PriceInput } from '../PriceInput';
import type { ProductValues } from '../types';
import type { ChangeDraft } from './useProductForm';

interface PriceFieldsProps {
  /**
   * Read only to decide what stands around the inputs: the ticks, the open fields and the profit.
   */
  values: Pick<ProductValues, 'price' | 'cost' | 'sales' | 'show_cost_discount_price' | 'apply_discount_to_variations'>;
  /**
   * Whether the draft holds variations, not whether the product is sold in them. ProductForm shows
   * these fields only while has_variation is not true, but variations may still be in the draft
   * then, and the discount can be applied to them.
   */
  hasVariations: boolean;
  /** A discount of the shop makes the price: none can be entered here. */
  hasDiscount: boolean;
  disabled: boolean;
  /**
   * Takes a function from the current draft to the fields that change. The checkboxes flip what
   * that draft says and not the values last drawn; flipVariationDiscount is handed over as such a
   * function.
   */
  changeDraft: ChangeDraft;
}

/** What the product costs, its buyers and the merchant. */
export const PriceFields = steady(({ values, hasVariations, hasDiscount, disabled, changeDraft }: PriceFieldsProps) => {
  const explanation = useRef<SheetRef>(null);
  const { currency } = useAppSelector(getStoreDetails);
  // An amount other than zero opens the fields even when the flag is not set, so a cost of 500 is
  // not hidden. With the flag off and both amounts 0 they are closed. The discount price counts
  // here even when a discount of the shop keeps its input away.
  const hasMore = values.show_cost_discount_price === true || amountOf(values.cost) !== 0 || amountOf(values.sales) !== 0;
  // Emptied, the field that is typed into must not go away.
  const stay = () => changeDraft(() => ({ show_cost_discount_price: true }));
  // Worked out anew on each render, so it follows the form's values. An empty text leaves the line
  // under the cost price out.
  const profit = profitText(values, currency);
  return (
    <View style={styles.fields}>
      <PriceInput name="price" label="Enter price" maxLength={12} />
      <View style={styles.row}>
        <CustomCheckbox
          label={`Add Cost Price${hasDiscount ? '' : ' and Discount Price'}`}
          isChecked={hasMore}
          disabled={disabled}
          onToggle={() => changeDraft((draft) => ({ show_cost_discount_price: !draft.show_cost_discount_price }))}
          style={styles.grow}
          labelStyle={styles.label}
        />
        <IconButton icon="info" label="Profit Calculation" disabled={disabled} handlePress={() => explanation.current?.open()} />
      </View>
      {hasMore ? (
        <View style={styles.pair}>
          <PriceInput
            name="cost"
            label="Cost price"
            maxLength={12}
            handleValueChange={stay}
            containerStyle={styles.grow}
            footerComponent={profit ? <Text style={styles.profit}>Profit: {profit}</Text> : null}
          />
          {hasDiscount ? null : (
            <PriceInput
              name="sales"
              label="Discount price"
              maxLength={12}
              handleValueChange={stay}
              containerStyle={styles.grow}
              footerComponent={
                hasVariations ? (
                  <CustomCheckbox
                    label="Apply discount to variations"
                    isChecked={values.apply_discount_to_variations === true}
                    disabled={disabled}
                    onToggle={() => changeDraft(flipVariationDiscount)}
                  />
                ) : null
              }
            />
          )}
        </View>
      ) : null}
      <BottomModal ref={explanation} title="Profit Calculation" hasAutoHeight hasFooter={false} hasBottomInset>
        <Text style={styles.paragraph}>
          {
            'In order to calculate your profit margin, first add your selling price in the "Enter price" input field, then check the "Add Cost Price and Discount price" box, input your cost price in the provided input field, the profit will be automatically calculated for you. '
          }
        </Text>
        <Text style={styles.paragraph}>{'If you have a discount on the item, add your discount price in the "Discount price" input.'}</Text>
      </BottomModal>
    </View>
  );
});

/**
 * Cost and discount price share the width equally, and the cost price alone takes all of it. They
 * are aligned at the top because their footers may differ in height, which would otherwise shift
 * the inputs against each other.
 */
const styles = StyleSheet.create({
  fields: { gap: 4 },
  // The icon ends where the fields do.
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -12 },
  label: { ...Typography.bodyMedium, color: Colors.textGrey },
  grow: { flex: 1 },
  pair: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  profit: { ...Typography.bodySmallMedium, color: Colors.primary, flex: 1 },
  paragraph: { ...Typography.bodyBig, color: Colors.textGrey, marginBottom: 16 },
});
