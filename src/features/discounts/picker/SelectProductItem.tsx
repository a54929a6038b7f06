import { memo } from 'react';
import { TickRow } from '@/components/lists/TickRow';
import { useIsChosen, type Selection } from '@/components/lists/useSelection';
import { readProduct } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { amountOf, type Amount } from '@/utils/money';
import { ItemFace } from '../items/ItemFace';
import { OpenableRow } from '../items/OpenableRow';
import { pickedItem, type PickedItem } from '../logic/items';
import { productPrice } from '../logic/prices';

interface SelectProductItemProps {
  product: ProductRecord;
  selection: Selection<PickedItem>;
  /** Every product of the shop is chosen, whatever is ticked. */
  selectedAllMode: boolean;
  isOpen: boolean;
  toggleOpen: (id: number) => void;
}

/** The back end has two names for it. */
const stockOf = ({ stock, quantity }: ProductRecord & { stock?: Amount }) => amountOf(stock ?? quantity);

/** A product to tick, or one to open: its variations are ticked in the rows below it. */
export const SelectProductItem = memo(({ product, selection, selectedAllMode, isOpen, toggleOpen }: SelectProductItemProps) => {
  const { id, name, title, picture, variations, ...prices } = readProduct(product);
  const item = pickedItem('product', id);
  const isTicked = useIsChosen(selection, item.id);
  const shown = { name: name || title, picture };
  if (variations.length > 0) {
    return (
      <OpenableRow isOpen={isOpen} handlePress={() => toggleOpen(id)}>
        <ItemFace {...shown} about={`${variations.length} Variations`} />
      </OpenableRow>
    );
  }
  return (
    <TickRow isTicked={selectedAllMode || isTicked} disabled={selectedAllMode} handlePress={() => selection.toggle(item)}>
      <ItemFace {...shown} about={`${stockOf(product)} in stock`} price={productPrice(prices)} />
    </TickRow>
  );
});
