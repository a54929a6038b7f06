import { useEffect, useRef } from 'react';

/** Wraps what a page does with an answer: one that comes after the page was left does nothing. */
export function useWhileShown() {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => { isShown.current = false; };
  }, []);
  return <Args extends unknown[]>(run: (...args: Args) => void) => (...args: Args) => { if (isShown.current) run(...args); };
}
