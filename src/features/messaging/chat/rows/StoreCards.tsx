/*
 * Draws the cards that TextBubble puts under links to the shop's own products and orders. Both
 * render functions read their record, pick a picture, a hint and an analytics event, and leave the
 * layout and the press to Card. A press records the event and then navigates to the details by id.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { RemotePicture } from '@/components/images/RemotePicture';
import { Text } from '@/components/text/Text';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { readOrder } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { readProduct } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { navigateToRoute } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { formatPrice, hasAmount } from '@/utils/money';

/**
 * What differs between the two kinds of card; the children go above the hint in the panel.
 */
interface CardProps {
  picture: string;
  hint: string;
  event: string;
  open: () => void;
  children: ReactNode;
}

/** Something of the shop's own that a link in a message leads to. */
function Card({ picture, hint, event, open, children }: CardProps) {
  // Tracking and opening share one guarded handler, so a press that the hook holds back neither
  // counts nor navigates. The tracking isn't awaited, which keeps a slow report from delaying the
  // navigation.
  const press = usePressOnce(() => {
    void trackEvent(event);
    open();
  });
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      <RemotePicture uri={picture} style={styles.picture} />
      <View style={styles.panel}>
        {children}
        <Text style={styles.small}>{hint}</Text>
      </View>
    </Pressable>
  );
}

/**
 * The stock line depends on the raw quantity having an amount, while the number shown is the one
 * from readProduct. That way a product without a stated quantity shows no stock line. A quantity
 * of 1 gives "1 item in stock", 3 gives "3 items in stock".
 */
export function renderProductView(product: ProductRecord) {
  const { id, title, quantity } = readProduct(product);
  return (
    <Card
      picture={textOf(product.thumbnail_url)}
      hint="Tap to View Product"
      event={AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_PRODUCT_DETAILS_OPEN}
      open={() => navigateToRoute('PRODUCT_DETAILS', { id })}
    >
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {hasAmount(product.quantity) ? (
        <Text style={styles.small}>
          {quantity} item{quantity > 1 ? 's' : ''} in stock
        </Text>
      ) : null}
    </Card>
  );
}

/**
 * An order without items gets an empty picture address instead of failing on the first item. The
 * count is of entries, not of pieces: one entry with a quantity of 3 still reads "1 Item".
 */
export function renderOrderView(order: OrderRecord) {
  const { id, items, total, currency_code } = readOrder(order);
  return (
    <Card
      picture={items[0]?.thumbnail_url ?? ''}
      hint="Tap to View Order"
      event={AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_ORDER_DETAILS_OPEN}
      open={() => navigateToRoute('ORDER_DETAILS', { id })}
    >
      <Text numberOfLines={1} style={styles.title}>
        Order No: {id}
      </Text>
      <Text style={styles.small}>
        {formatPrice(total, currency_code)} • {items.length} Item{items.length > 1 ? 's' : ''}
      </Text>
    </Card>
  );
}

/**
 * The picture has a width but no height, as the row stretches it to the height of the card, at
 * least 88.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignSelf: 'stretch', minHeight: 88, marginTop: 4, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.greenDarker },
  pressed: { opacity: 0.85 },
  picture: { width: 80 },
  panel: { flexShrink: 1, minWidth: 150, justifyContent: 'center', gap: 2, paddingVertical: 8, paddingHorizontal: 12 },
  title: { ...Typography.bodyMediumSemiBold, color: Colors.white },
  small: { ...Typography.bodySmall, lineHeight: 18, color: Colors.white },
});
