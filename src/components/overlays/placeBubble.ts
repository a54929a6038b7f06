export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

interface BubblePlace {
  left: number;
  top: number;
  /** The edge that the arrow stands on; none when the bubble had to be laid over what it explains. */
  arrowSide?: 'top' | 'bottom';
  /** Where on that edge its tip is. */
  arrowAt: number;
}

const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));
/** The arrow keeps clear of the bubble's round corners. */
const CORNER = 20;

/** Puts a bubble below or above its target, on the other side where it doesn't fit, and always whole into the area. */
export function placeBubble(target: Box, size: { width: number; height: number }, area: Box, wanted: 'top' | 'bottom', gap: number): BubblePlace {
  const below = target.top + target.height + gap;
  const above = target.top - gap - size.height;
  const fits = { bottom: below + size.height <= area.top + area.height, top: above >= area.top };
  const side = fits[wanted] ? wanted : fits.top ? 'top' : fits.bottom ? 'bottom' : wanted;
  const middle = target.left + target.width / 2;
  const left = clamp(middle - size.width / 2, area.left, area.left + area.width - size.width);
  return {
    left,
    top: clamp(side === 'bottom' ? below : above, area.top, Math.max(area.top, area.top + area.height - size.height)),
    arrowSide: fits[side] ? (side === 'bottom' ? 'top' : 'bottom') : undefined,
    arrowAt: clamp(middle - left, CORNER, size.width - CORNER),
  };
}
