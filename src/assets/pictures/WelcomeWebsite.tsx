import { Circle, G, Path, Rect } from 'react-native-svg';
import { Awning } from './parts/Awning';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Jar, Shirt, Tote } from './parts/Goods';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { Sprig } from './parts/Sprig';

/** A web shop: its page in a window, and the same page on a phone. */
export const WelcomeWebsite = (props: PictureProps) => (
  <Canvas field={[280, 250]} {...props}>
    <Backdrop x={140} y={228} />
    <Rect x={44} y={48} width={186} height={178} rx={14} fill={paint.white} />
    <Path fill={paint.mist} d="M58 48h158a14 14 0 0 1 14 14v14H44V62a14 14 0 0 1 14-14Z" />
    <Circle cx={56} cy={60} r={3} fill={paint.clay} />
    <Circle cx={66} cy={60} r={3} fill={paint.sun} />
    <Circle cx={76} cy={60} r={3} fill={paint.fresh} />
    <Rect x={92} y={55.5} width={96} height={9} rx={4.5} fill={paint.white} />
    <Sprig x={36} y={227} scale={1.25} turn={-8} />
    <Awning x={38} y={76} stripes={11} stripe={18} drop={18} />
    {[60, 114].map((left) => (
      <G key={left}>
        <Rect x={left} y={126} width={46} height={50} rx={8} fill={paint.ground} />
        <Rect x={left} y={183} width={30} height={5} rx={2.5} fill={paint.mint} />
        <Rect x={left} y={193} width={20} height={5} rx={2.5} fill={paint.green} />
      </G>
    ))}
    <Shirt x={83} y={151} scale={1.2} />
    <Tote x={137} y={151} scale={1.2} />
    <Phone x={178} y={102} width={70} height={128}>
      <Rect x={11} y={42} width={48} height={44} rx={8} fill={paint.cream} />
      <Jar x={35} y={64} scale={1.3} />
      <Rect x={11} y={92} width={30} height={5} rx={2.5} fill={paint.mint} />
      <Rect x={11} y={103} width={48} height={14} rx={7} fill={paint.green} />
      <Awning x={4} y={20} stripes={5} stripe={12.4} drop={8} />
    </Phone>
  </Canvas>
);
