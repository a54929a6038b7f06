import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductThumbnail } from '@/components/images/ProductThumbnail';
import { RemovableRow } from '@/components/lists/RemovableRow';
import type { Selection } from '@/components/lists/useSelection';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { readProduct } from '../../logic/readProduct';
import type { ProductRecord } from '../../types';
import { removalOfOne, type Question } from './questions';

interface ItemRowProps {
  product: ProductRecord;
  selection: Selection<ProductRecord>;
  ask: (question: Question) => void;
  isLocked: boolean;
}

const Item = ({ product }: { product: ProductRecord }) => {
  const { name, picture, manage_stock } = readProduct(product);
  return (
    <>
      <ProductThumbnail uri={picture} size={50} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={Typography.bodyBigMedium}>
          {name || 'Item'}
        </Text>
        {manage_stock ? <Text style={styles.stock}>{textOf(product.quantity) || 0} in Stock</Text> : null}
      </View>
    </>
  );
};

/** A product of a collection, for those who can only look. */
export const PlainItemRow = memo(({ product }: Pick<ItemRowProps, 'product'>) => (
  <View style={styles.plain}>
    <Item product={product} />
  </View>
));

/** One that can be ticked and, while none is, removed by itself. */
export const ItemRow = memo(({ product, selection, ask, isLocked }: ItemRowProps) => (
  <RemovableRow
    selection={selection}
    row={product}
    label={readProduct(product).name || 'Item'}
    handleRemove={() => ask(removalOfOne(product.id))}
    isLocked={isLocked}
  >
    <Item product={product} />
  </RemovableRow>
));

const styles = StyleSheet.create({
  plain: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  texts: { flex: 1 },
  stock: { ...Typography.bodyMedium, color: Colors.textGrey },
});
