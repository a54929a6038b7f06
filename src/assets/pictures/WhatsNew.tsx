import { Circle, G, Rect } from 'react-native-svg';
import { Bars } from './parts/Bars';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Coin } from './parts/Coin';
import { Shirt } from './parts/Goods';
import { Mark } from './parts/Mark';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';

/** Something new in the app: fresh cards rise from the phone. It fills its frame to the edges, whatever the frame's shape. */
export const WhatsNew = (props: PictureProps) => (
  <Canvas field={[358, 160]} fills {...props}>
    <Rect x={-200} y={-200} width={760} height={560} fill={paint.mist} />
    <Circle cx={179} cy={120} r={132} fill={paint.ground} />
    <Circle cx={179} cy={120} r={92} fill={paint.white} opacity={0.6} />
    <Phone x={134} y={22} width={90} height={170} screen={paint.green}>
      <G transform="translate(25 44) scale(.84)">
        <Mark />
      </G>
    </Phone>
    <Card x={52} y={44} width={96} height={58} turn={-6}>
      <Rect x={10} y={10} width={38} height={38} rx={8} fill={paint.cream} />
      <Shirt x={29} y={29} />
      <Rect x={56} y={18} width={30} height={6} rx={3} fill={paint.mint} />
      <Rect x={56} y={31} width={20} height={6} rx={3} fill={paint.green} />
    </Card>
    <Card x={212} y={60} width={88} height={62} turn={6}>
      <Bars x={17} y={47} step={18} width={9} heights={[7, 14, 21, 30]} />
    </Card>
    <Coin x={112} y={122} r={15} />
    <Sparkle x={252} y={34} size={15} color={paint.amber} />
    <Sparkle x={278} y={22} size={7} color={paint.clay} />
    <Sparkle x={44} y={118} size={8} color={paint.fresh} />
    <Sparkle x={318} y={104} size={9} color={paint.sage} />
    <Sparkle x={106} y={26} size={8} color={paint.clay} />
  </Canvas>
);
