import { createContext, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { isUnpriced, pricesOf, type PriceField, type TypedPrices } from '../../logic/variationPrices';
import type { VariationDraft } from '../../types';
import { VariantInputField } from './VariantInputField';

/** What the rows share: the list draws each of them only when its own variation changes. */
export const PricesContext = createContext<{
  typed: TypedPrices;
  change: (variation: VariationDraft, field: PriceField, text: string) => void;
  /** What is said under an empty price. */
  missing?: string;
}>({ typed: {}, change: () => {} });

const titles: Record<PriceField, string> = { price: 'Price', cost: 'Cost price', sales: 'Discount price' };

/** The prices of one variation. */
export function PriceRow({ variation }: { variation: VariationDraft }) {
  const { typed, change, missing } = useContext(PricesContext);
  const { variant = '' } = variation;
  const prices = pricesOf(variation, typed);
  return (
    <View style={styles.row}>
      <Text style={styles.variant}>{variant}</Text>
      <View style={styles.cells}>
        {(Object.keys(titles) as PriceField[]).map((field) => (
          <VariantInputField
            key={field}
            title={titles[field]}
            variant={variant}
            value={prices[field]}
            error={field === 'price' && isUnpriced(prices) ? missing : undefined}
            handleValueChange={(text) => change(variation, field, text)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 2, paddingHorizontal: 16, paddingVertical: 8 },
  variant: { ...Typography.bodySmallMedium, color: Colors.primary },
  cells: { flexDirection: 'row', gap: 8 },
});
