/*
 * Puts the overall totals of a stock on three cards, above a link to the history of the same
 * stock. It loads nothing itself: the caller passes the summary and the state of its loading, and
 * also the route parameters, which go to the history screen unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import type { RouteParams } from '@/navigation/core/params';
import { Colors, Typography } from '@/theme';
import type { StockLedgerSummary } from '../types';
import { LedgerCards } from './LedgerCards';

interface LedgerSummaryProps {
  /**
   * Undefined both during loading and after a failed load; isLoading tells the two apart. Without
   * a summary the cards show dashes, whereas a summary with a total of 0 shows that 0.
   */
  summary: StockLedgerSummary | undefined;
  /**
   * It wins over a summary that is already there: the cards are skeletons as long as it is true.
   */
  isLoading: boolean;
  /** Of the first card. */
  soldCaption: string;
  /** Whose stock it is. */
  history: RouteParams['VIEW_PRODUCT_HISTORY'];
}

/** What was moved since the product exists, and the way to each movement. */
export const LedgerSummary = ({ summary, isLoading, soldCaption, history }: LedgerSummaryProps) => (
  <View style={styles.box}>
    <LedgerCards
      isLoading={isLoading}
      hasTotals={summary !== undefined}
      cards={[
        { caption: soldCaption, total: summary?.total_sold, color: Colors.lightBlue },
        { caption: 'Overall Total Removed', total: summary?.total_removed, color: Colors.lightOrange },
        { caption: 'Overall Total Returned', total: summary?.total_returned, color: Colors.wine },
      ]}
    />
    <PressableRow leadsOn handlePress={() => navigateToRoute('VIEW_PRODUCT_HISTORY', history)} style={styles.link}>
      <Icon name="clock" size={20} color={Colors.primary} />
      <Text style={styles.title}>View Product History</Text>
    </PressableRow>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 12 },
  link: { minHeight: 48, borderWidth: 1, borderColor: Colors.borderGrey, borderRadius: 8 },
  title: { ...Typography.bodyBigMedium, flex: 1 },
});
