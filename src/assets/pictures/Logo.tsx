import { G, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Mark } from './parts/Mark';
import { paint } from './parts/paint';

interface LogoProps extends PictureProps {
  /** For dark grounds: white letters, and no tile behind the sign. */ light?: boolean;
}

/** The app's sign with its name beside it. */
export const Logo = ({ light = false, ...size }: LogoProps) => (
  <Canvas field={[148, 48]} {...size}>
    {light ? null : <Rect width={48} height={48} rx={13} fill={paint.green} />}
    <G transform={light ? 'translate(-6.8 -8.4) scale(1.35)' : undefined}>
      <Mark />
    </G>
    <G stroke={light ? paint.white : paint.deep} strokeWidth={4.8} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M62.5 14.5h14L62.5 33.5h14.5" />
      <Path d="M97 20.5v13M97 27a6.5 6.5 0 1 0-13 0 6.5 6.5 0 0 0 13 0" />
      <Path d="M104.5 20.5l5.8 13 5.8-13" />
      <Path d="M123.5 13v20.5" />
      <Path d="M144 27a6.5 6.5 0 1 0-13 0 6.5 6.5 0 0 0 13 0" />
    </G>
  </Canvas>
);
