import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SkeletonItem } from '@/components/display/SkeletonItem';
import type { DatasetEntry } from '../constants';
import { CHART_HEIGHT } from '../logic/barPlan';
import { getOverviewWidth } from '../logic/figures';
import { getRandomInteger } from '@/utils/money';
import { ChartFrame } from './ChartFrame';
import { cardLook } from './OverviewCard';

function CardPlaceholder() {
  const width = getOverviewWidth(useWindowDimensions().width);
  return (
    <View style={[styles.card, { width }]}>
      {[0, 1, 2].map((line) => (
        <SkeletonItem key={line} width={width - 26} height={10} />
      ))}
    </View>
  );
}

const chartPlaceholders = {
  barchart: () => (
    <>
      <SkeletonItem width="100%" height={15} />
      <View style={styles.bars}>
        {Array.from({ length: 16 }, (_, place) => (
          <SkeletonItem key={place} width={5} height={getRandomInteger(10, 100)} />
        ))}
      </View>
    </>
  ),
  piechart: () => (
    <>
      <SkeletonItem width="100%" height={16} />
      <View style={styles.pie}>
        <SkeletonItem width={100} height={100} variant="circle" />
        <View style={styles.beside}>
          {[0, 1, 2].map((line) => (
            <SkeletonItem key={line} width="100%" height={16} />
          ))}
        </View>
      </View>
    </>
  ),
  tablelist: () => (
    <>
      <SkeletonItem width="100%" height={15} containerStyle={styles.title} />
      {[0, 1, 2, 3].map((line) => (
        <SkeletonItem key={line} width="100%" height={12} containerStyle={styles.line} />
      ))}
    </>
  ),
};

/** With the heads above the bars and above the five rows of a ranking. What stands below must not move under the finger when they come. */
const heights = { barchart: CHART_HEIGHT + 67, piechart: undefined, tablelist: 288 };

/** Stands where a report will be, as high as it. */
export function Placeholder({ chartType }: Pick<DatasetEntry, 'chartType'>) {
  if (chartType === 'card') return <CardPlaceholder />;
  const Content = chartPlaceholders[chartType];
  return (
    <ChartFrame style={[styles.chart, { minHeight: heights[chartType] }]}>
      <Content />
    </ChartFrame>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, justifyContent: 'center', gap: 8 },
  chart: { padding: 12 },
  bars: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginTop: 16 },
  pie: { flexDirection: 'row', alignItems: 'center', gap: 24, marginTop: 16 },
  beside: { flex: 1, gap: 12 },
  title: { marginBottom: 32 },
  line: { marginBottom: 36 },
});
