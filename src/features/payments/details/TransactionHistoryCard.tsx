import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SALES_CHANNEL_LOGO_ICONS, SalesChannelLogo } from '@/assets/pictures/salesChannels';
import { Icon } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { mayManage } from '@/features/auth/public';
import { useAppSelector } from '@/state/rootState';
import { Colors, Typography } from '@/theme';
import { formatPrice } from '@/utils/money';
import { readTransaction } from '../logic/readTransaction';
import type { Transaction } from '../types';

interface TransactionHistoryCardProps {
  transaction: Transaction;
  onSelectItem: (transaction: Transaction) => void;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 36;

/** A row of every list of payments. */
export const TransactionHistoryCard = memo(({ transaction, onSelectItem, style }: TransactionHistoryCardProps) => {
  const { payer, amount, currency_code, method, origin, isUnmatched, time } = readTransaction(transaction);
  const mayMatch = useAppSelector(mayManage('orders'));
  return (
    <PressableRow handlePress={() => onSelectItem(transaction)} style={style}>
      {SALES_CHANNEL_LOGO_ICONS[origin] ? (
        <SalesChannelLogo origin={origin} size={SIZE} />
      ) : (
        <View style={styles.badge}>
          <Icon name={method === 'CASH' ? 'wallet' : 'card'} size={20} color={Colors.primary} />
        </View>
      )}
      <View style={styles.payer}>
        <Text numberOfLines={1} style={Typography.bodyBigMedium}>
          {payer}
        </Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <View style={styles.end}>
        <Text numberOfLines={1} style={Typography.bodyBigMedium}>
          {formatPrice(Math.abs(amount), currency_code)}
        </Text>
        {isUnmatched && mayMatch ? (
          <View style={styles.match}>
            <Text style={styles.matchText}>Match Order</Text>
            <Icon name="link" size={14} color={UNMATCHED} />
          </View>
        ) : null}
      </View>
    </PressableRow>
  );
});

const UNMATCHED = '#F89500';

const styles = StyleSheet.create({
  badge: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lighterGreen },
  payer: { flex: 1 },
  time: { ...Typography.bodySmall, color: Colors.textGrey },
  end: { alignItems: 'flex-end' },
  match: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  matchText: { ...Typography.bodySmallMedium, color: UNMATCHED },
});
