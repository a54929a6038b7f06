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

const nameOf = ({ channel, name }: Share) => (channel === SALES_CHANNEL_VALUES.WALK_IN ? 'Physical sale' : name);

interface EntryProps {
  share: Share;
  total: number;
  sizes: { name: number; amount: number };
}

const Entry = ({ share, total, sizes }: EntryProps) => (
  <View style={styles.entry}>
    <View style={[styles.dot, { backgroundColor: share.color ?? Colors.grey }]} />
    <View style={styles.texts}>
      <Text style={[styles.name, { fontSize: sizes.name }]}>
        {nameOf(share)}
        <Text style={styles.percentage}> ({calculatePercentageValue(share.value, total, 2)}%)</Text>
      </Text>
      <Text numberOfLines={1} style={[styles.value, { fontSize: sizes.amount }]}>
        {share.shownValue}
      </Text>
    </View>
  </View>
);

/** The longest amount, and the longest word of a name, have to fit beside their dot into a third of the card; all are as large as that one. */
function sizesFor(shares: readonly Share[], width: number) {
  const room = 0.32 * (width - 58) - 22;
  const longest = (texts: string[]) => Math.max(1, ...texts.map(({ length }) => length));
  return {
    name: Math.min(Typography.bodyMediumMedium.fontSize, room / (0.54 * longest(shares.flatMap((share) => nameOf(share).split(' '))))),
    amount: Math.min(Typography.bodySmall.fontSize, room / (0.46 * longest(shares.map(({ shownValue }) => shownValue)))),
  };
}

/** Where the sales came from. */
export function AnalyticsSalesChannelCard({ chart }: { chart: unknown }) {
  const { width } = useWindowDimensions();
  const { total, shares } = readChannels(chart);
  if (total <= 0) return null;
  const sorted = sortSalesChannelData(shares);
  const sizes = sizesFor(shares, width);
  const entryOf = (share: Share, place: number) => <Entry key={place} share={share} total={total} sizes={sizes} />;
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
