/*
 * Shows an order as its first item, number, date and price, and leads to the order's own screen.
 * `readOrder` turns the raw record into the values shown, and the tap hands on just the id.
 */
import { StyleSheet, View } from 'react-native';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { readOrder } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { formatPrice } from '@/utils/money';

/** One order of a customer; a tap opens it. */
export function PurchaseRow({ order }: { order: OrderRecord }) {
  const { id, order_number, items, formattedOrderDate, total, currency_code } = readOrder(order);
  // Undefined for an order without items, which then gets the fixed title. The "& others" counts
  // entries, not pieces: one entry of quantity 2 reads "Lace (2)", two such entries "Lace (2) &
  // others".
  const [first] = items;
  return (
    <PressableRow leadsOn handlePress={() => navigateToRoute('ORDER_DETAILS', { id })}>
      <View style={styles.texts}>
        <Text style={Typography.bodyBigMedium}>
          {first ? (
            <>
              {first.name} <Text style={styles.quantity}>({first.quantity})</Text>
              {items.length > 1 ? ' & others' : ''}
            </>
          ) : (
            'Placeholder Title'
          )}
        </Text>
        <Text style={styles.about}>
          #{order_number} • {formattedOrderDate}
        </Text>
      </View>
      <Text style={Typography.bodyBigMedium}>{formatPrice(total, currency_code)}</Text>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  quantity: { color: Colors.textGrey },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
});
