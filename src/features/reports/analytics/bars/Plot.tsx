import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { CHART_HEIGHT, INSETS, type planBars } from '../../logic/barPlan';
import { useGlide } from '../useGlide';

type Plan = ReturnType<typeof planBars>;
type Column = Plan['current'][number];

const BAR = 5;
/** Between two bars of the same place. */
const APART = 7.5;

/** All bars of a series in one path. A value too small for its round ends is a dot. */
const barsPath = (columns: readonly Column[], heights: readonly number[], floor: number, aside: number) =>
  columns
    .map(({ x }, place) => ({ x, height: heights[place] ?? 0 }))
    .filter(({ height }) => height > 0)
    .map(({ x, height }) => `M${x + aside} ${floor - BAR / 2}V${Math.min(floor - height + BAR / 2, floor - BAR / 2 - 0.01)}`)
    .join('');

/** They grow from the floor, and move on when the figures or the scale change. Only they are drawn again meanwhile. */
function Bars({ plan: { current, previous, floor }, width }: { plan: Plan; width: number }) {
  const heights = useGlide(
    [...current, ...previous].map(({ height }) => height),
    1000,
    500,
  );
  const aside = previous.length > 0 ? APART / 2 : 0;
  return (
    <Svg width={width} height={CHART_HEIGHT} style={StyleSheet.absoluteFill}>
      <Path stroke={Colors.accentDark} strokeWidth={BAR} strokeLinecap="round" d={barsPath(previous, heights.slice(current.length), floor, -aside)} />
      <Path stroke={Colors.primary} strokeWidth={BAR} strokeLinecap="round" d={barsPath(current, heights, floor, aside)} />
    </Svg>
  );
}

const Labels = ({ columns, top, color }: { columns: readonly Column[]; top: number; color: string }) =>
  columns.map(({ x, label }, place) => (
    <Text key={place} numberOfLines={1} style={[styles.label, { top, left: x - LABEL / 2, color }]}>
      {label}
    </Text>
  ));

/** The bars on their grid, with the texts below them. */
export const Plot = ({ plan, width }: { plan: Plan; width: number }) => (
  <View style={{ width, height: CHART_HEIGHT }}>
    <Svg width={width} height={CHART_HEIGHT}>
      <Path
        stroke={Colors.grey7}
        strokeOpacity={0.3}
        strokeDasharray="10 6"
        d={plan.ticks
          .slice(1)
          .map(({ y }) => `M${INSETS.left} ${y}H${width - INSETS.right}`)
          .join('')}
      />
      <Path stroke={Colors.grey7} strokeOpacity={0.3} strokeDasharray="10 10" d={`M${INSETS.left} ${plan.floor}H${width - INSETS.right}`} />
    </Svg>
    <Bars plan={plan} width={width} />
    <Labels columns={plan.current} top={plan.floor + 3} color={Colors.black} />
    <Labels columns={plan.previous} top={plan.floor + 18} color={Colors.grey7} />
  </View>
);

/** Stays at the left edge while the bars are drawn aside: without it they say nothing. */
export const ValueAxis = ({ ticks }: { ticks: Plan['ticks'] }) => (
  <View aria-hidden style={styles.axis}>
    {ticks.map(({ y, text }) => (
      <Text key={text} numberOfLines={1} style={[styles.tick, { top: y - TEXT.lineHeight / 2 }]}>
        {text}
      </Text>
    ))}
  </View>
);

const LABEL = 44;
const TEXT = { ...Typography.bodyExtraSmall, lineHeight: 16 };

const styles = StyleSheet.create({
  label: { ...TEXT, position: 'absolute', width: LABEL, textAlign: 'center' },
  axis: { position: 'absolute', top: 0, left: 0, width: INSETS.left - 2, height: CHART_HEIGHT, backgroundColor: Colors.white, pointerEvents: 'none' },
  tick: { ...TEXT, position: 'absolute', left: 0, right: 6, textAlign: 'right', color: Colors.textGrey },
});
