import { memo } from 'react';
import { RemovableRow } from '@/components/lists/RemovableRow';
import type { Selection } from '@/components/lists/useSelection';
import { formatPrice } from '@/utils/money';
import { ItemFace } from '../items/ItemFace';
import type { OfferItem } from '../logic/items';

interface DiscountDetailsListItemProps {
  item: OfferItem;
  selection: Selection<OfferItem>;
  storeCurrencyCode: string | undefined;
  confirmElementRemove: (item: OfferItem) => void;
  isLocked: boolean;
  /** What is over keeps its items. */
  isKept: boolean;
}

/** One product, variation or collection that a discount or coupon covers. */
export const DiscountDetailsListItem = memo(({ item, selection, storeCurrencyCode, confirmElementRemove, isLocked, isKept }: DiscountDetailsListItemProps) => {
  const { kind, name: title, variant, products_count, price, picture } = item;
  const name = kind === 'variation' ? `${title} (${variant})` : title;
  const ofCollection = products_count === undefined ? 'Collection' : `${products_count} Products`;
  return (
    <RemovableRow selection={selection} row={item} label={name || 'Item'} handleRemove={() => confirmElementRemove(item)} isLocked={isLocked} isKept={isKept}>
      <ItemFace name={name} about={kind === 'collection' ? ofCollection : formatPrice(price, storeCurrencyCode)} picture={picture} />
    </RemovableRow>
  );
});
