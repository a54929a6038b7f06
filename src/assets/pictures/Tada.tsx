import { Circle, G, Path } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Sparkle } from './parts/Sparkle';

/** A party popper that goes off. */
export const Tada = (props: PictureProps) => (
  <Canvas field={[213, 213]} {...props}>
    <Backdrop x={106} y={194} scale={0.78} />
    <G transform="translate(62 182) rotate(40)">
      <Path fill={paint.green} d="M-8-6L-30-92H30L8-6A8.3 8.3 0 0 1-8-6Z" />
      <Path fill={paint.sun} d="M-14.1-30L-19.2-50 23.5-67 18.4-47ZM-24.3-70l-4.1-16L16-92H30l-1.5 6Z" />
      <Path fill={paint.shade} d="M-8-6A8.3 8.3 0 0 0 8-6L30-92H12C10-50 4-22-8-6Z" />
      <Path fill={paint.deep} d="M-30-92a30 9 0 0 1 60 0 30 9 0 0 1-60 0Z" />
    </G>
    <G strokeLinecap="round">
      <Path stroke={paint.fresh} strokeWidth={6} d="M112 96c-4-16 10-20 6-34s8-18 4-30" />
      <Path stroke={paint.clay} strokeWidth={6} d="M138 122c14 4 18-8 32-4s16-6 24-2" />
      <Path stroke={paint.green} strokeWidth={6} d="M132 100c12-4 10-16 22-20s10-16 20-20" />
      <Path stroke={paint.sun} strokeWidth={7} d="M92 62l-4-8M158 52l5-7M186 84l7-3M150 146l8 3M140 40v.01" />
      <Path stroke={paint.sage} strokeWidth={7} d="M78 84l-7-5M104 38v.01M176 140l6 4M196 102v.01" />
    </G>
    <Circle cx={146} cy={58} r={5} fill={paint.clay} />
    <Sparkle x={66} y={52} size={13} />
    <Sparkle x={176} y={36} size={10} color={paint.clay} />
  </Canvas>
);
