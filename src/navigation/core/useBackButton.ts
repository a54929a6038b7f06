import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';

/** While the screen is shown, the phone's own back button does this and nothing else. */
export function useBackButton(press: () => void) {
  const isShown = useIsFocused();
  const answer = useEffectEvent(() => {
    press();
    return true;
  });
  useEffect(() => (isShown ? onBackButton(() => answer()) : undefined), [isShown]);
}
