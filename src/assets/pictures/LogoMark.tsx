import { Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Mark } from './parts/Mark';
import { paint } from './parts/paint';

/** The app's sign on its green tile. */
export const LogoMark = (props: PictureProps) => (
  <Canvas field={[48, 48]} {...props}>
    <Rect width={48} height={48} rx={13} fill={paint.green} />
    <Mark />
  </Canvas>
);
