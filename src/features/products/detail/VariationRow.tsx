/*
 * Shows a variation with its picture, stock and price, and with up to three separate presses: the
 * row opens the variation, the discount link opens the discount, and the button asks the parent
 * for the options. The link lies over the row instead of inside it, so that its press is its own.
 * The styles at the end keep the link exactly over the gap that the row leaves for it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { ProductThumbnail } from '@/components/images/ProductThumbnail';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { formatPrice } from '@/utils/money';
import { readVariation, variationPicture } from '../logic/readProduct';
import { ReservedMark } from '../stock/ReservedMark';
import type { ProductRecord, ProductVariationRecord } from '../types';
import { DiscountLink } from './DiscountLink';

/**
 * The product is needed besides the variation for its id in the route and for choosing the
 * picture.
 */
interface VariationRowProps {
  variation: ProductVariationRecord;
  product: ProductRecord;
  currency?: string;
  /**
   * Called with the whole variation, so the parent can pass one function to all rows.
   */
  showOptions: (variation: ProductVariationRecord) => void;
}

/** One variation among those of its product. */
export const VariationRow = memo(({ variation, product, currency, showOptions }: VariationRowProps) => {
  const { id, variant, image, quantity, reserved_quantity, selling_price, sales, price_formatted, discount } = readVariation(variation);
  // The product goes along with the image of the variation, so both are at hand when the picture
  // is chosen.
  const picture = variationPicture({ image }, product);
  // A stock of 0 reads "Out of stock" with no mark. Anything else up to 2 is marked as low, also
  // below zero: 2 gives "2 in stock" and -1 gives "-1 in stock", each with "Low Stock". The old
  // price is struck through only for a sale without a discount, since a discount needs that second
  // line for its link.
  return (
    <View style={styles.row}>
      <PressableRow handlePress={() => navigateToRoute('PRODUCT_VARTIATIONS_DETAILS', { product_id: product.id, variation_id: id })} style={styles.face}>
        <ProductThumbnail uri={picture} size={41} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text numberOfLines={2} style={styles.name}>
              {variant}
            </Text>
            {reserved_quantity ? <ReservedMark /> : null}
          </View>
          <Text style={styles.stock}>
            {quantity ? `${quantity} in stock` : 'Out of stock'}
            {quantity && quantity <= 2 ? <Text style={styles.low}> Low Stock</Text> : null}
          </Text>
        </View>
        <View style={styles.prices}>
          <Text style={styles.price}>{formatPrice(selling_price, currency)}</Text>
          {sales && !discount ? <Text style={styles.before}>{price_formatted}</Text> : null}
          {discount ? <View style={styles.place} /> : null}
        </View>
      </PressableRow>
      {discount ? (
        // A link of its own over the row, in the place that is kept free for it.
        <View pointerEvents="box-none" style={styles.over}>
          <View style={styles.priceLine} />
          <DiscountLink discount={discount} />
        </View>
      ) : null}
      <IconButton icon="more" label={`Options for ${variant}`} color={Colors.arrowGrey} handlePress={() => showOptions(variation)} />
    </View>
  );
});

/**
 * The width kept free at the right end for the options button. The row adds 48 - 44 = 4 of
 * padding, and the discount link ends 48 from the edge, so it never covers the button. Change the
 * 44 together with the size of the button.
 */
const OPTIONS_WIDTH = 48;
/**
 * Two pairs of heights belong together. In the row, place is an empty line under the price; in the
 * layer above, priceLine is an empty line over the link. Both columns are thus centred at the same
 * height, and the link falls on the empty line. Another font for the price has to be set in
 * priceLine too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: OPTIONS_WIDTH - 44, backgroundColor: Colors.white },
  face: { flex: 1, minHeight: 68, paddingRight: 0 },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...Typography.bodyBigMedium, flexShrink: 1 },
  stock: { ...Typography.bodyMedium, color: Colors.textGrey },
  low: { ...Typography.bodyMedium, color: Colors.red },
  prices: { alignItems: 'flex-end' },
  price: Typography.bodyBigMedium,
  before: { ...Typography.bodyMedium, color: Colors.textGrey, textDecorationLine: 'line-through' },
  place: { height: Typography.bodyMedium.lineHeight },
  over: { position: 'absolute', top: 0, right: OPTIONS_WIDTH, bottom: 0, alignItems: 'flex-end', justifyContent: 'center' },
  priceLine: { height: Typography.bodyBigMedium.lineHeight },
});
