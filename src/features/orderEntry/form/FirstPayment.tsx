import { Pressable, StyleSheet, View } from 'react-native';
import { MoneyInput } from '@/components/forms/FormInput';
import { SelectInput } from '@/components/forms/SelectInput';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { getPaymentStatusesForOrderFormSelect } from '@/features/orders/constants';
import { Colors, Typography } from '@/theme';
import { paymentModes } from '../logic/payment';

const icons: Record<string, IconName> = { UNPAID: 'clock', PAID: 'check-circle', PARTIALLY_PAID: 'wallet' };

interface StatusCardProps {
  status: string;
  label: string;
  isChosen: boolean;
  disabled: boolean;
  choose: (status: string) => void;
}

function StatusCard({ status, label, isChosen, disabled, choose }: StatusCardProps) {
  const isUnpaid = status === 'UNPAID';
  const color = isUnpaid ? Colors.red : Colors.white;
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => choose(status)}
      style={({ pressed }) => [styles.card, isChosen && (isUnpaid ? styles.unpaid : styles.paid), pressed && styles.pressed]}
    >
      {isChosen ? <Icon name={icons[status]!} size={18} color={color} /> : null}
      <Text style={[styles.label, isChosen && { color }]}>{label}</Text>
    </Pressable>
  );
}

interface FirstPaymentProps {
  status: string;
  hasTerminal: boolean;
  disabled: boolean;
  choose: (status: string) => void;
}

/** Whether a new sale was paid for, and how. */
export const FirstPayment = ({ status, hasTerminal, disabled, choose }: FirstPaymentProps) => (
  <View style={styles.section}>
    <Text role="heading" style={Typography.bodyBigSemiBold}>
      Payment Status
    </Text>
    <View role="radiogroup" aria-label="Payment Status" style={styles.row}>
      {getPaymentStatusesForOrderFormSelect().map(({ label, value }) => (
        <StatusCard key={value} status={value} label={label} isChosen={value === status} disabled={disabled} choose={choose} />
      ))}
    </View>
    {status && status !== 'UNPAID' ? (
      <View style={[styles.row, styles.fields]}>
        <SelectInput name="payment_method" label="Payment Mode" options={paymentModes(hasTerminal)} containerStyle={styles.choice} />
        {status === 'PARTIALLY_PAID' ? <MoneyInput name="payment_amount" label="Amount Paid" maxLength={12} containerStyle={styles.amount} /> : null}
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  card: {
    flex: 1,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 4,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: Colors.greyLight,
  },
  unpaid: { backgroundColor: Colors.white, borderColor: Colors.grey },
  paid: { backgroundColor: Colors.green },
  pressed: { opacity: 0.7 },
  label: { ...Typography.bodySmallMedium, lineHeight: 16, textAlign: 'center' },
  // Where the longest choice can't be read beside the amount, that goes below.
  fields: { flexWrap: 'wrap' },
  choice: { flexGrow: 1, flexBasis: 240 },
  amount: { flexGrow: 1, flexBasis: 120 },
});
