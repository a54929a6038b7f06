import { Path } from 'react-native-svg';
import { Burst } from './parts/Burst';
import { Canvas, type PictureProps } from './parts/Canvas';
import { Coin } from './parts/Coin';
import { paint } from './parts/paint';
import { Person } from './parts/Person';
import { Sparkle } from './parts/Sparkle';

/** Two merchants, one of whom has told the other; cut at their waists by the edge that it stands on. */
export const ReferralFriends = (props: PictureProps) => (
  <Canvas field={[240, 130]} {...props}>
    <Path fill={paint.mint} d="M18 130c0-62 44-104 102-104s102 42 102 104Z" />
    <Person x={78} y={76} scale={0.98} skin="chestnut" top={paint.clay} />
    <Person x={160} y={78} scale={1.02} skin="cocoa" top={paint.green} wrapped phone />
    <Coin x={119} y={44} r={15} />
    <Burst x={119} y={44} r={22} />
    <Coin x={28} y={62} r={10} />
    <Coin x={216} y={46} r={11} />
    <Sparkle x={44} y={30} size={9} />
    <Sparkle x={200} y={18} size={7} color={paint.clay} />
  </Canvas>
);
