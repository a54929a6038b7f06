import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { calculatePercentageValue } from '../../logic/figures';
import type { Share } from '../../logic/readDataset';
import { slicesOf } from '../../logic/slices';
import { useGlide } from '../useGlide';

interface PieProps {
  shares: readonly Share[];
  total: number;
  size: number;
}

/** From the middle to the texts. */
const TEXT_RADIUS = 40;
/** A smaller slice has no room for its percentage. */
const SMALLEST_NAMED = 5;

const Slices = ({ shares, total, size }: PieProps) => {
  const values = useGlide(
    shares.map(({ value }) => value),
    2000,
    1000,
  );
  return (
    <Svg width={size} height={size}>
      {slicesOf(values, total, size / 2, TEXT_RADIUS).map(({ path }, place) => (
        <Path key={place} fill={shares[place]?.color ?? Colors.grey} d={path} />
      ))}
    </Svg>
  );
};

export function Pie({ shares, total, size }: PieProps) {
  const slices = slicesOf(
    shares.map(({ value }) => value),
    total,
    size / 2,
    TEXT_RADIUS,
  );
  return (
    <View aria-hidden>
      <Slices shares={shares} total={total} size={size} />
      {shares.map(({ value }, place) => {
        const percentage = calculatePercentageValue(value, total, 0);
        const { x, y } = slices[place]!.text;
        if (percentage < SMALLEST_NAMED) return null;
        return (
          <Text key={place} style={[styles.text, { left: x - WIDTH / 2, top: y - styles.text.lineHeight / 2 }]}>
            {percentage}%
          </Text>
        );
      })}
    </View>
  );
}

const WIDTH = 40;
const styles = StyleSheet.create({
  text: { ...Typography.bodyExtraSmallSemiBold, position: 'absolute', width: WIDTH, textAlign: 'center', color: Colors.white },
});
