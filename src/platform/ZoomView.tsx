import type { ReactNode } from 'react';
import { scheduleOnRN } from 'react-native-worklets';
import { ResumableZoom, type SwipeDirection } from 'react-native-zoom-toolkit';

export interface ZoomViewProps {
  /** Of a size of its own. */
  children: ReactNode;
  handleSwipeDown: () => void;
}

/** Lets its child be zoomed with two fingers or a double tap, and moved about. */
export function ZoomView({ children, handleSwipeDown }: ZoomViewProps) {
  const onSwipe = (direction: SwipeDirection) => {
    // Gestures are told outside the thread on which the app runs.
    'worklet';
    if (direction === 'down') scheduleOnRN(handleSwipeDown);
  };
  return <ResumableZoom onSwipe={onSwipe}>{children}</ResumableZoom>;
}
