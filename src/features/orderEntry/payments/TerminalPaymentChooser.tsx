import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import type { Transaction } from '@/features/payments/types';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { formatPrice } from '@/utils/money';
import { MatchPaymentModal } from './MatchPaymentModal';

interface TerminalPaymentChooserProps {
  value: Transaction | null;
  choose: (payment: Transaction) => void;
  disabled?: boolean;
}

/** Says which transfer to the shop's terminal pays the order. */
export function TerminalPaymentChooser({ value, choose, disabled = false }: TerminalPaymentChooserProps) {
  const sheet = useRef<SheetRef>(null);
  const handleSelectedTerminalPayment = (payment: Transaction) => {
    choose(payment);
    sheet.current?.close();
  };
  return (
    <>
      <Pressable
        role="button"
        aria-disabled={disabled}
        disabled={disabled}
        onPress={() => sheet.current?.open()}
        style={({ pressed }) => [styles.button, (pressed || disabled) && styles.faint]}
      >
        <Text numberOfLines={1} style={styles.text}>
          {value ? `${textOf(value.customer?.name) || 'Customer'} - ${formatPrice(value.amount)}` : 'Choose terminal payment'}
        </Text>
        <Icon name="chevron-right" size={20} color={Colors.primary} />
      </Pressable>
      <MatchPaymentModal modalRef={sheet} onPaymentSelected={handleSelectedTerminalPayment} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.primary,
  },
  faint: { opacity: 0.5 },
  text: { ...Typography.bodyBigMedium, color: Colors.primary, flex: 1 },
});
