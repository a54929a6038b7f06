import { useCallback, useLayoutEffect, useRef } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { onBackButton } from '@/platform/backButton';

/** While the screen is shown, the phone's own back button does this and nothing else. */
export function useBackButton(press: () => void) {
  const newest = useRef(press);
  useLayoutEffect(() => { newest.current = press; });
  useFocusEffect(useCallback(() => onBackButton(() => {
    newest.current();
    return true;
  }), []));
}
