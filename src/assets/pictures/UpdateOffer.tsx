import { Circle, G, Path } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Mark } from './parts/Mark';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';
import { Sprig } from './parts/Sprig';

/** An update is ready: an arrow points into the phone. */
export const UpdateOffer = (props: PictureProps) => (
  <Canvas field={[220, 200]} {...props}>
    <Backdrop x={110} y={184} scale={0.8} />
    <Sprig x={44} y={184} turn={-8} />
    <Phone x={66} y={26} width={88} height={158} screen={paint.green}>
      <G transform="translate(20 36)">
        <Mark />
      </G>
      <Path stroke={paint.shine} strokeWidth={6} strokeLinecap="round" d="M26 100h36M34 114h20" />
    </Phone>
    <Circle cx={156} cy={128} r={29} fill={paint.white} />
    <Circle cx={156} cy={128} r={24} fill={paint.amber} />
    <Path stroke={paint.white} strokeWidth={5.5} strokeLinecap="round" strokeLinejoin="round" d="M156 115v18M147.5 125.5l8.5 8.5 8.5-8.5M146 141h20" />
    <Sparkle x={172} y={60} size={12} />
    <Sparkle x={46} y={70} size={9} color={paint.clay} />
    <Sparkle x={188} y={84} size={6} color={paint.sage} />
  </Canvas>
);
