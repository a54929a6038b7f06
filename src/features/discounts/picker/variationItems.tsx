import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TickRow } from '@/components/lists/TickRow';
import { useAreAllChosen, useIsChosen, type Selection } from '@/components/lists/useSelection';
import { Text } from '@/components/text/Text';
import { readProduct } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { Typography } from '@/theme';
import { ItemFace } from '../items/ItemFace';
import type { Variation } from '../items/rows';
import { pickedItem, type PickedItem } from '../logic/items';
import { variationPrice } from '../logic/prices';

interface TickingProps {
  selection: Selection<PickedItem>;
  selectedAllMode: boolean;
}

/** Ticks all variations of a product, or none of them. */
export const SelectAllVariations = memo(({ product, selection, selectedAllMode }: TickingProps & { product: ProductRecord }) => {
  const items = useMemo(() => readProduct(product).variations.map(({ id }) => pickedItem('variation', id)), [product]);
  const isTicked = useAreAllChosen(selection, items) || selectedAllMode;
  return (
    <View style={styles.indented}>
      <TickRow isTicked={isTicked} disabled={selectedAllMode} handlePress={() => selection.toggleAll(items)}>
        <Text style={styles.all}>{isTicked ? 'Deselect' : 'Select'} all product variations</Text>
      </TickRow>
    </View>
  );
});

export const SelectVariationItem = memo(({ variation, selection, selectedAllMode }: TickingProps & { variation: Variation }) => {
  const item = pickedItem('variation', variation.id);
  const isTicked = useIsChosen(selection, item.id);
  return (
    <View style={styles.indented}>
      <TickRow isTicked={selectedAllMode || isTicked} disabled={selectedAllMode} handlePress={() => selection.toggle(item)}>
        <ItemFace name={variation.variant} about={`${variation.quantity} in Stock`} price={variationPrice(variation)} />
      </TickRow>
    </View>
  );
});

const styles = StyleSheet.create({ indented: { paddingLeft: 32 }, all: { ...Typography.bodyMediumMedium, flex: 1 } });
