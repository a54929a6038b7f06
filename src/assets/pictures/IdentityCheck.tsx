import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { PersonCard } from './parts/PersonCard';
import { Sparkle } from './parts/Sparkle';
import { Tick } from './parts/Tick';

/** An identity card is held against what a phone shows of it; made for a green ground. */
export const IdentityCheck = (props: PictureProps) => (
  <Canvas field={[300, 240]} {...props}>
    <Circle cx={150} cy={122} r={112} fill={paint.shine} />
    <Circle cx={150} cy={122} r={82} fill={paint.shine} />
    <Rect x={50} y={222} width={200} height={9} rx={4.5} fill={paint.shade} />
    <Phone x={104} y={28} width={104} height={196} screen={paint.ground}>
      <Circle cx={52} cy={52} r={19} fill={paint.mint} />
      <Path fill={paint.mint} d="M20 100c0-18 14-28 32-28s32 10 32 28Z" />
      <Path
        stroke={paint.green}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M18 36v-8a8 8 0 0 1 8-8h8M70 20h8a8 8 0 0 1 8 8v8M86 96v8a8 8 0 0 1-8 8h-8M34 112h-8a8 8 0 0 1-8-8v-8"
      />
    </Phone>
    <PersonCard x={40} y={134} scale={1.24} turn={-7} />
    <Tick x={206} y={76} r={21} />
    <Sparkle x={62} y={70} size={12} />
    <Sparkle x={246} y={128} size={8} color={paint.white} />
  </Canvas>
);
