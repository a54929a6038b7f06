/*
 * Draws a flat ellipse whose height follows its width: rx 80 gives ry 5, while 32 stops at 3.
 */
import { Ellipse } from 'react-native-svg';
import { paint } from './paint';

interface GroundProps { x: number; y: number; rx: number; color?: string }

/** The soft shadow under whatever stands. */
export const Ground = ({ x, y, rx, color = paint.mint }: GroundProps) => <Ellipse cx={x} cy={y} rx={rx} ry={Math.max(3, rx / 16)} fill={color} />;
