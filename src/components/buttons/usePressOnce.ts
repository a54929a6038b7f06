import { useRef } from 'react';

/** A second press this soon after the first is the same one, made twice. */
const DOUBLE_PRESS_MS = 300;

/**
 * Answers the first press at once and ignores the next ones while the work that it started runs (`press` may return a promise),
 * and those of a trembling finger. The lock is synchronous: it doesn't wait for a redraw.
 */
export function usePressOnce(press: (() => unknown) | undefined) {
  const lock = useRef({ isBusy: false, at: -Infinity });
  return () => {
    const now = Date.now();
    if (!press || lock.current.isBusy || now - lock.current.at < DOUBLE_PRESS_MS) return;
    lock.current.at = now;
    const work = press();
    if (!(work instanceof Promise)) return;
    lock.current.isBusy = true;
    const release = () => { lock.current.isBusy = false; };
    work.then(release, release);
  };
}
