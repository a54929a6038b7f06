import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { ProductThumbnail } from '@/components/images/ProductThumbnail';
import { PressableRow } from '@/components/lists/PressableRow';
import { Tick } from '@/components/lists/TickRow';
import type { Selection } from '@/components/lists/useSelection';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { PRODUCT_STATUS_UNPUBLISHED } from '../constants';
import { rowPrice } from '../logic/price';
import { readProduct } from '../logic/readProduct';
import { ProductListReservedInventoryWalkthrough } from '../stock/ProductListReservedInventoryWalkthrough';
import { ReservedMark } from '../stock/ReservedMark';
import type { ProductRecord } from '../types';

interface ProductRowProps {
  product: ProductRecord;
  currency?: string;
  /** Given while products are being chosen: the row can then only be ticked. */
  selection?: Selection<ProductRecord>;
  showOptions: (product: ProductRecord) => void;
  /** Explains what the marks of reserved stock mean, here or in other rows. */
  hasHint?: boolean;
}

export const ProductRow = memo(({ product, currency, selection, showOptions, hasHint = false }: ProductRowProps) => {
  const { id, name: given, picture, reserved_quantity, manage_stock, quantity, status } = readProduct(product);
  const name = given || 'Placeholder Name';
  const face = (
    <>
      <ProductThumbnail uri={picture} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {reserved_quantity ? <ReservedMark /> : null}
          {hasHint ? <ProductListReservedInventoryWalkthrough /> : null}
        </View>
        <Text numberOfLines={1} style={styles.price}>
          {rowPrice(product, currency)}
        </Text>
      </View>
      <View style={styles.state}>
        {manage_stock ? <Text style={quantity > 0 ? styles.stock : styles.out}>{quantity > 0 ? `${product.quantity} in stock` : 'Out of stock'}</Text> : null}
        {status === PRODUCT_STATUS_UNPUBLISHED ? <Text style={styles.unpublished}>Unpublished</Text> : null}
      </View>
    </>
  );
  if (selection) {
    return (
      <View style={styles.row}>
        <View style={styles.tick}>
          <Tick selection={selection} row={product} label={name} />
        </View>
        <View style={[styles.face, styles.chosen]}>{face}</View>
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <PressableRow handlePress={() => navigateToRoute('PRODUCT_DETAILS', { id })} style={styles.face}>
        {face}
      </PressableRow>
      <IconButton endsRow icon="more" label={`Options for ${name}`} color={Colors.arrowGrey} handlePress={() => showOptions(product)} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: Colors.white },
  tick: { width: 56, paddingLeft: 16, paddingTop: 22 },
  face: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 12, minHeight: 64, paddingLeft: 16, paddingRight: 0, paddingVertical: 10 },
  chosen: { paddingLeft: 0, paddingRight: 16 },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...Typography.bodyBigMedium, flexShrink: 1 },
  price: { ...Typography.bodyMedium, color: Colors.textGrey },
  state: { alignItems: 'flex-end' },
  stock: { ...Typography.bodyMedium, lineHeight: 25, color: Colors.textGrey },
  out: { ...Typography.bodyMedium, lineHeight: 25, color: Colors.red },
  unpublished: { ...Typography.bodySmall, lineHeight: 22, color: Colors.arrowGrey },
});
