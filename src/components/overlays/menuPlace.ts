export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}
interface Size {
  width: number;
  height: number;
}

/** Free around a menu. */
const EDGE = 8;
const GAP = 4;

/** Where a menu stands in the window: under its anchor, or above it where there is no room below, and never over an edge. */
export function menuPlace(anchor: Frame, menu: Size, window: Size): { left: number; top: number } {
  const below = anchor.y + anchor.height + GAP;
  const above = anchor.y - GAP - menu.height;
  const top = below + menu.height <= window.height - EDGE || above < EDGE ? below : above;
  return {
    left: Math.max(EDGE, Math.min(anchor.x, window.width - EDGE - menu.width)),
    top: Math.max(EDGE, Math.min(top, window.height - EDGE - menu.height)),
  };
}
