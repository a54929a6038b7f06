/*
 * Shows the programme's analytics as four tiles. `Figures` turns the answer into texts, and `Tile`
 * draws each one, or a skeleton while loading. A missing answer becomes a dash, not a zero.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonItem } from '@/components/display/SkeletonItem';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { amountOf, formatMoney } from '@/utils/money';
import type { ReferralAnalytics } from '../types';

/** Stands for what is not known: the merchant must not read that nothing was earned. */
export const UNKNOWN = '–';
/**
 * The currency is fixed, whatever the shop itself sells in.
 */
export const inNaira = (amount: unknown) => formatMoney(amountOf(amount), 'NGN', 0);

/**
 * Loading goes before the value, so the dash isn't seen until loading has ended.
 */
const Tile = ({ title, value, isLoading }: { title: string; value: string; isLoading: boolean }) => (
  <View style={styles.tile}>
    <Text style={styles.title}>{title}</Text>
    {isLoading ? (
      <View role="status" aria-label="Loading" style={styles.value}>
        <SkeletonItem width="70%" height={16} />
      </View>
    ) : (
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.valueText}>
        {value}
      </Text>
    )}
  </View>
);

/** What the programme has brought in the chosen period. */
export function Figures({ figures, isLoading }: { figures: ReferralAnalytics | undefined; isLoading: boolean }) {
  // Only a missing answer gives the dash; a field missing from an answer still goes through
  // `amountOf`.
  const count = (value: unknown) => (figures ? String(amountOf(value)) : UNKNOWN);
  // Titles serve as React keys too, so they must differ.
  const tiles = [
    ['Total Commission Earned', figures ? inNaira(figures.total_earned) : UNKNOWN],
    ['Total Referrals', count(figures?.total_referrals)],
    ['Successful Referrals', count(figures?.earned_referrals)],
    ['Pending Referrals', count(figures?.pending_referrals)],
  ] as const;
  return (
    <View style={styles.tiles}>
      {tiles.map(([title, value]) => (
        <Tile key={title} title={title} value={value} isLoading={isLoading} />
      ))}
    </View>
  );
}

/**
 * Two tiles fill a row: 45% twice leaves room for the gap, a third would need 135%, and growing
 * takes up the rest. `value` is as high as the text's line, so tiles keep their height when the
 * figure replaces the skeleton.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    justifyContent: 'space-between',
    gap: 2,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.borderGrey,
  },
  title: { ...Typography.bodySmall, color: Colors.textGrey },
  value: { height: Typography.bodyBiggerSemiBold.lineHeight, justifyContent: 'center' },
  valueText: Typography.bodyBiggerSemiBold,
});
