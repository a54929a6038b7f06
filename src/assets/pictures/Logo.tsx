import { G, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Mark } from './parts/Mark';
import { paint } from './parts/paint';

interface LogoProps extends PictureProps { /** For dark grounds: white letters, and no tile behind the sign. */ light?: boolean }

/** The app's sign with its name beside it. */
export const Logo = ({ light = false, ...size }: LogoProps) => (
  <Canvas field={[148, 48]} {...size}>
    {light ? null : <Rect width={48} height={48} rx={13} fill={paint.green} />}
    <Mark />
    <G stroke={light ? paint.white : paint.deep} strokeWidth={4.8} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M62.500 14.500h14L62.500 33.500h14.500" />
      <Path d="M97 20.500v13M97 27a6.500 6.500 0 1 0-13 0 6.500 6.500 0 0 0 13 0" />
      <Path d="M104.500 20.500l5.800 13 5.800-13" />
      <Path d="M123.500 13v20.500" />
      <Path d="M144 27a6.500 6.500 0 1 0-13 0 6.500 6.500 0 0 0 13 0" />
    </G>
  </Canvas>
);
