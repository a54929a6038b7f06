import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

/** Numbers on their way: from 0 to the first ones given, and from wherever they are to each later ones. Times in milliseconds. */
export function useGlide(values: readonly number[], firstTime: number, laterTime: number): readonly number[] {
  const [shown, show] = useState<readonly number[]>(() => values.map(() => 0));
  const reached = useRef<readonly number[]>(undefined);
  const target = values.join();
  useEffect(() => {
    const ends = target.split(',').map(Number);
    const starts = reached.current;
    const progress = new Animated.Value(0);
    progress.addListener(({ value }) => {
      reached.current = ends.map((end, place) => {
        const start = starts?.[place] ?? 0;
        return start + (end - start) * value;
      });
      show(reached.current);
    });
    const motion = Animated.timing(progress, { toValue: 1, duration: starts ? laterTime : firstTime, useNativeDriver: false });
    motion.start();
    return () => motion.stop();
  }, [target, firstTime, laterTime]);
  return shown;
}
