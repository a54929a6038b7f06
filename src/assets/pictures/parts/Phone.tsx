import type { ReactNode } from 'react';
import { G, Rect } from 'react-native-svg';
import { paint } from './paint';

interface PhoneProps {
  x: number;
  y: number;
  width?: number;
  height?: number;
  screen?: string;
  children?: ReactNode;
}

/** A phone whose upper left corner is x, y. What it shows is drawn from there too; 5 on each side are its frame. */
export const Phone = ({ x, y, width = 80, height = 150, screen = paint.white, children }: PhoneProps) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect width={width} height={height} rx={14} fill={paint.deep} />
    <Rect x={4} y={4} width={width - 8} height={height - 8} rx={10.5} fill={screen} />
    {children}
    <Rect x={width / 2 - 9} y={8} width={18} height={4} rx={2} fill={paint.deep} />
  </G>
);
