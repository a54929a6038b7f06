import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether the screen that this stands on is the one shown; always, for what stands on no screen. */
export function useIsOnScreen(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback((listener: () => void) => {
    const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
    return () => { for (const stop of stops) stop?.(); };
  }, [navigation]);
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
