import type { RootState } from './rootState';

/** Each knows by its creator what else it holds. */
interface AnyAction {
  type: string;
}

interface Store {
  dispatch: (action: AnyAction) => unknown;
  getState: () => RootState;
}

let store: Store | undefined;

/** The store lies above the areas, so it registers itself. */
export const registerStore = (given: Store) => {
  store = given;
};

/** For everything but workers, which have `send`. A component needs no hook for it. */
export const dispatch = (action: AnyAction): void => {
  store?.dispatch(action);
};

/** For what is neither a component nor a worker, which have `useAppSelector` and `read`. */
export const stateNow = (): RootState => store!.getState();
