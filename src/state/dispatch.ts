import type { StoreAction } from './slice';

let send: ((action: StoreAction) => void) | undefined;

/** The store lies above the areas, so it registers itself. */
export const registerStore = (store: { dispatch: (action: StoreAction) => unknown }) => { send = (action) => { store.dispatch(action); }; };

/** For code of an area that is neither a component nor a worker. */
export const dispatch = (action: StoreAction) => send?.(action);
