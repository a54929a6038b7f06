import { Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** A folder with a sheet in it. */
export const EmptyCollections = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Path fill={paint.dark} d="M12 19a3 3 0 0 1 3-3h9a3 3 0 0 1 2.3 1.1L29 20h16a3 3 0 0 1 3 3v20H12Z" />
    <Rect x={17} y={22} width={26} height={18} rx={2} fill={paint.white} />
    <Path stroke={paint.mint} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" d="M21 26.5h12" />
    <Path fill={paint.green} d="M11 30a2.5 2.5 0 0 1 2.5-2.5h33A2.5 2.5 0 0 1 49 30l-1.3 14.3A3 3 0 0 1 44.7 47H15.3a3 3 0 0 1-3-2.7Z" />
    <Path stroke={paint.shine} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" d="M18 40.5h9" />
  </Canvas>
);
