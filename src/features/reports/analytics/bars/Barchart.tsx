import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SwitchInputComponent } from '@/components/forms/SwitchInput';
import { Text } from '@/components/text/Text';
import { Colors, Layout, Typography } from '@/theme';
import { chartWidth, largestOf, planBars } from '../../logic/barPlan';
import { getPeriodString } from '../../logic/periods';
import { readBars, type Point } from '../../logic/readDataset';
import { ChartFrame } from '../ChartFrame';
import { Plot, ValueAxis } from './Plot';

interface BarchartProps {
  sectionTitle: string;
  chart: unknown;
}

const spoken = (points: readonly Point[]) => points.map(({ label, value }) => `${label} ${value}`).join(', ');

/** How a figure has developed over a period; on demand with the period before beside it. */
export function Barchart({ sectionTitle, chart }: BarchartProps) {
  const screen = useWindowDimensions();
  const [isComparing, setComparing] = useState(false);
  const { current, previous, previousRange } = readBars(chart);
  if (largestOf(current) === 0) return null;
  const compared = isComparing ? previous : [];
  // Three days of this month stand beside the whole of the last one.
  const width = chartWidth(screen.width, Math.max(current.length, compared.length));
  const plan = planBars(current, compared, width);
  return (
    <ChartFrame>
      <View style={[Layout.rowSpacedNoFlex, styles.head]}>
        <Text role="heading" style={styles.title}>
          {sectionTitle}
        </Text>
        <Text style={styles.compare}>Compare</Text>
        <SwitchInputComponent aria-label="Compare" value={isComparing} setFieldValue={setComparing} />
      </View>
      {/* Its room stays free while there is nothing to read. */}
      <Text aria-hidden={!isComparing} style={[styles.versus, !isComparing && styles.unseen]}>
        {previousRange ? `vs ${getPeriodString(previousRange.from, previousRange.to)}` : ''}
      </Text>
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <View accessible role="img" aria-label={`${spoken(current)}${compared.length > 0 ? `; before: ${spoken(compared)}` : ''}`}>
            <Plot plan={plan} width={width} />
          </View>
        </ScrollView>
        <ValueAxis ticks={plan.ticks} />
      </View>
    </ChartFrame>
  );
}

const styles = StyleSheet.create({
  head: { gap: 4, paddingHorizontal: 12 },
  title: { ...Typography.bodyBigSemiBold, flex: 1 },
  compare: { ...Typography.bodyMedium, color: Colors.textGrey },
  versus: { ...Typography.bodySmall, minHeight: Typography.bodySmall.lineHeight, color: Colors.textGrey, paddingHorizontal: 12 },
  unseen: { color: Colors.white },
});
