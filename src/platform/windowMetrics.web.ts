import type { Metrics } from 'react-native-safe-area-context';

/** The page's viewport leaves out whatever covers a screen's edges. */
export const windowMetrics: Metrics = {
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
