import type { Middleware } from 'redux';
import { LOGOUT } from './actionTypes';
import { reportFault } from './report';
import type { StoreAction } from './slice';

const listeners = new Set<() => void>();

/**
 * Calls `listener` at every sign-out, when the store holds nothing of the account any more and no worker runs for it. For
 * whatever else knows the account. Gives a function that ends it.
 */
export function onSignOut(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Outermost, so that reducers and workers have answered the action before the listeners hear of it. */
export const signOutMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  if ((action as StoreAction).type !== LOGOUT) return result;
  for (const listener of listeners) {
    try {
      listener();
    } catch (error) {
      reportFault(error);
    }
  }
  return result;
};
