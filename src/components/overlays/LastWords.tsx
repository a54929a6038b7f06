import { memo, type ReactNode } from 'react';

/** Owners often forget what an overlay speaks of in the moment they hide it: on its way out it keeps its last words. */
export const LastWords = memo(
  ({ children }: { isVisible: boolean; children: ReactNode }) => children,
  (_, next) => !next.isVisible,
);
