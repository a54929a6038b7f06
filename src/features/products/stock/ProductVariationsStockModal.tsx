/*
 * Shows a sheet in which one typed amount is applied to all variations at once. The amount is
 * checked against the product's total, then turned into one change for each variation and sent
 * through useStockForm, as in the sheet for single amounts. Whoever wants different amounts is
 * passed on to that other sheet, which has a form of its own.
 */
import { FormikProvider } from 'formik';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { BottomModal } from '@/components/overlays/BottomModal';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { listOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import { readProduct } from '../logic/readProduct';
import { processVariations } from '../logic/stock';
import { quantityRule } from '../logic/stockRules';
import type { StockSheetProps } from './ProductStockModal';
import { useStockForm } from './useStockForm';

interface ProductVariationsStockModalProps extends StockSheetProps {
  /** For an amount at each variation. */
  openProductStockModal: () => void;
}

/** Adds the same amount to all variations of a product, or takes it from each. */
export function ProductVariationsStockModal({ ref, productId, query, action, variations: given, openProductStockModal }: ProductVariationsStockModalProps) {
  const product = query.data?.product;
  // The variations that were given come first; an empty list falls back to those of the product,
  // which is empty until the product is loaded.
  const variations = given?.length ? given : listOf(product?.variations);
  // The product's quantity serves both the rule and the label of the field.
  const stock = readProduct(product).quantity;
  const form = useStockForm({
    sheet: ref,
    productId,
    product,
    action,
    variations,
    schema: quantityRule(action, stock, 'total'),
    // The field holds text, so it is made a number first. Taking 8 from stocks of 5, 5 and none
    // gives changes of 5, 5 and 0, so no variation falls below zero. Adding 2 to the same three
    // raises the total from 10 to 16.
    changesOf: ({ quantity }) => processVariations(action, amountOf(quantity), variations),
  });
  const verb = action === 'add' ? 'Increase' : 'Reduce';
  // This sheet closes before the other opens. Closing also resets the form, so an amount typed
  // here is not carried over.
  const changeIndividually = () => {
    ref.current?.close();
    openProductStockModal();
  };
  // Applying is disabled without variations, since there would be nothing to change. While a
  // change is on its way both buttons are locked.
  return (
    <BottomModal
      ref={ref}
      title={`${verb} Quantity`}
      hasAutoHeight
      handleModalClose={() => form.resetForm()}
      hasPrimaryButton={false}
      hasCustomFooter
      customFooterComponent={
        <>
          <PrimaryButton
            mode="outlined"
            title={`${action === 'add' ? 'Add' : 'Reduce'} Qty Individually`}
            handlePress={changeIndividually}
            disabled={form.isLocked}
            containerStyle={styles.button}
            titleStyle={styles.buttonTitle}
          />
          <PrimaryButton
            title="Apply and continue"
            handlePress={form.submit}
            loading={form.isLocked}
            disabled={variations.length === 0}
            containerStyle={styles.button}
            titleStyle={styles.buttonTitle}
          />
        </>
      }
    >
      <FormikProvider value={form}>
        <Text style={styles.text}>{verb} the quantity of all variations by the same amount. You can skip to set prices yourself.</Text>
        <FormInput name="quantity" inputType="numberDecimal" forceNumber label={`Enter Quantity (Total Qty: ${stock}`} maxLength={10} />
      </FormikProvider>
    </BottomModal>
  );
}

/**
 * At 49% each the two buttons fit side by side in one row.
 */
const styles = StyleSheet.create({
  text: { ...Typography.bodyMedium, color: Colors.textGrey, marginBottom: 16 },
  button: { width: '49%' },
  // Two of such a length share a narrow phone.
  buttonTitle: { fontSize: 15, lineHeight: 20, marginHorizontal: 4 },
});
