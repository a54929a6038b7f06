import { CANCEL } from 'redux-saga';
import { call, put, race, select, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { LOGOUT } from './actionTypes';
import { beginRun } from './reload';
import { reportFault } from './report';
import type { RootState } from './rootState';
import type { StoreAction } from './slice';

type Step = Generator<unknown, void, unknown>;
type Handler<Action> = (action: Action) => Step;

/**
 * Sign-out ends a run where it stands, so that nothing of the last account is stored for the next. A failure that the handler
 * lets escape ends that run only: the area goes on listening.
 */
function guarded<Action>(handler: Handler<Action>) {
  return function* run(action: Action): Step {
    try {
      yield race([call(handler, action), take(LOGOUT)]);
    } catch (error) {
      reportFault(error);
    }
  };
}

/** Runs `handler` for each action of the type; a new one ends the run in progress, whose callback is then never called. */
export const latest = <Action extends { type: string }>(type: string, handler: Handler<Action>) =>
  takeLatest(type, function* run(action: Action): Step {
    const end = beginRun(type);
    try {
      yield* guarded(handler)(action);
    } finally {
      end();
    }
  } as never);

/** Runs `handler` for each action of the type, beside the earlier runs. */
export const every = <Action extends { type: string }>(type: string, handler: Handler<Action>) => takeEvery(type, guarded(handler) as never);

/**
 * Waits for an answer, with its type: `const answer = yield* ask((signal) => api.get<Answer>(path, { signal }))`. The request is given up
 * when its run ends before the answer comes: at sign-out, or because the same was asked for again. A change is sent without the signal.
 */
export function* ask<Answer>(request: (signal: AbortSignal) => Promise<Answer>): Generator<unknown, Answer, unknown> {
  // A `finally` that waits would let the ended run go on: it is reached through `yield*`, which then forgets that it was ended.
  return (yield call(() => {
    const given = new AbortController();
    return Object.assign(request(given.signal), { [CANCEL]: () => given.abort() });
  })) as Answer;
}

export function* read<Value>(selector: (state: RootState) => Value): Generator<unknown, Value, unknown> {
  return (yield select(selector)) as Value;
}

export function* send(action: StoreAction): Generator<unknown, void, unknown> {
  yield put(action);
}
