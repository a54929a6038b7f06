import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { goBack, resetToMainTabs } from './navigate';
import { useWhenShown } from './useWhenShown';

/**
 * Closes the screen once its work is done. A merchant who went back meanwhile stays there; one who went on to another screen finds this
 * one closed on the way back.
 */
export function useLeaveWhen(isDone: boolean) {
  const mayLeave = useWhenShown(isDone);
  const navigation = useNavigation();
  useEffect(() => { if (mayLeave && navigation.isFocused()) goBack(resetToMainTabs); }, [mayLeave, navigation]);
}
