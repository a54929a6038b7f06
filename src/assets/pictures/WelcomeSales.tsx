import { Circle, G, Path, Rect } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Bars } from './parts/Bars';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Coin } from './parts/Coin';
import { Tote } from './parts/Goods';
import { Mark } from './parts/Mark';
import { paint } from './parts/paint';
import { Parcel } from './parts/Parcel';
import { Person } from './parts/Person';

/** A merchant at her counter, phone in hand, with the sales rising beside her. */
export const WelcomeSales = (props: PictureProps) => (
  <Canvas field={[280, 250]} {...props}>
    <Backdrop x={140} y={228} />
    <Card x={30} y={50} width={94} height={76}>
      <Bars x={18} y={60} step={19} width={9} heights={[6, 11, 17, 25]} />
      <Path stroke={paint.clay} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" d="M17 36l19-7 17-3L75 13M65.5 12.5H75.5v9.5" />
    </Card>
    <Person x={158} y={110} scale={1.25} skin="cocoa" top={paint.fresh} wrapped phone />
    <Rect x={44} y={178} width={192} height={12} rx={5} fill={paint.deep} />
    <Path fill={paint.green} d="M54 190h172v34a4 4 0 0 1-4 4H58a4 4 0 0 1-4-4Z" />
    <Path fill={paint.shade} d="M54 190h172v5H54Z" />
    <G transform="translate(126 197) scale(.58)">
      <Mark />
    </G>
    <Parcel x={82} y={178} scale={0.95} />
    <Tote x={216} y={164} scale={1.3} />
    <Coin x={224} y={84} r={17} />
    <Circle cx={204} cy={50} r={5} fill={paint.mint} />
  </Canvas>
);
