/*
 * Draws the inside of a product's row: the picture, the title above the stock, and the price. It
 * returns a fragment, so the parent has to lay the parts out side by side; `flex: 1` on the texts
 * then pushes the price to the end. `quantity` counts only where `stock` is null or undefined: 3
 * and 9 show 3, and a stock of 0 still wins.
 */
import { StyleSheet, View } from 'react-native';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import type { ProductRecord } from '@/features/products/types';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import type { Amount } from '@/utils/money';

/** The back end has two names for what is in stock. */
type Stocked = ProductRecord & { stock?: Amount };

/** A product as the profile shows it. */
export const ProductFace = ({ product: { title, image_url, stock, quantity, price_formatted } }: { product: Stocked }) => (
  <>
    <RemotePicture uri={image_url} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={Typography.bodyBigMedium}>
        {title}
      </Text>
      <Text style={styles.stock}>{textOf(stock ?? quantity)} in stock</Text>
    </View>
    <Text style={Typography.bodyMediumMedium}>{price_formatted}</Text>
  </>
);

const styles = StyleSheet.create({
  picture: { width: 40, height: 40, borderRadius: 4 },
  texts: { flex: 1 },
  stock: { ...Typography.bodyMedium, color: Colors.textGrey },
});
