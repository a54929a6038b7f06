import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MoneyInput } from '@/components/forms/FormInput';
import { SelectInput } from '@/components/forms/SelectInput';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { DISCOUNT_TYPE_FIXED, DISCOUNT_TYPE_PERCENTAGE } from '@/features/orders/constants';
import type { OrderRecord } from '@/features/orders/types';
import { readShippingType } from '@/features/shipping/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
import { currencySymbol } from '@/utils/lookups';
import { amountOf, formatPrice } from '@/utils/money';
import { editedTotals } from '../logic/editedTotals';
import type { OrderDraft } from '../types';

interface ChargeProps {
  title: string;
  value: string;
  isTotal?: boolean;
  /** Below the title. */
  children?: ReactNode;
}

const Charge = ({ title, value, isTotal = false, children }: ChargeProps) => (
  <View style={styles.texts}>
    <View style={styles.line}>
      <Text style={isTotal ? styles.total : styles.title}>{title}</Text>
      <Text style={isTotal ? styles.total : styles.value}>{value}</Text>
    </View>
    {children}
  </View>
);

/** One that can be changed. */
const OpenCharge = ({ icon, isOpen, handlePress, ...charge }: ChargeProps & { icon: IconName; isOpen?: boolean; handlePress: () => void }) => (
  <Pressable role="button" aria-expanded={isOpen} onPress={handlePress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Charge {...charge} />
    <Icon name={icon} size={SIGN} color={Colors.arrowGrey} />
  </Pressable>
);

interface ChargesProps {
  draft: OrderDraft;
  /** The order that is edited. */
  stored: OrderRecord | undefined;
  currency: string;
  disabled: boolean;
  handleDiscountChange: (typed: string, discount_type?: string) => void;
}

/** What the sale comes to, from its lines to the total. */
export function Charges({ draft, stored, currency, disabled, handleDiscountChange }: ChargesProps) {
  const { discount, discount_type, shipping_option, taxes } = draft;
  const [isDiscountOpen, setDiscountOpen] = useState(amountOf(discount) > 0);
  const totals = editedTotals(draft, stored);
  const shippingName = readShippingType(shipping_option).name;
  const price = (amount: number) => formatPrice(amount, currency);
  const isPercentage = discount_type === DISCOUNT_TYPE_PERCENTAGE;
  return (
    <View style={styles.card}>
      <View style={[styles.row, styles.fixed]}>
        <Charge title="Subtotal" value={price(totals.subTotal)} />
      </View>
      <OpenCharge
        title="Discount"
        value={`- ${price(totals.totalDiscount)}`}
        icon={isDiscountOpen ? 'chevron-up' : 'chevron-down'}
        isOpen={isDiscountOpen}
        handlePress={() => setDiscountOpen(!isDiscountOpen)}
      />
      {isDiscountOpen ? (
        <View style={styles.pair}>
          <SelectInput
            label="Discount Type"
            options={[
              { label: `Fixed (${currencySymbol(currency)})`, value: DISCOUNT_TYPE_FIXED },
              { label: 'Percentage (%)', value: DISCOUNT_TYPE_PERCENTAGE },
            ]}
            hasPlaceholder={false}
            value={discount_type}
            handleSelect={(type) => handleDiscountChange(discount, type)}
            disabled={disabled}
            containerStyle={styles.choice}
          />
          <MoneyInput
            label="Discount"
            inputType={isPercentage ? 'percentage' : 'numberDecimal'}
            value={discount}
            handleValueChange={(typed) => handleDiscountChange(typed)}
            maxLength={isPercentage ? 5 : 12}
            selectTextOnFocus
            disabled={disabled}
            containerStyle={styles.amount}
          />
        </View>
      ) : null}
      <OpenCharge title="Shipping Fee" value={price(totals.shippingFee)} icon="chevron-right" handlePress={() => navigateToRoute('SELECT_SHIPPING_FEE')}>
        {shippingName ? <Text style={styles.about}>{shippingName.toUpperCase()}</Text> : null}
      </OpenCharge>
      <OpenCharge title="Taxes" value={price(totals.tax)} icon="chevron-right" handlePress={() => navigateToRoute('SELECT_TAXES', { taxes })}>
        {totals.taxes.map(({ id, name, percent, amount }) => (
          <View key={id} style={styles.line}>
            <Text style={styles.about}>{`${name} (${percent}%)`}</Text>
            <Text style={styles.about}>{price(amount)}</Text>
          </View>
        ))}
      </OpenCharge>
      <View style={[styles.row, styles.fixed, styles.last]}>
        <Charge title="Total Amount" value={price(totals.finalAmount)} isTotal />
      </View>
    </View>
  );
}

const SIGN = 20;
const GAP = 8;
const styles = StyleSheet.create({
  card: { borderRadius: 8, borderWidth: 1, borderColor: Colors.borderGrey },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: GAP, paddingHorizontal: 12, paddingVertical: 8 },
  /** Its amount stands below those that have an icon after them. */
  fixed: { paddingRight: 12 + GAP + SIGN },
  pressed: { backgroundColor: Colors.greyLight },
  last: { borderTopWidth: 1, borderColor: Colors.borderGrey },
  texts: { flex: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { ...Typography.bodyMedium, color: Colors.textGrey },
  value: { ...Typography.bodyMediumMedium, flexShrink: 1, textAlign: 'right' },
  total: Typography.bodyBigSemiBold,
  about: { ...Typography.bodySmall, color: Colors.textGrey, flexShrink: 1 },
  pair: { flexDirection: 'row', gap: 12, paddingHorizontal: 12, paddingVertical: 8 },
  // Its longest choice can be read beside the amount.
  choice: { flex: 3 },
  amount: { flex: 2 },
});
