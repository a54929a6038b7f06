import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TickRow } from '@/components/lists/TickRow';
import { Text } from '@/components/text/Text';
import { readProduct } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { Typography } from '@/theme';
import { newLine } from '../../logic/lines';
import { useIsTicked, type LineSelection } from './lineSelection';
import { isSoldOut } from './rows';
import { StockText } from './StockText';

interface VariationRowProps {
  product: ProductRecord;
  id: number;
  selection: LineSelection;
}

export const VariationRow = memo(({ product, id, selection }: VariationRowProps) => {
  const isTicked = useIsTicked(selection, id, product.id);
  const variation = readProduct(product).variations.find((one) => one.id === id)!;
  const { variant, quantity, sales, sales_formatted, price_formatted } = variation;
  const handleItemVariationSelect = () => selection.toggle(newLine(product, id));
  return (
    <View style={styles.indented}>
      <TickRow isTicked={isTicked} disabled={!isTicked && isSoldOut(product, variation)} handlePress={handleItemVariationSelect}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={Typography.bodyMedium}>
            {variant}
          </Text>
          <StockText quantity={quantity} />
        </View>
        <Text style={Typography.bodyMediumMedium}>{sales ? sales_formatted : price_formatted}</Text>
      </TickRow>
    </View>
  );
});

const styles = StyleSheet.create({
  indented: { paddingLeft: 16 },
  texts: { flex: 1 },
});
