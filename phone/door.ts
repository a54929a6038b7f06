import type { Screens } from '@/platform/outside/screens';

/** In the place of `src/platform/outside/screens.ts` when the bundle is built for its check: lets that open any screen. */
export const offerScreens = (screens: Screens) => {
  Object.assign(globalThis, { screens });
};
