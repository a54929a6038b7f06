import { G, Path } from 'react-native-svg';
import { Awning } from './parts/Awning';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Pin } from './parts/Pin';

/** A map with several branches; one of them stands out. */
export const ChooseLocation = (props: PictureProps) => (
  <Canvas field={[200, 150]} {...props}>
    <Backdrop x={100} y={138} scale={0.64} />
    <Path fill={paint.white} d="M28 76a3 3 0 0 1 1.9-2.8L64 60v66l-32 12.5a3 3 0 0 1-4-2.8ZM100 74l36-14v66l-36 14Z" />
    <Path fill={paint.mist} d="M64 60l36 14v66l-36-14ZM136 60l34.1 13.2a3 3 0 0 1 1.9 2.8v59.7a3 3 0 0 1-4 2.8L136 126Z" />
    <Path stroke={paint.mint} strokeWidth={5} strokeLinejoin="round" d="M30.5 103L64 90l36 14 36-14 33.5 13M82 67v66M118 67v66" />
    <Path stroke={paint.clay} strokeWidth={3} strokeLinecap="round" strokeDasharray="1 7" d="M48 120c16 8 32 8 52 0s36-12 54-4" />
    <Pin x={48} y={118} scale={0.8} color={paint.fresh} />
    <Pin x={154} y={113} scale={0.8} color={paint.fresh} />
    <Path fill={paint.green} d="M100 112C80 88 68 73 68 56a32 32 0 1 1 64 0C132 73 120 88 100 112Z" />
    <Path fill={paint.shade} d="M100 112C120 88 132 73 132 56A32 32 0 0 0 112 26.3C122 50 118 84 100 112Z" />
    <Path fill={paint.white} d="M100 34a22 22 0 1 0 0 44 22 22 0 0 0 0-44Z" />
    <G transform="translate(87 51)">
      <Path fill={paint.mint} d="M2 2H24V17a1.5 1.5 0 0 1-1.5 1.5H3.5A1.5 1.5 0 0 1 2 17Z" />
      <Path fill={paint.deep} d="M14 11h6v7.5h-6Z" />
      <Awning x={0} y={-1} stripes={5} stripe={5.2} drop={4} />
    </G>
  </Canvas>
);
