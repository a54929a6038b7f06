import { StyleSheet, View } from 'react-native';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import type { StockLedgerEntry } from '@/features/products/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Fonts, Typography } from '@/theme';
import { readLedgerEntry } from '../logic/ledger';

/** One movement of stock; one that an order caused leads to it. */
export function LedgerEntryRow({ entry }: { entry: StockLedgerEntry }) {
  const { orderId, isSale, name, action, quantity, before, after, date } = readLedgerEntry(entry);
  const content = (
    <>
      <View style={styles.texts}>
        <Text style={Typography.bodyBig}>
          {isSale ? (
            'Sold'
          ) : (
            <>
              {name} {action} <Text style={styles.quantity}>{quantity}</Text> {quantity === 1 ? 'item' : 'items'}
            </>
          )}
        </Text>
        <Text style={styles.about}>{date}</Text>
      </View>
      <View>
        <Text style={styles.stock}>Qty before: {before}</Text>
        <Text style={styles.stock}>Qty after: {after}</Text>
      </View>
    </>
  );
  return orderId === undefined ? (
    <View style={styles.row}>
      {content}
      <View style={styles.place} />
    </View>
  ) : (
    <PressableRow leadsOn handlePress={() => navigateToRoute('ORDER_DETAILS', { id: orderId })}>
      {content}
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  texts: { flex: 1 },
  quantity: { fontFamily: Fonts.CalibreSemiBold },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
  stock: { ...Typography.bodyMedium, color: Colors.textGrey, textAlign: 'right' },
  // Where other rows have their chevron: the quantities stand below each other.
  place: { width: 20 },
});
