/*
 * Draws one line of a product's activity log from an entry that the log's list hands over. The
 * entry's subject is read as a product, and the variation id in its properties is looked up among
 * that product's variations. The result picks the layout: with a match the variant stands under
 * the name and what happened on the right, without one the event and its time share the line under
 * the name.
 */
import { StyleSheet, View } from 'react-native';
import { ProductThumbnail } from '@/components/images/ProductThumbnail';
import { Text } from '@/components/text/Text';
import { formatActivityLogDate, readProduct } from '@/features/products/public';
import type { ActivityStatus, ProductActivityEntry } from '@/features/products/types';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Fonts, Typography } from '@/theme';
import { idOf, textOf } from '@/utils/answer';
import { amountOf, formatPrice } from '@/utils/money';

interface ActivityRowProps {
  entry: ProductActivityEntry;
  status: ActivityStatus;
  /**
   * Passed in: the entry's subject is used here only for the picture and the variations.
   */
  productName: string;
}

/** One thing that happened to a product, or to one of its variations. */
export function ActivityRow({ entry: { subject, properties, description, created_at }, status, productName }: ActivityRowProps) {
  const currency = useAppSelector(getStoreDetails)?.currency;
  const { picture, variations } = readProduct(subject);
  // Undefined when no variation of the subject has the id, and the entry is then shown as one
  // about the whole product.
  const variation = variations.find(({ id }) => id === idOf(properties?.product_variation_id));
  // A quantity of 3 with the description "sold" gives "3 sold". For a sold variation its selling
  // price is shown instead, as it stands and not times the quantity.
  const event = `${amountOf(properties?.quantity)} ${textOf(description)}`;
  const time = formatActivityLogDate(created_at);
  return (
    <View style={styles.row}>
      <ProductThumbnail uri={picture} />
      <View style={styles.texts}>
        <Text style={Typography.bodyBigMedium}>{productName}</Text>
        <Text style={styles.about}>{variation ? variation.variant : `${event} ${time}`}</Text>
      </View>
      {variation ? (
        <View style={styles.end}>
          {status === 'product_sold' ? (
            <Text style={styles.price}>{formatPrice(variation.selling_price, currency)}</Text>
          ) : (
            <Text style={Typography.bodyMedium}>{event}</Text>
          )}
          <Text style={styles.about}>{time}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The right column takes half the row at most, so a long event can't push the name out.
 */
const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  texts: { flex: 1 },
  end: { maxWidth: '50%', alignItems: 'flex-end' },
  price: { ...Typography.bodyMedium, fontFamily: Fonts.CalibreBold },
  about: { ...Typography.bodyMedium, color: Colors.textGrey },
});
