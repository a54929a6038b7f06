import type { ZoomViewProps } from './ZoomView';

/** The browser zooms by itself. The gestures' library, a third of the first download, stays out of it. */
export const ZoomView = ({ children }: ZoomViewProps) => children;
