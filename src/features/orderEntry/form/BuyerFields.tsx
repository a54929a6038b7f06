import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ChoiceField } from '@/components/forms/ChoiceField';
import { DateTimeInput } from '@/components/forms/DateTimeInput';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { shownName, useCustomer } from '@/features/customers/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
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
      {isNew ? (
        <View style={styles.hint}>
          <Icon name="info" size={18} color={Colors.primary} />
          <Text style={styles.hintText}>Leave blank if you don’t have customer’s contact information</Text>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
  hint: { flexDirection: 'row', gap: 8 },
  hintText: { ...Typography.bodyMedium, color: Colors.textGrey, flex: 1 },
});
