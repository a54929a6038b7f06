import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

export interface PictureProps {
  width?: number | string;
  height?: number | string;
}

interface CanvasProps extends PictureProps {
  /** Width and height of the field that the picture is drawn on; also its size when none is given. */
  field: readonly [number, number];
  /** Covers a frame of another shape whole, cut at two edges, instead of fitting into it. */
  fills?: boolean;
  children: ReactNode;
}

/** What every picture is drawn on. Pictures only accompany a text, so screen readers pass them over. */
export const Canvas = ({ field: [across, down], fills = false, width = across, height = down, children }: CanvasProps) => (
  <Svg width={width} height={height} viewBox={`0 0 ${across} ${down}`} preserveAspectRatio={`xMidYMid ${fills ? 'slice' : 'meet'}`} fill="none" aria-hidden>
    {children}
  </Svg>
);
