import { Ellipse, G, Path } from 'react-native-svg';
import { paint } from './paint';

interface BackdropProps {
  x: number;
  y: number;
  scale?: number;
}

/** The light dome behind a scene, and the floor that the scene stands on; x, y is the floor's middle. The dome is 260 wide and 208 high. */
export const Backdrop = ({ x, y, scale = 1 }: BackdropProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Path fill={paint.ground} d="M0-208C74-208 128-168 130-104 131-56 108-22 80 0H-80C-108-22-131-55-130-104-128-168-74-208 0-208Z" />
    <Ellipse cx={0} cy={0} rx={120} ry={7.5} fill={paint.mint} />
  </G>
);
