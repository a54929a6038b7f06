/*
 * Shows a sheet with a Formik form for the amounts of one variation. The sheet's subject is the
 * variation being edited: while there is one, the form is mounted with values derived from it, and
 * a submit that passes validation hands them to the caller. Updating the table and closing the
 * sheet after a save are left to that caller.
 */
import { FormikProvider, useFormik } from 'formik';
import { ScrollView, StyleSheet } from 'react-native';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormInput } from '@/components/forms/FormInput';
import { FormWrapper } from '@/components/forms/FormWrapper';
import { Sheet } from '@/components/overlays/Sheet';
import { SheetHeader } from '@/components/overlays/SheetHeader';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { newVariationSchema, savedVariationSchema, variationValues, type VariationValues } from '../logic/variationTable';
import { PriceInput } from '../PriceInput';
import type { VariationDraft } from '../types';
import { DiscountInputContainer } from './DiscountInputContainer';

interface FieldsProps {
  variation: VariationDraft;
  /** Of a saved variation: its stock is changed elsewhere. */
  dontShowQuantity: boolean;
  /** While a discount of the shop makes the price of one of them. */
  shouldisableDiscount: boolean;
  /**
   * Formik calls this after the schema has accepted the values; with an invalid field the sheet
   * stays as it is.
   */
  onSaveEditPress: (values: VariationValues) => void;
}

/**
 * One flag picks the schema and decides whether the stock field is drawn. Keep the two in step: an
 * error on a field that isn't drawn would block Save with nothing to correct.
 */
function Fields({ variation, dontShowQuantity, shouldisableDiscount, onSaveEditPress }: FieldsProps) {
  // Formik takes the initial values at mount, so a variation that changes under an open form
  // doesn't overwrite what has been typed.
  const form = useFormik({
    initialValues: variationValues(variation),
    validationSchema: dontShowQuantity ? savedVariationSchema : newVariationSchema,
    onSubmit: onSaveEditPress,
  });
  return (
    <FormikProvider value={form}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <FormWrapper style={styles.fields}>
          <PriceInput name="price" label="Product price" maxLength={255} />
          <PriceInput name="cost" label="Cost price" maxLength={255} />
          <DiscountInputContainer isLocked={shouldisableDiscount}>
            <PriceInput name="sales" label="Discount price" maxLength={255} editable={!shouldisableDiscount} />
          </DiscountInputContainer>
          {dontShowQuantity ? null : <FormInput name="stock" label="Quantity" inputType="numberDecimal" forceNumber maxLength={10} />}
        </FormWrapper>
      </ScrollView>
      <BottomActions>
        <PrimaryButton title="Save" handlePress={form.submitForm} />
      </BottomActions>
    </FormikProvider>
  );
}

/** Edits the prices of one variation, and the quantity of a new one. */
export function EditVariationModal({ sheet, ...fields }: Omit<FieldsProps, 'variation'> & { sheet: SheetFor<VariationDraft> }) {
  const { subject: variation, ref, handleModalClosing, handleModalClose } = sheet;
  const title = `Edit ${variation?.variant ?? ''}`;
  // The name of the variation is the key of the form. Going from S to M therefore mounts a new
  // one, and what was typed for S can't end up in M.
  return (
    <Sheet
      ref={ref}
      label={title}
      handleModalClosing={handleModalClosing}
      handleModalClose={handleModalClose}
      header={(close) => <SheetHeader title={title} handleClose={close} />}
    >
      {variation ? <Fields key={variation.variant} {...fields} variation={variation} /> : null}
    </Sheet>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 } });
