import { useCallback, useSyncExternalStore } from 'react';
import { watchable } from '@/utils/watchable';

/** What a change belongs to: a record, or something that the shop has once. */
export interface Subject {
  /** The same wherever it is changed, as "order 107". */
  key: string;
  /** As the merchant calls it: "Order #107". It stands in what they read about the change elsewhere. */
  name: string;
}

/** By what each record was changed last, while that is under way. It outlives the page that sent it. */
const underWay = watchable<ReadonlyMap<string, Promise<void>>>(new Map());

export const isChanging = (key: string) => underWay.get().has(key);

/** Whether a change of the record is under way, whichever page has sent it: what would repeat it, or rests on the old state, is locked. */
export const useIsChanging = (key: string | undefined) =>
  useSyncExternalStore(
    underWay.subscribe,
    useCallback(() => key !== undefined && isChanging(key), [key]),
  );

/** At a sign-out: no answer to the earlier session will come. */
export const forgetChanges = () => underWay.set(new Map());

/**
 * Runs a change once all earlier ones of its record have ended, also those of a page that was left. `useChange` calls it for its `subject`: a
 * change within a change of the same record would wait for ever.
 */
export function inTurn<Result>(key: string, change: () => Promise<Result>): Promise<Result> {
  const mine = underWay.get().get(key)?.then(change) ?? change();
  const end: Promise<void> = mine.then(noop, noop).then(() => {
    // Another one may wait for its turn.
    if (underWay.get().get(key) === end) underWay.set(new Map([...underWay.get()].filter(([other]) => other !== key)));
  });
  underWay.set(new Map(underWay.get()).set(key, end));
  return mine;
}

const noop = () => {};
