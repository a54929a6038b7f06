import { Circle, Path, Rect } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Rocket } from './parts/Rocket';
import { Sparkle } from './parts/Sparkle';

/** A web page from which a rocket rises. */
export const WebsiteLaunched = (props: PictureProps) => (
  <Canvas field={[238, 200]} {...props}>
    <Backdrop x={119} y={186} scale={0.84} />
    <Rect x={42} y={92} width={154} height={94} rx={12} fill={paint.white} />
    <Path fill={paint.deep} d="M54 92h130a12 12 0 0 1 12 12v10H42v-10a12 12 0 0 1 12-12Z" />
    <Circle cx={54} cy={103} r={3} fill={paint.clay} />
    <Circle cx={64} cy={103} r={3} fill={paint.sun} />
    <Circle cx={74} cy={103} r={3} fill={paint.fresh} />
    <Rect x={54} y={126} width={36} height={30} rx={6} fill={paint.mist} />
    <Rect x={148} y={126} width={36} height={30} rx={6} fill={paint.mist} />
    <Path stroke={paint.mint} strokeWidth={5} strokeLinecap="round" d="M57 166h24M151 166h24" />
    <Path fill={paint.mist} d="M84 186c-2-13 9-20 17-16 2-12 34-12 36 0 8-4 19 3 17 16Z" />
    <Rocket x={119} y={74} />
    <Sparkle x={62} y={52} size={10} />
    <Sparkle x={180} y={40} size={12} color={paint.amber} />
    <Sparkle x={174} y={72} size={6} color={paint.clay} />
    <Circle cx={76} cy={76} r={3.5} fill={paint.sage} />
  </Canvas>
);
