import { DOUBLE_PRESS_MS } from '@/constants/values';
import type { Press } from '@/platform/GestureRoot';
import { isSameSpot, noteTouch } from '@/utils/deeds';

interface Tap extends Press {
  screen: string;
  /** Where the control was that it pressed. */
  area?: DOMRect;
}

/** As far as the two halves of a slow finger's double tap lie apart. */
const DOUBLE_TAP_MS = 700;
/** How long a tap may take to show its effect before the next one is no longer its echo. */
const LONGEST_WAIT_MS = 1000;
const FRAME_MS = 16;

const isWithin = ({ left, right, top, bottom }: DOMRect, { x, y }: Press) => x >= left && x <= right && y >= top && y <= bottom;

/**
 * Whether this press meets a control that has come to where the first one's was: the next row has moved up, a link has come up over it, or the
 * control itself does something else now, which its name tells. A neighbour that was there all along is meant.
 */
function isReplaced({ control: first, area }: Tap, press: Press): boolean {
  const { control } = press;
  if (!first || !control) return false;
  if (control.node === first.node) return control.name !== first.name;
  return !first.place?.isConnected || (area !== undefined && isWithin(area, press));
}

/**
 * Finds the taps that come too late: the first tap of a double tap has brought up another screen, sheet or dialog, uncovered what lay below, or
 * put another control in the place of its own, and the second would press whatever lies there. A quick tap on another spot is meant, and one
 * on the same control. On a slow phone the other screen comes late, and a sheet takes its time to go, when the second finger is on its way
 * already: the time counts from then, for nobody reads a screen in a moment.
 */
export function spareTaps(currentScreen: () => string) {
  /** The last one that was not spare. */
  let last: Tap | undefined;
  /** Since when what is in front has not changed any more after it. */
  let changedAt: number | undefined;

  const watch = (tap: Tap, seen: string, end: number) => {
    if (tap !== last) return;
    const screen = currentScreen();
    if (screen !== seen) changedAt = Date.now();
    if (Date.now() < end) setTimeout(watch, FRAME_MS, tap, screen, end);
  };
  const isSpare = (press: Press, screen: string): boolean => {
    // The browser counts the clicks of a mouse that belong together: those of a script are single ones, however fast.
    if (!last || !isSameSpot(press, last) || (press.count ?? 2) < 2) return false;
    const passed = press.at - last.at;
    const isOther = last.screen !== screen;
    if (passed < DOUBLE_TAP_MS) return isOther || isReplaced(last, press);
    return isOther && passed < LONGEST_WAIT_MS && Date.now() - (changedAt ?? Date.now()) < DOUBLE_PRESS_MS;
  };
  return (press: Press): boolean => {
    noteTouch(press);
    const screen = currentScreen();
    if (isSpare(press, screen)) return true;
    last = { ...press, screen, area: press.control?.place?.getBoundingClientRect() };
    changedAt = undefined;
    watch(last, screen, Date.now() + LONGEST_WAIT_MS);
    return false;
  };
}
