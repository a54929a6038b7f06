/*
 * Shows how much of a product is in stock, with buttons to take from it or add to it and, if some
 * is reserved, a line about that. Pressing a button stores the action and opens one of two sheets,
 * which both stay mounted and share the product query and the action with this component. The
 * sheet for a common amount can hand over to the one for single amounts.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { useProduct } from '../api/queries';
import { readProduct, readVariation } from '../logic/readProduct';
import { sumOfStock, type StockAction } from '../logic/stock';
import type { ProductVariationRecord } from '../types';
import { ProductStockModal } from './ProductStockModal';
import { ProductVariationsStockModal } from './ProductVariationsStockModal';
import { ReservedQuantity } from './ReservedQuantity';
import { useReservedStockHint } from './useReservedStockHint';

/**
 * The same props serve the wrapper that loads this component lazily, so a change here reaches its
 * callers too.
 */
export interface StockLevelProps {
  /** The product's. */
  id: number;
  title?: string;
  /** Counts and changes these alone. */
  variations?: ProductVariationRecord[];
  /** Explains what reserved stock is. */
  setShowOrderIdInfo?: () => void;
}

/** The stock with all that changes it. */
export default function StockLevel({ id, title = 'Quantity', variations, setShowOrderIdInfo }: StockLevelProps) {
  // One value for both sheets, so that the action is kept when the user moves from the common
  // amount to single ones.
  const [action, setAction] = useState<StockAction>('add');
  const single = useRef<SheetRef>(null);
  const all = useRef<SheetRef>(null);
  // Both sheets get this query, so the number in the panel and the limits in the forms come from
  // the same product.
  const query = useProduct({ product_id: id, isPart: true });
  const product = readProduct(query.data?.product);
  const news = useReservedStockHint('product_detail_reserved_inventory_walkthrough', 2000);

  // Given variations go through readVariation, because they come as raw records; those of the
  // product were read with it.
  const counted = variations?.length ? variations.map(readVariation) : product.variations;
  // Quantities of 5, "5" and none make 10. A product without variations counts by its own
  // quantity.
  const total = counted.length > 0 ? sumOfStock(counted) : product.quantity;
  const onStockLevelBtnPressed = (next: StockAction) => {
    setAction(next);
    // One given variation, or a product without any, goes straight to the sheet for single
    // amounts. Several go to the one for a common amount. A product that is not loaded shows no
    // variations and so opens the first, which stays locked until the product is known.
    const isSingle = variations?.length ? variations.length === 1 : product.variations.length === 0;
    // The refs are filled once the sheets are mounted; before that the press does nothing.
    (isSingle ? single : all).current?.open();
  };
  return (
    <View style={styles.panel}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>
        <IconButton icon="remove-circle" label="Remove stock" size={32} handlePress={() => onStockLevelBtnPressed('remove')} disabled={total === 0} />
        <Text numberOfLines={1} style={styles.total}>
          {total}
        </Text>
        <IconButton icon="plus-circle" label="Add stock" size={32} handlePress={() => onStockLevelBtnPressed('add')} />
      </View>
      {product.reserved_quantity ? (
        <ReservedQuantity
          quantity={product.reserved_quantity}
          explain={setShowOrderIdInfo}
          view={() => navigateToRoute('RESERVED_QUANTITY', { product_id: id })}
          news={news}
        />
      ) : null}
      <ProductStockModal ref={single} productId={id} query={query} action={action} variations={variations} />
      <ProductVariationsStockModal
        ref={all}
        productId={id}
        query={query}
        action={action}
        variations={variations}
        openProductStockModal={() => single.current?.open()}
      />
    </View>
  );
}

/**
 * The total may shrink, and it is held to one line, so a long number does not push the buttons out
 * of the row.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 8, padding: 16, borderRadius: 11, backgroundColor: Colors.greyLight },
  title: { ...Typography.bodyMedium, color: Colors.textGrey },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 24 },
  total: { ...Typography.headerLarge, fontSize: 33, minWidth: 72, flexShrink: 1, textAlign: 'center' },
});
