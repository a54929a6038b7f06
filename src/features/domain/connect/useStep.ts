import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** Whether the merchant has done the step. Back on its screen it is to be done again. */
export function useStep() {
  const isShown = useIsFocused();
  const [wasShown, setWasShown] = useState(isShown);
  const [isDone, setDone] = useState(false);
  if (isShown !== wasShown) {
    setWasShown(isShown);
    if (isShown) setDone(false);
  }
  return [isDone, () => setDone(true)] as const;
}
