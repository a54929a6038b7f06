import { Path } from 'react-native-svg';
import { paint } from './paint';

interface BarsProps {
  x: number;
  y: number;
  step?: number;
  width?: number;
  heights: readonly number[];
}

/** Rising columns that stand on x, y; the last ones are in full colour. */
export const Bars = ({ x, y, step = 16, width = 8, heights }: BarsProps) => (
  <>
    {heights.map((height, index) => (
      <Path
        key={index}
        stroke={index < heights.length / 2 ? paint.mint : paint.green}
        strokeWidth={width}
        strokeLinecap="round"
        d={`M${x + index * step} ${y}v${-height}`}
      />
    ))}
  </>
);
