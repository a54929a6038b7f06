import { createContext } from 'react';

/** Knows the one row of a list that is drawn aside. */
export function createOpenRow() {
  let closeIt: (() => void) | undefined;
  return {
    /** Closes the row that is open and tells whether there was one. */
    close: () => {
      const wasOpen = closeIt !== undefined;
      closeIt?.();
      closeIt = undefined;
      return wasOpen;
    },
    /** Each row is known by its own way to close it. */
    opened: (close: () => void) => {
      if (closeIt !== close) closeIt?.();
      closeIt = close;
    },
    closed: (close: () => void) => {
      if (closeIt === close) closeIt = undefined;
    },
  };
}

export const OpenRowContext = createContext(createOpenRow());
