import { DOUBLE_PRESS_MS } from '@/constants/values';

interface Place {
  x: number;
  y: number;
}

/**
 * Counts what the merchant does. A button pressed again in a moment was pressed twice by one trembling finger, unless something was
 * typed or touched elsewhere in between.
 */
let deeds = 0;
let lastPlace: Place = { x: 0, y: 0 };

/** As far as a finger strays between the two halves of a double tap. */
const SAME_SPOT = 40;
export const isSameSpot = (one: Place, other: Place) => Math.hypot(one.x - other.x, one.y - other.y) < SAME_SPOT;

export const noteTyping = () => {
  deeds += 1;
};
/** `count` is 1 for a click that a browser counts as none of a double click's. */
export function noteTouch({ count, ...place }: Place & { count?: number }) {
  if (count === 1 || !isSameSpot(place, lastPlace)) deeds += 1;
  lastPlace = place;
}

export type Deed = ReturnType<typeof endOfDeed>;
/** Of what a press did, at its end: the second half of a double tap must not do it again. */
export const endOfDeed = () => ({ at: Date.now(), deeds });
export const isDoublePress = (last: Deed | undefined) => last !== undefined && last.deeds === deeds && Date.now() - last.at < DOUBLE_PRESS_MS;
