import { Circle, G, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';

/** An update for the phone, made for a green ground. */
export const UpdateCard = (props: PictureProps) => (
  <Canvas field={[88, 80]} {...props}>
    <Circle cx={46} cy={42} r={36} fill={paint.shine} />
    <G transform="translate(27 8) rotate(6) scale(.52)">
      <Phone x={0} y={0} width={76} height={126} />
    </G>
    <Circle cx={43.5} cy={42} r={12} fill={paint.fresh} />
    <Path stroke={paint.white} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" d="M43.5 47.5v-11M38.5 41l5-5 5 5" />
    <Sparkle x={76} y={22} size={8} />
    <Sparkle x={14} y={26} size={5} color={paint.white} />
    <Sparkle x={76} y={60} size={5} color={paint.amber} />
  </Canvas>
);
