import { G, Path } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Mark } from './parts/Mark';
import { paint } from './parts/paint';
import { Phone } from './parts/Phone';
import { Sprig } from './parts/Sprig';

/** The update is being put in place. */
export const UpdateProgress = (props: PictureProps) => (
  <Canvas field={[220, 200]} {...props}>
    <Backdrop x={110} y={184} scale={0.8} />
    <Sprig x={176} y={184} turn={8} />
    <Phone x={66} y={26} width={88} height={158}>
      <Path stroke={paint.green} strokeWidth={6} strokeLinecap="round" strokeLinejoin="round" d="M19 68a26 26 0 0 1 44-17M65 39v13H52" />
      <Path stroke={paint.sage} strokeWidth={6} strokeLinecap="round" strokeLinejoin="round" d="M69 72a26 26 0 0 1-44 17M23 101V88h13" />
      <G transform="translate(28 54) scale(.67)">
        <Mark color={paint.deep} second={paint.fresh} />
      </G>
      <Path stroke={paint.mist} strokeWidth={8} strokeLinecap="round" d="M20 126h48" />
      <Path stroke={paint.amber} strokeWidth={8} strokeLinecap="round" d="M20 126h28" />
    </Phone>
  </Canvas>
);
