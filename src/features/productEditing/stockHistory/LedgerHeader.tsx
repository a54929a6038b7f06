import { StyleSheet, View } from 'react-native';
import { WebAppNote } from '@/components/text/WebAppNote';
import { LedgerCards } from '@/features/products/public';
import type { StockLedgerSummary } from '@/features/products/types';
import { Colors } from '@/theme';
import type { TimeFrame } from '../logic/ledger';
import { TimeFrameSelect } from './TimeFrameSelect';

interface LedgerHeaderProps {
  timeframe: TimeFrame;
  setTimeframe: (timeframe: TimeFrame) => void;
  /** Of the whole time frame, not only of the movements that are loaded. */
  totals: StockLedgerSummary | undefined;
  isLoading: boolean;
}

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
    <WebAppNote path="products" text=" to access a more detailed history on the Zavlo web app." hasIcon />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 16, padding: 16, paddingBottom: 8 },
});
