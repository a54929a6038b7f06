import { Circle, Path } from 'react-native-svg';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { Disc } from './parts/Disc';
import { paint } from './parts/paint';

/** The certificate of a registered company, with its seal. */
export const CompanyPaper = (props: PictureProps) => (
  <Canvas field={[60, 60]} {...props}>
    <Disc />
    <Card x={15} y={10} width={30} height={38} r={3}>
      <Path stroke={paint.green} strokeWidth={2.4} strokeLinecap="round" d="M8 7.5h14" />
      <Path stroke={paint.mint} strokeWidth={2} strokeLinecap="round" d="M6 14h18M6 19h18M6 24h9" />
    </Card>
    <Path fill={paint.clay} d="M37 40l-3 12 5.5-3 5.5 3-3-12Z" />
    <Circle cx={39.5} cy={38} r={7} fill={paint.amber} />
    <Circle cx={39.5} cy={38} r={4} fill={paint.sun} />
  </Canvas>
);
