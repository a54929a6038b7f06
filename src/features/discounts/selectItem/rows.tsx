import { memo, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { TickRow } from '@/components/lists/TickRow';
import { useIsChosen, type Selection } from '@/components/lists/useSelection';
import { getItemPrice, readCollection, readProduct } from '@/features/products/public';
import type { Collection, ProductRecord } from '@/features/products/types';
import { textOf } from '@/utils/answer';
import { formatPrice } from '@/utils/money';
import { ItemFace } from '../items/ItemFace';
import { OpenableRow } from '../items/OpenableRow';
import type { Variation } from '../items/rows';
import { pickedItem, type PickedItem } from '../logic/items';

interface RowProps {
  selection: Selection<PickedItem>;
  /** Ticks the item, or asks first where a running discount covers it. */
  handleItemClick: (item: PickedItem, isDiscounted: boolean) => void;
  currency: string | undefined;
}

interface ProductRowProps extends RowProps {
  product: ProductRecord;
  isOpen: boolean;
  /** Missing where a product is ticked as a whole, whatever variations it has. */
  toggleOpen?: (id: number) => void;
}

export const ProductRow = memo(({ product, isOpen, toggleOpen, selection, handleItemClick, currency }: ProductRowProps) => {
  const { id, name, picture, manage_stock, quantity, selling_price, variations, discount } = readProduct(product);
  const item = pickedItem('product', id);
  const isTicked = useIsChosen(selection, item.id);
  const getNumberOfVariationsSelectedForItem = () => variations.filter((variation) => selection.has(pickedItem('variation', variation.id).id)).length;
  const picked = useSyncExternalStore(selection.subscribe, getNumberOfVariationsSelectedForItem);
  const price = variations.length > 0 ? getItemPrice({ variations }, currency) : formatPrice(selling_price, currency);
  if (toggleOpen && variations.length > 0) {
    return (
      <OpenableRow isOpen={isOpen} handlePress={() => toggleOpen(id)}>
        <ItemFace name={name} picture={picture} about={`${variations.length} variations - ${picked} selected`} price={price} />
      </OpenableRow>
    );
  }
  return (
    <TickRow isTicked={isTicked} handlePress={() => handleItemClick(item, Boolean(discount?.is_active))}>
      <ItemFace name={name} picture={picture} about={manage_stock ? `${quantity} in Stock` : undefined} price={price} />
    </TickRow>
  );
});

export const VariationRow = memo(({ variation, selection, handleItemClick, currency }: RowProps & { variation: Variation }) => {
  const { id, variant, quantity, selling_price, discount } = variation;
  const item = pickedItem('variation', id);
  return (
    <View style={styles.indented}>
      <TickRow isTicked={useIsChosen(selection, item.id)} handlePress={() => handleItemClick(item, Boolean(discount?.is_active))}>
        <ItemFace name={variant} about={`${quantity} in Stock`} price={formatPrice(selling_price, currency)} />
      </TickRow>
    </View>
  );
});

export const CollectionRow = memo(({ collection, selection, handleItemClick }: Omit<RowProps, 'currency'> & { collection: Collection }) => {
  const { id, tag, products_count, products } = readCollection(collection);
  const item = pickedItem('collection', id);
  return (
    <TickRow
      isTicked={useIsChosen(selection, item.id)}
      handlePress={() =>
        handleItemClick(
          item,
          products.some((product) => readProduct(product).discount?.is_active),
        )
      }
    >
      <ItemFace name={tag} picture={collection.image ? textOf(collection.thumbnail_url) : ''} about={`${products_count} Products`} />
    </TickRow>
  );
});

const styles = StyleSheet.create({ indented: { paddingLeft: 32 } });
