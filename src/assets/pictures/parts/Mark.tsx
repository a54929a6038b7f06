import { Path } from 'react-native-svg';
import { Colors } from '@/theme/colors';
import { paint } from './paint';

const half = 'M15.250 11H37v1.500c0 4-1.500 6.800-4.500 9.200L23.900 28.600V19.500H15.250a4.250 4.250 0 0 1 0-8.500z';

/** The sign's letter, on a field of 48 by 48: two like halves, one turned, that make a Z. */
export const Mark = ({ color = paint.white, second = Colors.primaryLightest }: { color?: string; second?: string }) => (
  <>
    <Path fill={color} d={half} />
    <Path fill={second} d={half} transform="rotate(180 24 24)" />
  </>
);
