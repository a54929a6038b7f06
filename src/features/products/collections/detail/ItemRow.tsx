import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Icon } from '@/components/icons/Icon';
import { RemotePicture } from '@/components/images/RemotePicture';
import { TickRow } from '@/components/lists/TickRow';
import { useIsAnyChosen, useIsChosen, type Selection } from '@/components/lists/useSelection';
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
      <RemotePicture uri={picture} sign={picture ? undefined : <Icon name="box" color={Colors.grey1} strokeWidth={1.5} />} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={Typography.bodyBigMedium}>{name || 'Item'}</Text>
        {manage_stock ? <Text style={styles.stock}>{textOf(product.quantity) || 0} in Stock</Text> : null}
      </View>
    </>
  );
};

/** A product of a collection, for who can only look. */
export const PlainItemRow = memo(({ product }: Pick<ItemRowProps, 'product'>) => <View style={styles.plain}><Item product={product} /></View>);

/** One that can be ticked and, while none is, removed by itself. */
export const ItemRow = memo(({ product, selection, ask, isLocked }: ItemRowProps) => {
  const isTicked = useIsChosen(selection, product.id);
  const isAnyTicked = useIsAnyChosen(selection);
  return (
    <View style={styles.row}>
      <View style={styles.tickable}>
        <TickRow isTicked={isTicked} handlePress={() => selection.toggle(product)} disabled={isLocked}><Item product={product} /></TickRow>
      </View>
      <View style={styles.end}>
        {isAnyTicked ? null : (
          <IconButton icon="delete" label={`Remove ${readProduct(product).name || 'Item'}`} color={Colors.red} handlePress={() => ask(removalOfOne(product.id))} disabled={isLocked} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  tickable: { flex: 1 },
  // Its place stays free: the names must not move under the finger that ticks.
  end: { width: 44 },
  plain: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  picture: { width: 50, height: 50, borderRadius: 6 },
  texts: { flex: 1 },
  stock: { ...Typography.bodyMedium, color: Colors.textGrey },
});
