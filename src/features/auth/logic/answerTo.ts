import { dispatch } from '@/state/dispatch';
import type { ActionCallback, StoreAction } from '@/state/slice';

/** Gives the worker a command and waits for what it calls back with, as `send` of `useChange` does. */
export const answerTo = <Answer>(command: (callback: ActionCallback) => StoreAction) =>
  new Promise<Answer>((resolve, reject) => {
    dispatch(command((status, answer) => (status === 'success' ? resolve(answer as Answer) : reject(answer))));
  });
