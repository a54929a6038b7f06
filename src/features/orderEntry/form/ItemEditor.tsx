import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormInputComponent, MoneyInput } from '@/components/forms/FormInput';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetFor } from '@/components/overlays/useSheetFor';
import { HelperText } from '@/components/text/HelperText';
import { showAlert } from '@/services/feedback';
import { Colors } from '@/theme';
import { textOf } from '@/utils/answer';
import { currencySymbol } from '@/utils/lookups';
import { amountOf, hasAmount } from '@/utils/money';
import { editedLine } from '../logic/lines';
import type { OrderLine } from '../types';

/** A line as it was when the editor opened, and the most that it may hold. */
export interface EditedItem {
  lineKey: string;
  line: OrderLine;
  limit: number;
}

interface ItemEditorProps {
  sheet: SheetFor<EditedItem>;
  currency: string;
  save: (lineKey: string, line: OrderLine) => void;
  remove: (lineKey: string) => void;
}

const valuesOf = (line?: OrderLine) => ({ price: textOf(line?.price), quantity: textOf(line?.quantity), description: textOf(line?.description) });

/** Changes a line of the sale, not its product. */
export function ItemEditor({ sheet: { subject: item, ref, handleModalClosing, handleModalClose }, currency, save, remove }: ItemEditorProps) {
  // What was typed counts for the opening in which it was.
  const [typed, setTyped] = useState<{ item?: EditedItem; values: ReturnType<typeof valuesOf> }>();
  const values = typed && typed.item === item ? typed.values : valuesOf(item?.line);
  const change = (changes: Partial<typeof values>) => setTyped({ item, values: { ...values, ...changes } });
  const changeQuantity = (quantity: string) => {
    const isTooMuch = item !== undefined && amountOf(quantity) > item.limit;
    change({ quantity: isTooMuch ? String(item.limit) : quantity });
    if (isTooMuch) showAlert({ title: 'Oops...', desc: "You can't add more than the product's stock quantity in your store" });
  };
  const isNone = hasAmount(values.quantity) && amountOf(values.quantity) === 0;
  const finish = (action: (opened: EditedItem) => void) => {
    if (item) action(item);
    ref.current?.close();
  };
  return (
    <BottomModal
      ref={ref}
      title="Edit item"
      hasAutoHeight
      handleModalClosing={handleModalClosing}
      handleModalClose={handleModalClose}
      primaryButtonTitle="Save"
      handlePrimaryButtonPress={() => {
        if (!isNone) finish(({ lineKey, line }) => save(lineKey, editedLine(line, values)));
      }}
      hasSecondaryButton
      secondaryButtonTitle="Remove"
      handleSecondaryButtonPress={() => finish(({ lineKey }) => remove(lineKey))}
      secondaryButtonColor={Colors.white}
      secondaryButtonStyle={styles.remove}
      secondaryButtonTitleStyle={styles.removeTitle}
    >
      <HelperText text="Any edit done here on this item does not affect the main product details on your store." containerStyle={styles.hint} />
      <View style={styles.fields}>
        <View style={styles.pair}>
          <MoneyInput
            label="Price"
            value={values.price}
            handleValueChange={(price) => change({ price })}
            leftTextAffix={currencySymbol(currency)}
            maxLength={12}
            containerStyle={styles.half}
          />
          <FormInputComponent
            label="Quantity"
            inputType="number"
            forceNumber
            value={values.quantity}
            handleValueChange={changeQuantity}
            maxLength={9}
            hasCustomError={isNone}
            customError="Please enter at least 1"
            containerStyle={styles.half}
          />
        </View>
        <FormInputComponent
          label="Description (optional)"
          multiline
          maxLength={255}
          value={values.description}
          handleValueChange={(description) => change({ description })}
        />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  hint: { marginHorizontal: 0 },
  fields: { gap: 16 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  remove: { borderWidth: 1, borderColor: Colors.red },
  removeTitle: { color: Colors.red },
});
