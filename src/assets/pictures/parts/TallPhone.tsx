import type { ReactNode } from 'react';
import { Rect } from 'react-native-svg';
import { Awning } from './Awning';
import { Canvas, type PictureProps } from './Canvas';
import { paint } from './paint';

/** A phone that fills its picture, with the shop's website on it. What the page holds is drawn between 30 and 300 across, from 130 to 640 down. */
export const TallPhone = ({ children, ...props }: PictureProps & { children: ReactNode }) => (
  <Canvas field={[330, 667]} {...props}>
    <Rect width={330} height={667} rx={44} fill={paint.deep} />
    <Rect x={11} y={11} width={308} height={645} rx={34} fill={paint.white} />
    <Rect x={120} y={24} width={90} height={18} rx={9} fill={paint.deep} />
    <Awning x={11} y={64} stripes={11} stripe={28} drop={22} />
    {children}
  </Canvas>
);
