import { DOUBLE_PRESS_MS } from '@/constants/values';
import type { Press } from '@/platform/GestureRoot';
import { isSameSpot, noteTouch } from '@/utils/deeds';

interface Tap extends Press {
  screen: string;
  isSpare: boolean;
}

/** How long a tap may take to show its effect before the next one is no longer its echo. */
const LONGEST_WAIT_MS = 1000;
const FRAME_MS = 16;

/**
 * Finds the taps that come too late: the first tap of a double tap has brought up another screen, sheet or dialog, or uncovered what lay below, and
 * the second would press whatever lies there. A quick tap on another spot is meant. On a slow phone the other screen comes late, and a sheet
 * takes its time to go, when the second finger is on its way already: the time counts from then, for nobody reads a screen in a moment.
 */
export function spareTaps(currentScreen: () => string) {
  let last: Tap | undefined;
  /** Since when what is in front has not changed any more after the last tap. */
  let changedAt: number | undefined;

  const watch = (tap: Tap, seen: string, end: number) => {
    if (tap !== last) return;
    const screen = currentScreen();
    if (screen !== seen) changedAt = Date.now();
    if (Date.now() < end) setTimeout(watch, FRAME_MS, tap, screen, end);
  };
  return (press: Press): boolean => {
    noteTouch(press);
    const screen = currentScreen();
    const isOther = last !== undefined && last.screen !== screen;
    const isQuick = last !== undefined && press.at - last.at < DOUBLE_PRESS_MS;
    const isUnread = isOther && press.at - last!.at < LONGEST_WAIT_MS && Date.now() - (changedAt ?? Date.now()) < DOUBLE_PRESS_MS;
    const isSpare = last !== undefined && isSameSpot(press, last) && (isQuick ? last.isSpare || isOther : isUnread);
    last = { ...press, screen, isSpare };
    changedAt = undefined;
    watch(last, screen, Date.now() + LONGEST_WAIT_MS);
    return isSpare;
  };
}
