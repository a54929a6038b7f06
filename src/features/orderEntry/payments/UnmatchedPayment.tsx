import { StyleSheet, View } from 'react-native';
import { SalesChannelLogo } from '@/assets/pictures/salesChannels';
import { Icon } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { readTransaction } from '@/features/payments/public';
import type { Transaction } from '@/features/payments/types';
import { Colors, Typography } from '@/theme';
import { parseApiDateToDescriptiveDateAndTime } from '@/utils/date';
import { formatPrice } from '@/utils/money';

interface UnmatchedPaymentProps { payment: Transaction; choose: (payment: Transaction) => void }

const SIZE = 36;

export function UnmatchedPayment({ payment, choose }: UnmatchedPaymentProps) {
  const { payer, amount, currency_code, method, origin, created_at } = readTransaction(payment);
  return (
    <PressableRow handlePress={() => choose(payment)} style={styles.card}>
      {origin ? <SalesChannelLogo origin={origin} size={SIZE} /> : (
        <View style={styles.badge}><Icon name={method === 'CASH' ? 'wallet' : 'bank'} size={18} color={Colors.primary} /></View>
      )}
      <View style={styles.payer}>
        <Text numberOfLines={1} style={Typography.bodyMediumMedium}>{payer || 'Customer'}</Text>
        <Text numberOfLines={1} style={styles.time}>{parseApiDateToDescriptiveDateAndTime(created_at)}</Text>
      </View>
      <View style={styles.end}>
        <Text numberOfLines={1} style={Typography.bodyMediumMedium}>{formatPrice(Math.abs(amount), currency_code)}</Text>
        <View style={styles.match}>
          <Text style={styles.matchText}>Match Order</Text>
          <Icon name="link" size={14} color={Colors.amberDark} />
        </View>
      </View>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 8, paddingHorizontal: 12, borderRadius: 8, backgroundColor: Colors.greyLight },
  badge: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lighterGreen },
  payer: { flex: 1 },
  time: { ...Typography.bodySmall, color: Colors.textGrey },
  end: { alignItems: 'flex-end' },
  match: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  matchText: { ...Typography.bodySmallMedium, color: Colors.amberDark },
});
