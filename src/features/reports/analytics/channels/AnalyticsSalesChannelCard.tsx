import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { SALES_CHANNEL_VALUES } from '@/features/orders/constants';
import { Colors, Typography } from '@/theme';
import { calculatePercentageValue, sortSalesChannelData } from '../../logic/figures';
import { readChannels, type Share } from '../../logic/readDataset';
import { ChartFrame } from '../ChartFrame';
import { Pie } from './Pie';

/** This many stand beside the pie, the others below it. */
const BESIDE = 3;

const Entry = ({ share, total, amountSize }: { share: Share; total: number; amountSize: number }) => (
  <View style={styles.entry}>
    <View style={[styles.dot, { backgroundColor: share.color ?? Colors.grey }]} />
    <View style={styles.texts}>
      <Text style={styles.name}>
        {share.channel === SALES_CHANNEL_VALUES.WALK_IN ? 'Physical sale' : share.name}
        <Text style={styles.percentage}> ({calculatePercentageValue(share.value, total, 2)}%)</Text>
      </Text>
      <Text numberOfLines={1} style={[styles.value, { fontSize: amountSize }]}>
        {share.shownValue}
      </Text>
    </View>
  </View>
);

/** The longest amount has to fit beside its dot into a third of the card; all are as large as that one. */
function amountSizeFor(shares: readonly Share[], width: number) {
  const room = 0.32 * (width - 58) - 22;
  const longest = Math.max(...shares.map(({ shownValue }) => shownValue.length));
  return Math.min(Typography.bodySmall.fontSize, room / (0.46 * longest || 1));
}

/** Where the sales came from. */
export function AnalyticsSalesChannelCard({ chart }: { chart: unknown }) {
  const { width } = useWindowDimensions();
  const { total, shares } = readChannels(chart);
  if (total <= 0) return null;
  const sorted = sortSalesChannelData(shares);
  const amountSize = amountSizeFor(shares, width);
  const entryOf = (share: Share, place: number) => <Entry key={place} share={share} total={total} amountSize={amountSize} />;
  return (
    <ChartFrame style={styles.card}>
      <Text role="heading" style={styles.title}>
        % Sales by Channel
      </Text>
      <View style={styles.row}>
        <Pie shares={shares} total={total} size={width * 0.45} />
        <View style={styles.legend}>{sorted.slice(0, BESIDE).map(entryOf)}</View>
      </View>
      {sorted.length > BESIDE ? (
        <View style={styles.rest}>
          {sorted.slice(BESIDE).map((share, place) => (
            <View key={place} style={styles.third}>
              {entryOf(share, place)}
            </View>
          ))}
        </View>
      ) : null}
    </ChartFrame>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 12, paddingTop: 16 },
  title: { ...Typography.bodyBigSemiBold, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  legend: { flex: 1, gap: 12 },
  rest: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, columnGap: '2%' },
  third: { width: '32%' },
  entry: { flexDirection: 'row', gap: 6 },
  dot: { width: 16, height: 16, borderRadius: 8, marginTop: 2 },
  texts: { flex: 1 },
  name: { ...Typography.bodyMediumMedium, lineHeight: 19 },
  percentage: { ...Typography.bodySmall, lineHeight: 19, color: Colors.textGrey },
  value: { ...Typography.bodySmall, lineHeight: 18, color: Colors.textGrey },
});
