import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { CardReader } from './parts/CardReader';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';
import { Tick } from './parts/Tick';

/** A transfer has come to the terminal, and a phone tells of it at once. Made for a green ground. */
export const TerminalWelcome = (props: PictureProps) => (
  <Canvas field={[340, 280]} {...props}>
    <Circle cx={170} cy={146} r={126} fill={paint.shine} />
    <Circle cx={170} cy={146} r={92} fill={paint.shine} />
    <Rect x={52} y={252} width={236} height={10} rx={5} fill={paint.shade} />
    <Phone x={184} y={56} width={104} height={198} screen={paint.ground}>
      <Path stroke={paint.mint} strokeWidth={6} strokeLinecap="round" d="M20 132h44M20 150h62M20 168h34" />
    </Phone>
    <CardReader x={62} y={66} scale={1.46} />
    <Card x={170} y={92} width={146} height={62} r={12}>
      <Tick x={25} y={31} r={12} />
      <Path stroke={paint.green} strokeWidth={6} strokeLinecap="round" d="M50 23h48" />
      <Path stroke={paint.mint} strokeWidth={6} strokeLinecap="round" d="M50 40h76" />
    </Card>
    <G transform="rotate(-8 48 206)">
      <Coin x={48} y={206} r={20} />
    </G>
    <Coin x={308} y={222} r={15} />
    <Sparkle x={48} y={76} size={13} />
    <Sparkle x={296} y={62} size={10} color={paint.white} />
    <Sparkle x={26} y={136} size={7} color={paint.white} />
  </Canvas>
);
