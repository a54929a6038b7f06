/*
 * Lists the fees as fixed texts in a grey box, for a page or a sheet to place.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/display/Divider';
import { Text } from '@/components/text/Text';
import { Typography } from '@/theme';
import { detailGrounds, DetailRows } from '../details/DetailRows';

/**
 * Read from the top, the first line that fits counts: ₦800 costs ₦50, ₦1000 costs ₦75 and ₦5000
 * costs ₦100. Nothing is calculated from these.
 */
const charges = [
  { label: 'For transactions below ₦1000', value: '₦50' },
  { label: 'For transactions below ₦5000', value: '₦75' },
  { label: 'For transactions ₦5000 & above', value: '₦100' },
];

/** What a payment into the terminal costs. */
export const TerminalTransactionCharges = () => (
  <View style={[detailGrounds.grey, styles.box]}>
    <Text role="heading" style={Typography.bodyBigSemiBold}>
      Transaction Charges
    </Text>
    <Divider />
    <DetailRows rows={charges} />
  </View>
);

const styles = StyleSheet.create({ box: { gap: 14, marginTop: 15 } });
