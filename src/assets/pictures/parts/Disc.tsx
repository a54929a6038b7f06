import { Circle } from 'react-native-svg';
import { paint } from './paint';

/** The ground of a small picture, on a field of 60 by 60. */
export const Disc = () => <Circle cx={30} cy={30} r={29} fill={paint.ground} />;
