import { Path } from 'react-native-svg';
import { Colors } from '@/theme/colors';
import { paint } from './paint';

const half = 'M15.25 11H37v1.5c0 4-1.5 6.8-4.5 9.2L23.9 28.6V19.5H15.25a4.25 4.25 0 0 1 0-8.5z';

/** The sign's letter, on a field of 48 by 48: two like halves, one turned, that make a Z. */
export const Mark = ({ color = paint.white, second = Colors.primaryLightest }: { color?: string; second?: string }) => (
  <>
    <Path fill={color} d={half} />
    <Path fill={second} d={half} transform="rotate(180 24 24)" />
  </>
);
