import type { Press } from '@/platform/GestureRoot';
import { navigationRef } from '../core/navigate';

/** Nobody reads a new screen and presses on it this soon, unless with the same finger on the same spot. */
const DOUBLE_TAP_MS = 300;
const SAME_SPOT = 40;

interface Tap extends Press { screen: string | undefined; isSpare: boolean }

/**
 * Finds the taps that come too late: the first tap of a double tap has brought up another screen, or uncovered the one below, and the
 * second would press whatever lies there. A quick tap on another spot is meant.
 */
export function spareTaps(currentScreen = () => navigationRef.getCurrentRoute()?.key) {
  let last: Tap | undefined;
  return (press: Press): boolean => {
    const screen = currentScreen();
    const isSecond = last !== undefined && press.at - last.at < DOUBLE_TAP_MS && Math.hypot(press.x - last.x, press.y - last.y) < SAME_SPOT;
    const isSpare = isSecond && (last!.isSpare || last!.screen !== screen);
    last = { ...press, screen, isSpare };
    return isSpare;
  };
}
