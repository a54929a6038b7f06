import { useState } from 'react';
import { useIsFocused } from '@react-navigation/native';

/**
 * A value as the screen last saw it: covered by another screen it learns of no change, until it is shown again. An effect that
 * depends on it never acts behind another screen's back.
 */
export function useWhenShown<Value>(value: Value): Value {
  const isShown = useIsFocused();
  const [seen, setSeen] = useState(value);
  if (!isShown) return seen;
  if (!Object.is(seen, value)) setSeen(value);
  return value;
}
