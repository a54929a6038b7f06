import { NavigationContext } from '@react-navigation/native';
import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';
import { navigationRef } from '@/navigation/core/navigate';

/** What stands in an overlay goes with it: a picker opened from a sheet. */
export const OverlayOnScreen = createContext(true);

/** Whether the screen that this stands on is the one shown; always, for what stands on no screen. */
export function useIsOnScreen(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      // The screen's own events are not enough: a push that changes the tab and covers the tabs in one turn brings none to the old tab.
      const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener), navigationRef.addListener('state', listener)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  const isScreenShown = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
  return useContext(OverlayOnScreen) && isScreenShown;
}
