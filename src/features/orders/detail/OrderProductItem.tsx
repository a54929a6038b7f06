import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ProductThumbnail } from '@/components/images/ProductThumbnail';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { formatPrice, type Amount } from '@/utils/money';
import { readItem } from '../logic/readOrder';
import type { OrderItem } from '../types';

interface OrderProductItemProps {
  product: OrderItem;
  currency_code?: string | null;
  show_unavailable?: boolean;
  containterStyle?: StyleProp<ViewStyle>;
  /** In place of the line's own quantity and total; 0 is one. */
  quantity?: number;
  price?: Amount;
}

/** A line of an order; a press opens its product. */
export function OrderProductItem({ product, currency_code, show_unavailable = true, containterStyle, quantity, price }: OrderProductItemProps) {
  const { id, name, thumbnail_url, unavailable_quantity, ...line } = readItem(product);
  return (
    <PressableRow handlePress={() => navigateToRoute('PRODUCT_DETAILS', { id })} style={[styles.row, containterStyle]}>
      <ProductThumbnail uri={thumbnail_url} size={32} color={Colors.primary} />
      <View style={styles.about}>
        <Text style={Typography.bodyMedium}>{name || 'Placeholder Name'}</Text>
        {unavailable_quantity !== 0 && show_unavailable ? <Text style={styles.missing}>Unavailable stock qty: {unavailable_quantity}</Text> : null}
      </View>
      <View style={styles.sums}>
        <Text numberOfLines={1} style={Typography.bodyMediumMedium}>
          {formatPrice(price ?? line.total, currency_code)}
        </Text>
        <Text numberOfLines={1} style={styles.quantity}>
          Qty: {quantity ?? line.quantity}
        </Text>
      </View>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 16, backgroundColor: Colors.white },
  about: { flex: 1 },
  missing: { ...Typography.bodySmall, color: Colors.red },
  sums: { alignItems: 'flex-end' },
  quantity: { ...Typography.bodySmall, color: Colors.textGrey },
});
