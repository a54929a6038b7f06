import { useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import type { Box } from './placeBubble';

const measure = (view: View | null) =>
  new Promise<Box>((resolve) => {
    view?.measureInWindow((left, top, width, height) => resolve({ left, top, width, height }));
  });
const isSame = (one: Box, other: Box) => one.left === other.left && one.top === other.top && one.width === other.width && one.height === other.height;

/** While something moves it is looked at again at the next frame, then a few times a second. */
const MOVING_MS = 16;
const RESTING_MS = 150;

/**
 * Where a view of a screen lies on an overlay's stage, and how large the stage is. Both are measured the same way, because phones
 * count some from below the status bar. Nothing is told before the view has come to rest; from then on it is followed.
 */
export function useBoxOnStage(target: RefObject<View | null>, stage: RefObject<View | null>) {
  const [found, setFound] = useState<{ target: Box; stage: Box }>();
  useEffect(() => {
    let isWatching = true;
    let timer: ReturnType<typeof setTimeout>;
    let last: Box | undefined;
    const look = async () => {
      const [at, ground] = await Promise.all([measure(target.current), measure(stage.current)]);
      if (!isWatching) return;
      const box = { ...at, left: at.left - ground.left, top: at.top - ground.top };
      const isResting = last !== undefined && isSame(last, box);
      if (isResting) setFound((before) => (before && isSame(before.target, box) && isSame(before.stage, ground) ? before : { target: box, stage: ground }));
      last = box;
      timer = setTimeout(() => void look(), isResting ? RESTING_MS : MOVING_MS);
    };
    void look();
    return () => {
      isWatching = false;
      clearTimeout(timer);
    };
  }, [target, stage]);
  return found;
}
