import { Suspense, useEffect, useReducer, type ReactNode } from 'react';

const never = { then: () => {} };

/** More than the frozen screens of any stack try when all is well, after a change that reaches them. */
const TOO_MANY_TRIES = 60;
let tries = 0;
let redraw = () => {};

function Held({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) {
  if (!isFrozen) return children;
  tries += 1;
  if (tries % TOO_MANY_TRIES === 0) setTimeout(() => redraw());
  // React draws nothing of what waits for a promise.
  // oxlint-disable-next-line typescript/only-throw-error
  throw never;
}

/**
 * Takes the place of the package "react-freeze", by which covered screens are not drawn again until they are shown (`metro.config.js`).
 *
 * React tries again to draw what waits. With two frozen screens it may end up trying them in turns, for ever (19.2.3): the phone would get hot.
 * Any change elsewhere makes it try all of them at once, and then it rests.
 */
export const Freeze = ({ freeze, children }: { freeze: boolean; children: ReactNode }) => (
  <Suspense fallback={null}>
    <Held isFrozen={freeze}>{children}</Held>
  </Suspense>
);

/** The change elsewhere: stands outside of all screens. */
export function RestForFrozen() {
  const [, change] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    redraw = change;
  }, []);
  return null;
}
