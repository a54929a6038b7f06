import { StyleSheet, View } from 'react-native';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { formatPrice } from '@/utils/money';
import { readSettlement } from '../logic/readSettlement';
import type { Settlement } from '../types';

/** What was paid out for one day; a press shows the orders behind it. */
export function SettlementRow({ settlement }: { settlement: Settlement }) {
  const { total, transaction_date, day } = readSettlement(settlement);
  return (
    <PressableRow leadsOn handlePress={() => navigateToRoute('SETTELEMENT_DETAIL', { transaction_date })}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={Typography.bodyBigMedium}>
          {formatPrice(total)}
        </Text>
        <Text numberOfLines={1} style={styles.day}>
          {day}
        </Text>
      </View>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  day: { ...Typography.bodyMedium, color: Colors.textGrey },
});
