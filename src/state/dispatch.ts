/** Each knows by its creator what else it holds. */
interface AnyAction {
  type: string;
}

let send: ((action: AnyAction) => void) | undefined;

/** The store lies above the areas, so it registers itself. */
export const registerStore = (store: { dispatch: (action: AnyAction) => unknown }) => {
  send = (action) => {
    store.dispatch(action);
  };
};

/** For everything but workers, which have `send`. A component needs no hook for it. */
export const dispatch = (action: AnyAction) => send?.(action);
