import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { ProductThumbnail } from '@/components/images/ProductThumbnail';
import { TickRow } from '@/components/lists/TickRow';
import { Text } from '@/components/text/Text';
import { getItemPrice, readProduct } from '@/features/products/public';
import type { ProductRecord } from '@/features/products/types';
import { Colors, Typography } from '@/theme';
import { formatPrice } from '@/utils/money';
import { newLine } from '../../logic/lines';
import { useIsTicked, useTickedVariations, type LineSelection } from './lineSelection';
import { isSoldOut } from './rows';
import { StockText } from './StockText';

interface ProductRowProps {
  product: ProductRecord;
  selection: LineSelection;
  currency: string | undefined;
}

/** What both kinds of rows show after their left end. */
function Content({ product, currency, pickedVariations, isFaint }: Omit<ProductRowProps, 'selection'> & { pickedVariations?: number; isFaint: boolean }) {
  const { name, title, picture, manage_stock, quantity, selling_price, status, variations } = readProduct(product);
  return (
    <View style={[styles.content, isFaint && styles.faint]}>
      <ProductThumbnail uri={picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={Typography.bodyMediumMedium}>
          {name || title || 'Placeholder Name'}
        </Text>
        {pickedVariations === undefined ? (
          manage_stock && <StockText quantity={quantity} />
        ) : (
          <Text style={styles.variations}>{`${variations.length} variations - ${pickedVariations} selected`}</Text>
        )}
      </View>
      <View style={styles.end}>
        <Text style={styles.price}>{variations.length > 0 ? getItemPrice({ variations }, currency) : formatPrice(selling_price, currency)}</Text>
        {!status && manage_stock ? <Text style={styles.unpublished}>Unpublished</Text> : null}
      </View>
    </View>
  );
}

/** A product that is ticked as a whole. */
export const ProductRow = memo(({ selection, mayBeSoldOut, ...content }: ProductRowProps & { mayBeSoldOut: boolean }) => {
  const { product } = content;
  const isTicked = useIsTicked(selection, product.id);
  const isMissing = !isTicked && isSoldOut(product, readProduct(product));
  const handleItemSelect = () => selection.toggle(newLine(product));
  return (
    <TickRow isTicked={isTicked} disabled={isMissing && !mayBeSoldOut} handlePress={handleItemSelect}>
      <Content {...content} isFaint={isMissing && mayBeSoldOut} />
    </TickRow>
  );
});

/** A product of which single variations are ticked, in the rows below it. */
export const VariedProductRow = memo(({ selection, isOpen, toggle, ...content }: ProductRowProps & { isOpen: boolean; toggle: (id: number) => void }) => {
  const { product } = content;
  const { id } = product;
  const pickedVariations = useTickedVariations(selection, id);
  return (
    <Pressable role="button" aria-expanded={isOpen} onPress={() => toggle(id)} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={Colors.greyDark} />
      <Content {...content} pickedVariations={pickedVariations} isFaint={pickedVariations === 0 && isSoldOut(product, readProduct(product))} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  pressed: { backgroundColor: Colors.greyLight },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  faint: { opacity: 0.6 },
  texts: { flex: 1 },
  variations: { ...Typography.bodySmall, color: Colors.orange },
  // A range of prices takes two lines, and leaves the name its room.
  end: { alignItems: 'flex-end', maxWidth: 92 },
  price: { ...Typography.bodyMediumMedium, textAlign: 'right' },
  unpublished: { ...Typography.bodySmall, color: Colors.red },
});
