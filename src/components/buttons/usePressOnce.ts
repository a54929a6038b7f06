import { useRef } from 'react';
import { endOfDeed, isDoublePress, type Deed } from '@/utils/deeds';

const isPromise = (value: unknown): value is Promise<unknown> => typeof (value as Promise<unknown> | undefined)?.then === 'function';

/**
 * Answers the first press at once and ignores the next ones: while the work that it started runs, where `press` returns a promise,
 * and for a moment after it, or those of a trembling finger would do it again when the answer comes between them. The lock is
 * synchronous: it doesn't wait for a redraw. Whoever typed or touched something else in between means the next press. Buttons that
 * do the same thing, such as a form's "Save" in the header and at the bottom, are given one and the same result of this.
 */
export function usePressOnce(press: (() => unknown) | undefined) {
  const lock = useRef<{ isBusy: boolean; last?: Deed }>({ isBusy: false });
  return () => {
    if (!press || lock.current.isBusy || isDoublePress(lock.current.last)) return;
    const end = () => {
      lock.current = { isBusy: false, last: endOfDeed() };
    };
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
