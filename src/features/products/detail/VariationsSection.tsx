/*
 * Lists the first variations of a product under a heading that counts all of them. When there are
 * more than fit, a button leads to the screen with the full list. Presses on a row are handled by
 * the row, except for its options, which go up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CenteredDivider } from '@/components/display/CenteredDivider';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { listOf } from '@/utils/answer';
import type { ProductRecord, ProductVariationRecord } from '../types';
import { VariationRow } from './VariationRow';

/**
 * The currency may be missing; it is passed to the rows as it is.
 */
interface VariationsSectionProps {
  product: ProductRecord;
  currency?: string;
  showOptions: (variation: ProductVariationRecord) => void;
}

/** The rest has a screen of its own. */
const SHOWN = 3;

/**
 * Returns nothing at all for a product without variations, so the page shows no empty heading.
 */
export function VariationsSection({ product, currency, showOptions }: VariationsSectionProps) {
  // The list is counted here instead of relying on variationCount, so the heading agrees with the
  // rows.
  const variations = listOf(product.variations);
  if (variations.length === 0) return null;
  // The divider belongs to the row below it, which is why the first row has none and no line is
  // left hanging after the last.
  const renderItemView = (variation: ProductVariationRecord, index: number) => (
    <View key={variation.id}>
      {index > 0 ? <CenteredDivider /> : null}
      <VariationRow variation={variation} product={product} currency={currency} showOptions={showOptions} />
    </View>
  );
  // With 4 variations the heading says 4, three rows follow and the button appears. With exactly 3
  // all are shown and there is no button.
  return (
    <View>
      <View style={styles.head}>
        <Text role="heading" style={Typography.bodyBigSemiBold}>
          Product Variations ({variations.length})
        </Text>
        <Text style={styles.hint}>Click on a variation to view it in details</Text>
      </View>
      {variations.slice(0, SHOWN).map(renderItemView)}
      {variations.length > SHOWN ? (
        <PrimaryButton
          mode="outlined"
          title="View all variations"
          handlePress={() => navigateToRoute('VIEW_PRODUCT_VARIATION', { id: product.id })}
          containerStyle={styles.button}
        />
      ) : null}
    </View>
  );
}

/**
 * The button sets its own width to auto, so that the side margins are taken from the row instead
 * of being added to it.
 */
const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingBottom: 4 },
  hint: { ...Typography.bodyMedium, color: Colors.textGrey },
  button: { width: 'auto', marginHorizontal: 16, marginTop: 8 },
});
