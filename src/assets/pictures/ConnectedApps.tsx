import { Circle, Path } from 'react-native-svg';
import { Backdrop } from './parts/Backdrop';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Card } from './parts/Card';
import { paint } from './parts/paint';
import { Shop } from './parts/Shop';
import { Sparkle } from './parts/Sparkle';
import { Sprig } from './parts/Sprig';

/** A shop, joined to the services around it. */
export const ConnectedApps = (props: PictureProps) => (
  <Canvas field={[280, 210]} {...props}>
    <Backdrop x={140} y={194} scale={0.92} />
    <Path
      stroke={paint.sage}
      strokeWidth={3}
      strokeLinecap="round"
      strokeDasharray="1 8"
      d="M72 76C78 104 92 116 108 122M140 62V92M208 76C202 104 188 116 172 122"
    />
    <Card x={44} y={34} width={46} height={46} r={14}>
      <Path fill={paint.green} d="M15 13h16a5 5 0 0 1 5 5v8a5 5 0 0 1-5 5h-8l-6 5v-5h-2a5 5 0 0 1-5-5v-8a5 5 0 0 1 5-5Z" />
    </Card>
    <Card x={117} y={14} width={46} height={46} r={14}>
      <Circle cx={23} cy={23} r={11} stroke={paint.dark} strokeWidth={3} />
      <Path stroke={paint.dark} strokeWidth={2.5} d="M12 23h22M23 12c-7 7-7 15 0 22M23 12c7 7 7 15 0 22" />
    </Card>
    <Card x={190} y={34} width={46} height={46} r={14}>
      <Path fill={paint.amber} d="M10 16a4 4 0 0 1 4-4h18a4 4 0 0 1 4 4v14a4 4 0 0 1-4 4H14a4 4 0 0 1-4-4Z" />
      <Path fill={paint.deep} d="M10 18h26v5H10Z" />
    </Card>
    <Sprig x={66} y={194} turn={-6} />
    <Shop x={140} y={194} scale={0.96} />
    <Sparkle x={222} y={140} size={9} />
  </Canvas>
);
