import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { goBack, resetToMainTabs } from './navigate';
import { useWhenShown } from './useWhenShown';

/**
 * Closes the screen once its work is done. A merchant who went back meanwhile stays there; one who went on to another screen finds this
 * one closed on the way back. `leave` is for a screen that ends a flow of several.
 */
export function useLeaveWhen(isDone: boolean, leave = () => goBack(resetToMainTabs)) {
  const mayLeave = useWhenShown(isDone);
  const navigation = useNavigation();
  const close = useEffectEvent(() => {
    if (navigation.isFocused()) leave();
  });
  useEffect(() => {
    if (mayLeave) close();
  }, [mayLeave]);
}
