import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/backButton';
import { alerts } from '@/services/feedback';

/** While the screen is shown, the phone's own back button does this and nothing else. */
export function useBackButton(press: () => void) {
  const isShown = useIsFocused();
  const answer = useEffectEvent(() => {
    // An alert that was up before the screen lies above it: the button is for the alert.
    if (alerts.items().length > 0) return false;
    press();
    return true;
  });
  useEffect(() => (isShown ? onBackButton(() => answer()) : undefined), [isShown]);
}
