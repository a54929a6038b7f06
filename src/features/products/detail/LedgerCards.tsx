/*
 * Draws a row of equally wide cards, each with a total over its caption. Loading comes first:
 * while it lasts there are skeletons, whatever the totals are. After that hasTotals decides
 * between numbers and dashes, so a failed load is not taken for a stock that never moved.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonItem } from '@/components/display/SkeletonItem';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { amountOf, type Amount } from '@/utils/money';

interface LedgerCardsProps {
  /**
   * The caption is also the React key, so two cards in one row must not share one.
   */
  cards: readonly { caption: string; total: Amount; color: string }[];
  /**
   * Skeletons take the place of the cards one for one, at 75 high like the least height of a card,
   * so the row hardly moves when the totals come.
   */
  isLoading: boolean;
  /** They came, if only as nothing: 0 is a number that somebody has counted. */
  hasTotals: boolean;
}

/** What was moved of a product's stock, each total on a card. */
export const LedgerCards = ({ cards, isLoading, hasTotals }: LedgerCardsProps) => (
  <View style={styles.row}>
    {cards.map(({ caption, total, color }) =>
      isLoading ? (
        <SkeletonItem key={caption} height={75} containerStyle={[styles.card, styles.loading]} />
      ) : (
        <View key={caption} style={[styles.card, { backgroundColor: color }]}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
            {hasTotals ? amountOf(total) : '–'}
          </Text>
          <Text style={styles.caption}>{caption}</Text>
        </View>
      ),
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: { flex: 1, minHeight: 75, alignItems: 'center', padding: 8, borderRadius: 8 },
  loading: { marginBottom: 0 },
  total: { ...Typography.header1, textAlign: 'center' },
  caption: { ...Typography.bodySmall, lineHeight: 16, color: Colors.textGrey, textAlign: 'center' },
});
