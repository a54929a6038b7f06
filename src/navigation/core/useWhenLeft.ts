import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { session } from '@/services/session';

/**
 * Runs when the screen is covered by another or closed, whatever does it: for news that the next screen has to show. A sign-out doesn't
 * count: there is nothing left to fetch.
 */
export function useWhenLeft(handleLeft: (() => void) | undefined) {
  const isShown = useIsFocused();
  const leave = useEffectEvent(() => {
    if (handleLeft && session().read().idToken !== null) handleLeft();
  });
  useEffect(() => (isShown ? () => leave() : undefined), [isShown]);
}
