/*
 * Shows the terms of online payment as a panel with a heading and one ticked row for each term. It
 * takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/**
 * Each text is also the React key of its row, so two equal entries would clash. The rows keep the
 * order of this list.
 */
const terms = [
  'Confirms payment in 30 seconds.',
  'Receive the payment in your account in less than 24 hours.',
  'Has five payment options: Bank Transfer,Card, QR Code, USSD.',
  'It shows a Zavlo-Paystack account on your website.',
  'Comes with a 1.5% transaction charge.\u00A0',
  'Automatically records the sale once payment is made.',
];

/** What the merchant agrees to. */
export const HowPaymentWorks = () => (
  <View style={styles.panel}>
    <Text role="heading" style={styles.title}>
      How Online Payments Work on Zavlo
    </Text>
    {terms.map((term) => (
      <View key={term} style={styles.row}>
        <Icon name="check-circle" size={20} color={Colors.primary} />
        <Text style={styles.term}>{term}</Text>
      </View>
    ))}
  </View>
);

/**
 * A long term wraps beside its icon because of flex: 1. Its line height of 20 matches the icon's
 * size, which keeps the icon level with the first line.
 */
const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: Colors.grey3 },
  title: Typography.bodyBigSemiBold,
  row: { flexDirection: 'row', gap: 10 },
  term: { ...Typography.bodyMedium, lineHeight: 20, flex: 1 },
});
