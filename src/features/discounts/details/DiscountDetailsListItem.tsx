import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemovableRow } from '@/components/lists/RemovableRow';
import type { Selection } from '@/components/lists/useSelection';
import { formatPrice } from '@/utils/money';
import { ItemFace } from '../items/ItemFace';
import type { OfferItem } from '../logic/items';

interface DiscountDetailsListItemProps {
  item: OfferItem;
  selection: Selection<OfferItem>;
  storeCurrencyCode: string | undefined;
  /** Missing for those who can only look. */
  confirmElementRemove?: (item: OfferItem) => void;
  isLocked: boolean;
  /** What is over keeps its items. */
  isKept: boolean;
}

/** One product, variation or collection that a discount or coupon covers. */
export const DiscountDetailsListItem = memo(({ item, selection, storeCurrencyCode, confirmElementRemove, isLocked, isKept }: DiscountDetailsListItemProps) => {
  const { kind, name: title, variant, products_count, price, picture } = item;
  const name = kind === 'variation' ? `${title} (${variant})` : title;
  const ofCollection = products_count === undefined ? 'Collection' : `${products_count} Products`;
  const face = <ItemFace name={name} about={kind === 'collection' ? ofCollection : formatPrice(price, storeCurrencyCode)} picture={picture} />;
  if (!confirmElementRemove) return <View style={styles.plain}>{face}</View>;
  return (
    <RemovableRow selection={selection} row={item} label={name || 'Item'} handleRemove={() => confirmElementRemove(item)} isLocked={isLocked} isKept={isKept}>
      {face}
    </RemovableRow>
  );
});

const styles = StyleSheet.create({
  plain: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
});
