import { Circle, G, Path, Rect } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Bars } from './parts/Bars';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Coin } from './parts/Coin';
import { Mark } from './parts/Mark';
import { paint } from './parts/paint';
import { Parcel } from './parts/Parcel';
import { Phone } from './parts/Phone';
import { Sprig } from './parts/Sprig';

/** The whole business on one phone: stock, money, figures and messages around it. */
export const WelcomeAllInOne = (props: PictureProps) => (
  <Canvas field={[280, 250]} {...props}>
    <Backdrop x={140} y={228} />
    <Sprig x={222} y={228} scale={1.25} turn={10} />
    <Phone x={92} y={26} width={96} height={202} screen={paint.green}>
      <G transform="translate(10 18) scale(.55)">
        <Mark />
      </G>
      <Rect x={15} y={52} width={42} height={6} rx={3} fill={paint.shine} />
      <Rect x={15} y={62} width={26} height={5} rx={2.5} fill={paint.shine} />
      <Path fill={paint.white} d="M14 76h68a10 10 0 0 1 10 10v101.5a10.5 10.5 0 0 1-10.5 10.5h-67A10.5 10.5 0 0 1 4 187.5V86a10 10 0 0 1 10-10Z" />
      <Rect x={12} y={84} width={34} height={34} rx={8} fill={paint.ground} />
      <Rect x={50} y={84} width={34} height={34} rx={8} fill={paint.cream} />
      <Rect x={12} y={122} width={34} height={34} rx={8} fill={paint.cream} />
      <Rect x={50} y={122} width={34} height={34} rx={8} fill={paint.ground} />
      <Path
        stroke={paint.green}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M22 108v-6M29 108V94M36 108v-9M60 134h14M60 139.5h14M60 145h8"
      />
      <Path
        stroke={paint.clay}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M60 98h14v9H60ZM62.5 98l2-4h5l2 4M23.5 145l11-12M24 134v.01M34 144v.01"
      />
      <Rect x={12} y={162} width={72} height={28} rx={8} fill={paint.mist} />
      <Circle cx={26} cy={176} r={6.5} fill={paint.sage} />
      <Rect x={38} y={170} width={36} height={4.5} rx={2.25} fill={paint.white} />
      <Rect x={38} y={178} width={22} height={4.5} rx={2.25} fill={paint.white} />
    </Phone>
    <Card x={176} y={56} width={80} height={58}>
      <Bars x={16} y={43} heights={[7, 13, 20, 28]} />
    </Card>
    <G transform="translate(26 66)">
      <Path fill={paint.fresh} d="M14 0h44a14 14 0 0 1 14 14v14a14 14 0 0 1-14 14H34L22 53V42h-8A14 14 0 0 1 0 28V14A14 14 0 0 1 14 0Z" />
      <Path stroke={paint.white} strokeWidth={4.5} strokeLinecap="round" d="M17 16h36M17 26h20" />
    </G>
    <Parcel x={62} y={228} scale={1.3} />
    <Coin x={202} y={148} r={17} />
  </Canvas>
);
