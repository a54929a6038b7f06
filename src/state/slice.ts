import { LOGOUT } from './actionTypes';

export type ActionCallback<Data = unknown> = (status: 'success' | 'error' | 'completed', data?: Data) => void;

/** Every action of the app: named fields in `payload`, in a few old ones a bare value; fetches and commands carry a callback beside it. */
export interface StoreAction<Payload = unknown> {
  type: string;
  payload?: Payload;
  callback?: ActionCallback | null;
}

type Creators = Record<string, (...args: never[]) => StoreAction>;
/** The creators among the exports of an actions module: `sliceReducer<CreatorsOf<typeof import('./actions')>>()`. */
export type CreatorsOf<Module> = {
  [Name in keyof Module as Module[Name] extends (...args: never[]) => StoreAction ? Name : never]: Extract<Module[Name], (...args: never[]) => StoreAction>;
};
type ActionOf<Actions extends Creators> = ReturnType<Actions[keyof Actions]>;
type Cases<State, Action extends StoreAction> = {
  [Type in Action['type']]?: (state: State, payload: Exclude<Extract<Action, { type: Type }>['payload'], undefined>) => State;
};

/**
 * A slice's reducer: one function for each action type that changes it. Sign-out returns every slice to its initial state;
 * `afterLogout` lays over it what has to differ then.
 */
export function sliceReducer<Actions extends Creators>() {
  return <State extends object>(initialState: State, cases: Cases<State, ActionOf<Actions>>, afterLogout?: Partial<State>) => {
    const reducers = cases as Record<string, ((state: State, payload: unknown) => State) | undefined>;
    return (state: State = initialState, action: StoreAction): State => {
      if (action.type === LOGOUT) return { ...initialState, ...afterLogout };
      return reducers[action.type]?.(state, action.payload === undefined ? {} : action.payload) ?? state;
    };
  };
}
