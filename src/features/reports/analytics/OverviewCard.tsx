import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NO_FIGURE } from '@/components/display/StatCard';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { capitalizeWord } from '@/utils/text';
import { CARD_MARGIN, getOverviewWidth } from '../logic/figures';
import { readSummary } from '../logic/readDataset';

const PADDING = 12;
const { fontSize: LARGE } = Typography.header1;

/** One figure of the period, and how it has changed. One that could not be had is still called by its name. */
export function OverviewCard({ dataset, data }: { dataset: string; data: unknown }) {
  const { title, value: known, isFalling, change } = readSummary(data);
  const value = known || NO_FIGURE;
  const width = getOverviewWidth(useWindowDimensions().width);
  const color = isFalling ? Colors.red : Colors.primary;
  // A digit is hardly wider than half its height; no amount may be cut.
  const fontSize = Math.min(LARGE, (width - 2 * PADDING) / (0.54 * value.length || 1));
  return (
    <View style={[styles.card, { width }]}>
      <Text numberOfLines={1} style={styles.title}>
        {title || capitalizeWord(dataset.replaceAll('_', ' '))}
      </Text>
      <Text numberOfLines={1} style={[styles.value, { fontSize }]}>
        {value}
      </Text>
      {change ? (
        <View style={styles.change}>
          <Icon name={isFalling ? 'trend-down' : 'trend-up'} size={14} color={color} />
          <Text numberOfLines={2} style={[styles.changeText, { color }]}>
            {change}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

export const cardLook = {
  margin: CARD_MARGIN,
  padding: PADDING,
  minHeight: 96,
  borderWidth: 1,
  borderRadius: 8,
  borderColor: Colors.borderGrey,
  backgroundColor: Colors.white,
} as const;

const styles = StyleSheet.create({
  card: cardLook,
  title: { ...Typography.bodyMedium, color: Colors.textGrey },
  value: Typography.header1,
  change: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  changeText: { ...Typography.bodySmallMedium, flexShrink: 1 },
});
