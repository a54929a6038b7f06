import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';

/** A letter on its way out of a phone. */
export const InviteSent = (props: PictureProps) => (
  <Canvas field={[150, 150]} {...props}>
    <Circle cx={75} cy={75} r={70} fill={paint.ground} />
    <Phone x={45} y={26} width={60} height={104} screen={paint.mist} />
    <Path stroke={paint.sage} strokeWidth={4} strokeLinecap="round" d="M60 100h30M60 109h18" />
    <Rect x={34} y={52} width={64} height={40} rx={4} fill={paint.shade} transform="translate(0 3)" />
    <Rect x={34} y={52} width={64} height={40} rx={4} fill={paint.white} />
    <Path stroke={paint.green} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round" d="M38 57l28 20 28-20" />
    <Circle cx={101} cy={54} r={12} fill={paint.green} />
    <Path stroke={paint.white} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round" d="M95.5 54l4 4 7-8" />
    <Sparkle x={26} y={40} size={7} />
    <Sparkle x={122} y={92} size={6} color={paint.fresh} />
  </Canvas>
);
