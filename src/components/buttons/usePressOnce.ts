import { useRef } from 'react';
import { DOUBLE_PRESS_MS } from '@/constants/values';

const isPromise = (value: unknown): value is Promise<unknown> => typeof (value as Promise<unknown> | undefined)?.then === 'function';

/**
 * Answers the first press at once and ignores the next ones: while the work that it started runs, where `press` returns a promise,
 * and for a moment after it, or those of a trembling finger would do it again when the answer comes between them. The lock is
 * synchronous: it doesn't wait for a redraw. Buttons that do the same thing, such as a form's "Save" in the header and at the bottom,
 * are given one and the same result of this.
 */
export function usePressOnce(press: (() => unknown) | undefined) {
  const lock = useRef({ isBusy: false, endedAt: -Infinity });
  return () => {
    if (!press || lock.current.isBusy || Date.now() - lock.current.endedAt < DOUBLE_PRESS_MS) return;
    const end = () => { lock.current = { isBusy: false, endedAt: Date.now() }; };
    const work = press();
    if (!isPromise(work)) {
      end();
      return;
    }
    lock.current.isBusy = true;
    // What nobody catches is still reported: the lock only looks on.
    void work.finally(end);
  };
}
