import { useIsOpen } from '@/utils/hooks';

/** Wraps what a page does with an answer: one that comes after the page was left does nothing. */
export function useWhileShown() {
  const isOpen = useIsOpen();
  return <Args extends unknown[]>(run: (...args: Args) => void) =>
    (...args: Args) => {
      if (isOpen.current) run(...args);
    };
}
