import { Circle } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { Rocket } from './parts/Rocket';
import { Sparkle } from './parts/Sparkle';

/** A newer app is in the store: a rocket leaves the phone. */
export const StoreUpdate = (props: PictureProps) => (
  <Canvas field={[220, 200]} {...props}>
    <Backdrop x={110} y={184} scale={0.8} />
    <Phone x={68} y={44} width={84} height={140} screen={paint.mist} />
    <Circle cx={110} cy={108} r={30} fill={paint.white} />
    <Rocket x={116} y={88} scale={0.95} turn={24} />
    <Sparkle x={58} y={62} size={11} color={paint.amber} />
    <Sparkle x={176} y={104} size={9} color={paint.clay} />
    <Sparkle x={40} y={104} size={7} color={paint.sage} />
    <Circle cx={178} cy={66} r={4} fill={paint.sun} />
  </Canvas>
);
