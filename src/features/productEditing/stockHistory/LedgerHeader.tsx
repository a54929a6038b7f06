import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { LedgerCards } from '@/features/products/public';
import type { StockLedgerSummary } from '@/features/products/types';
import { env } from '@/platform/env';
import { openPage } from '@/services/openPage';
import { Colors, Typography } from '@/theme';
import type { TimeFrame } from '../logic/ledger';
import { TimeFrameSelect } from './TimeFrameSelect';

interface LedgerHeaderProps {
  timeframe: TimeFrame;
  setTimeframe: (timeframe: TimeFrame) => void;
  /** Of the whole time frame, not only of the movements that are loaded. */
  totals: StockLedgerSummary | undefined;
  isLoading: boolean;
}

const openDashboard = () => openPage(env.FRONTEND_URL && `${env.FRONTEND_URL}/dashboard/products`);

/** Stands above the movements: their time, their totals and where there is more. */
export const LedgerHeader = ({ timeframe, setTimeframe, totals, isLoading }: LedgerHeaderProps) => (
  <View style={styles.box}>
    <TimeFrameSelect timeframe={timeframe} onTimeframeChanged={setTimeframe} />
    <LedgerCards
      isLoading={isLoading}
      hasTotals={totals !== undefined}
      cards={[
        { caption: 'Total Sold', total: totals?.total_sold, color: Colors.lightBlue },
        { caption: 'Total Added', total: totals?.total_added, color: Colors.lightGreen },
        { caption: 'Total Removed', total: totals?.total_removed, color: Colors.lightOrange },
        { caption: 'Product Returned', total: totals?.total_returned, color: Colors.wine },
      ]}
    />
    <Pressable role="link" onPress={openDashboard} style={({ pressed }) => [styles.more, pressed && styles.pressed]}>
      <Icon name="info" size={16} color={Colors.arrowGrey} />
      <Text style={styles.text}><Text style={styles.link}>Click here</Text> to access a more detailed history on the Zavlo web app.</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 16, padding: 16, paddingBottom: 8 },
  more: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.6 },
  text: { ...Typography.bodyMedium, color: Colors.textGrey, flex: 1 },
  link: { ...Typography.bodyMedium, color: Colors.primary, textDecorationLine: 'underline' },
});
