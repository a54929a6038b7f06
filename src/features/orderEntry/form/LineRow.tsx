import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/components/icons/Icon';
import { ProductThumbnail } from '@/components/images/ProductThumbnail';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { amountOf, formatPrice } from '@/utils/money';
import { isPriceMissing, withQuantity } from '../logic/lines';
import type { EditedItem } from './ItemEditor';
import type { ChangeDraft } from './useOrderForm';

interface LineRowProps extends EditedItem {
  currency: string;
  changeDraft: ChangeDraft;
  openOrderItemCustomizationModal: (item: EditedItem) => void;
  /** Asks before the line goes. */
  remove: (lineKey: string) => void;
}

interface StepProps {
  icon: IconName;
  label: string;
  color?: string;
  disabled?: boolean;
  handlePress: () => void;
}

/** Every press counts, however quick: other buttons take the second of two for a tremble. */
const Step = ({ icon, label, color = Colors.primary, disabled = false, handlePress }: StepProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-disabled={disabled}
    disabled={disabled}
    onPress={handlePress}
    style={({ pressed }) => [styles.step, pressed && styles.pressed]}
  >
    <Icon name={icon} size={20} color={disabled ? Colors.grey2 : color} />
  </Pressable>
);

/** One line of the sale. No other one is redrawn when its quantity changes. */
export const LineRow = memo(({ lineKey, line, limit, currency, changeDraft, openOrderItemCustomizationModal, remove }: LineRowProps) => {
  const name = textOf(line.name) || 'Placeholder Name';
  const quantity = amountOf(line.quantity);
  const add = (count: number) =>
    changeDraft(({ lines }) => {
      const now = lines[lineKey];
      const next = amountOf(now?.quantity) + count;
      return now && next > 0 && (count < 0 || next - count < limit) ? { lines: { ...lines, [lineKey]: withQuantity(now, next) } } : {};
    });
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        onPress={() => openOrderItemCustomizationModal({ lineKey, line, limit })}
        style={({ pressed }) => [styles.product, pressed && styles.pressed]}
      >
        <ProductThumbnail uri={line.thumbnail_url} size={32} color={Colors.primary} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={Typography.bodyMediumMedium}>
            {name}
          </Text>
          <View style={styles.sum}>
            <Text style={styles.total}>{isPriceMissing(line) ? `Enter its price in ${currency}` : formatPrice(line.total, currency)}</Text>
            <Text style={styles.edit}>Edit</Text>
          </View>
        </View>
      </Pressable>
      <View role="group" aria-label={`Quantity of ${name}`} style={styles.quantity}>
        {quantity > 1 ? (
          <Step icon="minus" label={`One less of ${name}`} handlePress={() => add(-1)} />
        ) : (
          <Step icon="delete" label={`Remove ${name}`} color={Colors.red} handlePress={() => remove(lineKey)} />
        )}
        <Text style={styles.count}>{quantity}</Text>
        <Step icon="plus" label={`One more of ${name}`} disabled={quantity >= limit} handlePress={() => add(1)} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  product: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  sum: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  total: { ...Typography.bodyMedium, color: Colors.textGrey },
  edit: { ...Typography.bodyMediumMedium, color: Colors.primary, textDecorationLine: 'underline' },
  quantity: { flexDirection: 'row', alignItems: 'center', borderRadius: 8, borderWidth: 1, borderColor: Colors.borderGrey },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  count: { ...Typography.bodyBigMedium, minWidth: 20, textAlign: 'center' },
});
