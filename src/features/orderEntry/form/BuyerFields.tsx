import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ChoiceField } from '@/components/forms/ChoiceField';
import { DateTimeInput } from '@/components/forms/DateTimeInput';
import { Note } from '@/components/text/Note';
import { shownName, useCustomer } from '@/features/customers/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors } from '@/theme';
import type { OrderDraft } from '../types';

interface BuyerFieldsProps {
  customer: OrderDraft['customer'];
  isNew: boolean;
  disabled: boolean;
}

/** When it was sold, and to whom. */
export function BuyerFields({ customer, isNew, disabled }: BuyerFieldsProps) {
  const [today] = useState(() => new Date());
  // An order may hold no more of its customer than the id.
  const isNameMissing = customer !== null && !customer.name;
  const { data, isLoading } = useCustomer(customer?.id, isNameMissing);
  const name = customer?.name || (isNameMissing && data?.customer ? shownName(data.customer) : '');
  return (
    <>
      <DateTimeInput name="order_date" label="Order Date" maximumDate={today} />
      <View style={styles.row}>
        <ChoiceField
          label={`Select Customer${isNew ? ' (optional)' : ''}`}
          opens="dialog"
          text={name}
          isOpen={false}
          disabled={disabled || isLoading}
          handlePress={() => navigateToRoute('SELECT_CUSTOMER')}
          containerStyle={styles.field}
        >
          {null}
        </ChoiceField>
        {isLoading ? <ActivityIndicator color={Colors.primary} /> : null}
      </View>
      {isNew ? <Note>Leave blank if you don’t have customer’s contact information</Note> : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
});
