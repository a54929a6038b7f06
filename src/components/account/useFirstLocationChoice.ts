import { useEffect, useRef } from 'react';
import { useIsOnScreen } from '@/components/overlays/useIsOnScreen';

const DELAY_MS = 500;

/** Opens the first choice of a location once it is due. Of the switchers on several screens only the visible one asks. */
export function useFirstLocationChoice(isDue: boolean, open: () => void) {
  const hasAsked = useRef(false);
  const isOnScreen = useIsOnScreen();
  useEffect(() => {
    if (!isDue) hasAsked.current = false;
    if (!isDue || !isOnScreen || hasAsked.current) return undefined;
    const timer = setTimeout(() => {
      hasAsked.current = true;
      open();
    }, DELAY_MS);
    return () => clearTimeout(timer);
    // A redraw must not delay it.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isDue, isOnScreen]);
}
