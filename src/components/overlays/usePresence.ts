import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** The browser moves everything itself; a value once moved by the phone's own driver must stay with it. */
export const useNativeDriver = Platform.OS !== 'web';

/**
 * For what fades or slides in and out: `progress` runs to 1 when `isVisible` becomes true and back to 0 when it becomes false;
 * `isPresent` stays true until the way out has ended. `onSettled` follows at the end of each way that wasn't cut short.
 */
export function usePresence(isVisible: boolean, duration = 200, onSettled?: (isVisible: boolean) => void) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isPresent, setPresent] = useState(isVisible);
  const settle = useEffectEvent((isThere: boolean) => onSettled?.(isThere));
  if (isVisible && !isPresent) setPresent(true);

  useEffect(() => {
    if (!isPresent) return undefined;
    const motion = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    motion.start(({ finished }) => {
      if (!finished) return;
      if (!isVisible) setPresent(false);
      settle(isVisible);
    });
    return () => motion.stop();
  }, [isVisible, isPresent, progress, duration]);

  return { isPresent, progress };
}
