import { StyleSheet, useWindowDimensions, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { Colors, Fonts, Typography } from '@/theme';
import { formatLargeNumber, hasAmount } from '@/utils/money';

export interface DashboardStat {
  title: string;
  /** The number for each period, such as "today" or "week". */
  stats?: Record<string, number | undefined> | null;
}

interface StatCardProps {
  /** Only the first one is shown. */
  stat?: readonly DashboardStat[] | null;
  currentTimeline: string;
  isFirstChild?: boolean;
  isLastChild?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  statValueStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The most that a quarter of a narrow phone holds at full size. */
const LONGEST = 5;
/** Stands for a figure that the app doesn't have: 0 would be one. */
export const NO_FIGURE = '–';

/** One number of the shop, four of which share a row. */
export function StatCard({ stat, currentTimeline, isFirstChild = false, isLastChild = false, containerStyle, statValueStyle, titleStyle }: StatCardProps) {
  const { width } = useWindowDimensions();
  const [first] = stat ?? [];
  if (!first) return null;
  const figure = first.stats?.[currentTimeline];
  const value = hasAmount(figure) ? formatLargeNumber(figure, 3) : NO_FIGURE;
  const fontSize = styles.value.fontSize * Math.min(1, LONGEST / value.length);
  return (
    <View style={[styles.tile, { width: width / 4 - 41 }, isFirstChild && styles.first, isLastChild && styles.last, containerStyle]}>
      <Text numberOfLines={1} style={[styles.value, { fontSize }, statValueStyle]}>
        {value}
      </Text>
      <Text numberOfLines={1} style={[styles.title, titleStyle]}>
        {first.title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, minHeight: 72, borderRadius: 8, padding: 4, marginLeft: 3, marginRight: 3, alignItems: 'center', justifyContent: 'center' },
  first: { marginLeft: 0 },
  last: { marginRight: 0 },
  value: { ...Typography.body, fontFamily: Fonts.CalibreSemiBold, lineHeight: 26, textAlign: 'center' },
  title: { ...Typography.bodySmall, fontSize: 12, color: Colors.accentDark, textAlign: 'center' },
});
