import type { StoreAction } from './slice';

let send: ((action: StoreAction) => void) | undefined;

/** The store lies above the areas, so it registers itself. */
export const registerStore = (store: { dispatch: (action: StoreAction) => unknown }) => { send = (action) => { store.dispatch(action); }; };

/** For everything but workers, which have `send`. A component needs no hook for it. */
export const dispatch = (action: StoreAction) => send?.(action);
