/*
 * Draws one row of the variation table: the name beside an Edit button, and the amounts below it,
 * laid out by the same Columns as the titles of the table. It keeps no state; a press hands the
 * whole variation to the caller, which opens the editor.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { formatPrice } from '@/utils/money';
import { quantityOf } from '../logic/variationTable';
import type { VariationDraft } from '../types';
import { Columns } from './Columns';

interface VariationCardProps {
  variation: VariationDraft;
  currency?: string;
  disabled: boolean;
  /**
   * Has to stay the same function between renders: memo compares props by identity, and a new
   * function would draw each card again.
   */
  edit: (variation: VariationDraft) => void;
}

/** A variation with its amounts, below the titles of the columns. */
export const VariationCard = memo(({ variation, currency, disabled, edit }: VariationCardProps) => {
  const { variant, price, cost, sales } = variation;
  // Price, cost, discount price and quantity have to keep this order, since Columns matches them
  // to titles and widths by position alone. A quantity that is empty or missing is shown as 0.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text style={styles.name}>{variant}</Text>
        <Pressable
          role="button"
          aria-label={`Edit ${variant}`}
          aria-disabled={disabled}
          disabled={disabled}
          onPress={() => edit(variation)}
          style={({ pressed }) => [styles.edit, (pressed || disabled) && styles.faint]}
        >
          <Icon name="edit" size={16} color={Colors.primary} />
          <Text style={styles.editTitle}>Edit</Text>
        </Pressable>
      </View>
      <Columns texts={[...[price, cost, sales].map((amount) => formatPrice(amount, currency)), quantityOf(variation) || 0]} textStyle={Typography.bodySmall} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { ...Typography.bodyBigMedium, flex: 1 },
  edit: { flexDirection: 'row', alignItems: 'center', gap: 4, ...touchArea(60, Typography.bodyBigMedium.lineHeight) },
  editTitle: { ...Typography.bodyMediumMedium, color: Colors.primary },
  faint: { opacity: 0.5 },
});
