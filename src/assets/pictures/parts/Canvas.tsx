import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

export interface PictureProps { width?: number; height?: number }

interface CanvasProps extends PictureProps {
  /** Width and height of the field that the picture is drawn on; also its size when none is given. */
  field: readonly [number, number];
  children: ReactNode;
}

/** What every picture is drawn on. Pictures only accompany a text, so screen readers pass them over. */
export const Canvas = ({ field: [across, down], width = across, height = down, children }: CanvasProps) => (
  <Svg width={width} height={height} viewBox={`0 0 ${across} ${down}`} fill="none" aria-hidden>{children}</Svg>
);
