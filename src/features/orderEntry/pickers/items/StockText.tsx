import { StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

export const StockText = ({ quantity }: { quantity: number }) => (
  <Text style={quantity > 0 ? styles.stock : styles.none}>{quantity > 0 ? `${quantity} in Stock` : 'out of stock'}</Text>
);

const styles = StyleSheet.create({
  stock: { ...Typography.bodySmall, color: Colors.textGrey },
  none: { ...Typography.bodySmall, color: Colors.red },
});
