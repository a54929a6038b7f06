import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { touchArea } from '@/components/buttons/touchArea';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { copyToClipboard } from '@/services/sharing';
import { Colors, Typography } from '@/theme';
import { textOf } from '@/utils/answer';
import { truncateText } from '@/utils/text';
import { detailGrounds, DetailRows } from './DetailRows';

/** The longest name that is shown whole. */
const NAME_LENGTH = 25;

interface AccountDetailProps {
  /** What is missing shows as nothing. */
  data?: { bank_name?: string | null; account_name?: string | null; account_number?: string | null } | null;
  /** Whether it can be copied, as a whole or the number alone. */
  copy?: boolean;
  /** Stands below the box. */
  bottom?: ReactNode;
  style?: StyleProp<ViewStyle>;
  detailTextStyle?: StyleProp<TextStyle>;
}

/** A bank account that money is paid into. */
export function AccountDetail({ data, copy = false, bottom, style, detailTextStyle }: AccountDetailProps) {
  const [bank, name, number] = [textOf(data?.bank_name), textOf(data?.account_name), textOf(data?.account_number)];
  const copyNumber = () => copyToClipboard(number, 'Account Number copied successfully');
  const copyAll = () => copyToClipboard(`Bank Name: ${bank}\nAccount Name: ${name}\nAccount Number: ${number}`, 'Account Details copied successfully');
  const numberShown = copy ? (
    <Pressable
      role="button"
      aria-label={`Copy account number ${number}`}
      aria-disabled={!number}
      disabled={!number}
      onPress={copyNumber}
      style={({ pressed }) => [styles.number, (pressed || !number) && styles.pressed]}
    >
      <Icon name="copy" size={16} color={Colors.primary} />
      <Text style={[Typography.bodyMediumMedium, detailTextStyle]}>{number}</Text>
    </Pressable>
  ) : (
    number
  );
  return (
    <>
      <DetailRows
        rows={[
          { label: 'Bank Name', value: bank },
          { label: 'Account Name', value: truncateText(name, NAME_LENGTH) },
          { label: 'Account Number', value: numberShown },
        ]}
        valueStyle={detailTextStyle}
        style={[detailGrounds.grey, styles.box, style]}
      >
        {copy ? (
          <Pressable
            role="button"
            aria-disabled={!number}
            disabled={!number}
            onPress={copyAll}
            style={({ pressed }) => [styles.copy, (pressed || !number) && styles.pressed]}
          >
            <Icon name="copy" size={16} color={Colors.primary} />
            <Text style={styles.copyText}>Tap to copy your account details</Text>
          </Pressable>
        ) : null}
      </DetailRows>
      {bottom ? <View>{bottom}</View> : null}
    </>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 24 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 6, ...touchArea(44, Typography.bodyMediumMedium.lineHeight) },
  pressed: { opacity: 0.6 },
  copy: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, borderRadius: 4, backgroundColor: Colors.white },
  copyText: { ...Typography.bodyMediumMedium, color: Colors.primary },
});
