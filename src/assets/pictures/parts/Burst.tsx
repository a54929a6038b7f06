import { G, Path } from 'react-native-svg';
import { paint } from './paint';

/** Three short rays above x, y. */
export const Burst = ({ x, y, r = 30 }: { x: number; y: number; r?: number }) => (
  <G transform={`translate(${x} ${y}) scale(${r / 30})`}>
    <Path stroke={paint.sun} strokeWidth={4} strokeLinecap="round" d="M0-30v-8M21-21l5.5-5.5M-21-21l-5.5-5.5" />
  </G>
);
