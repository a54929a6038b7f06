import { useRef } from 'react';

/** A second press this soon after the first is the same one, made twice. */
export const DOUBLE_PRESS_MS = 300;

const isPromise = (value: unknown): value is Promise<unknown> => typeof (value as Promise<unknown> | undefined)?.then === 'function';

/**
 * Answers the first press at once and ignores the next ones: while the work that it started runs, where `press` returns a promise,
 * else those of a trembling finger. The lock is synchronous: it doesn't wait for a redraw. Buttons that do the same thing, such as a
 * form's "Save" in the header and at the bottom, are given one and the same result of this.
 */
export function usePressOnce(press: (() => unknown) | undefined) {
  const lock = useRef({ isBusy: false, at: -Infinity });
  return () => {
    const now = Date.now();
    if (!press || lock.current.isBusy || now - lock.current.at < DOUBLE_PRESS_MS) return;
    const work = press();
    if (!isPromise(work)) {
      lock.current.at = now;
      return;
    }
    lock.current.isBusy = true;
    // What nobody catches is still reported: the lock only looks on.
    void work.finally(() => { lock.current.isBusy = false; });
  };
}
