import { Circle, Path } from 'react-native-svg';
import { Bank } from './parts/Bank';
import { Canvas, type PictureProps } from './parts/Canvas';
import { paint } from './parts/paint';

const sign = 'M159 124a12 12 0 0 1 20.8 0l25 43.5a12 12 0 0 1-10.4 18H144.4a12 12 0 0 1-10.4-18Z';

/** A bank account that needs to be looked at. */
export const BankAttention = (props: PictureProps) => (
  <Canvas field={[230, 230]} {...props}>
    <Circle cx={115} cy={115} r={104} fill={paint.cream} />
    <Bank x={104} y={168} scale={1.42} />
    <Path fill={paint.shade} d={sign} transform="translate(0 6)" />
    <Path fill={paint.amber} stroke={paint.white} strokeWidth={5} d={sign} />
    <Path stroke={paint.white} strokeWidth={8} strokeLinecap="round" d="M169.4 139v18M169.4 170.5v.01" />
  </Canvas>
);
