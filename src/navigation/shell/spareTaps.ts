import { DOUBLE_PRESS_MS } from '@/constants/values';
import type { Press } from '@/platform/GestureRoot';
import { isSameSpot, noteTouch } from '@/utils/deeds';

interface Tap extends Press { screen: string; isSpare: boolean }

/**
 * Finds the taps that come too late: the first tap of a double tap has brought up another screen, sheet or dialog, or uncovered what lay below, and
 * the second would press whatever lies there. A quick tap on another spot is meant.
 */
export function spareTaps(currentScreen: () => string) {
  let last: Tap | undefined;
  return (press: Press): boolean => {
    noteTouch(press);
    const screen = currentScreen();
    const isSecond = last !== undefined && press.at - last.at < DOUBLE_PRESS_MS && isSameSpot(press, last);
    const isSpare = isSecond && (last!.isSpare || last!.screen !== screen);
    last = { ...press, screen, isSpare };
    return isSpare;
  };
}
