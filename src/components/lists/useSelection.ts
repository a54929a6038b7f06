import { useEffect, useState, useSyncExternalStore } from 'react';
import { watchable } from '@/utils/watchable';

interface Choosable {
  id: number | string;
}

/**
 * The records that are ticked, in the order in which they were. They are kept whole: one stays chosen while a search or a filter shows
 * others, and may never have had a row at all.
 */
export interface Selection<Row extends Choosable> {
  rows: () => readonly Row[];
  has: (id: Row['id']) => boolean;
  toggle: (row: Row) => void;
  /** For "select all": ticks those of the rows that are not, or unticks them when all of them are. Others keep their tick. */
  toggleAll: (rows: readonly Row[]) => void;
  /** In place of all that were chosen. */
  set: (rows: readonly Row[]) => void;
  subscribe: (listener: () => void) => () => void;
}

/** Whether "select all" is ticked: there are rows, and each of them is chosen. */
export const areAllChosen = <Row extends Choosable>(selection: Selection<Row>, rows: readonly Row[]) =>
  rows.length > 0 && rows.every(({ id }) => selection.has(id));

export function createSelection<Row extends Choosable>(first: readonly Row[] = []): Selection<Row> {
  let chosen = new Map<Row['id'], Row>();
  const { get: rows, set: setRows, subscribe } = watchable<readonly Row[]>([]);
  const set = (next: readonly Row[]) => {
    chosen = new Map(next.map((row) => [row.id, row]));
    setRows([...chosen.values()]);
  };
  const has = (id: Row['id']) => chosen.has(id);
  const without = (shown: readonly Row[]) => {
    const gone = new Set(shown.map(({ id }) => id));
    return rows().filter(({ id }) => !gone.has(id));
  };
  set(first);
  const selection: Selection<Row> = {
    rows,
    has,
    toggle: (row) => set(has(row.id) ? without([row]) : [...rows(), row]),
    toggleAll: (shown) => set(areAllChosen(selection, shown) ? without(shown) : [...rows(), ...shown.filter(({ id }) => !has(id))]),
    set,
    subscribe,
  };
  return selection;
}

/**
 * A selection that lives as long as the screen: `const selection = useSelection<Tax>()`. The screen is not redrawn by a tick: only the
 * row is, and whoever counts with `useChosen`.
 */
export const useSelection = <Row extends Choosable>(first?: readonly Row[]): Selection<Row> => useState(() => createSelection(first))[0];

/** For a list that is whole: a row that has left it, here or elsewhere, is no longer chosen. */
export function useOnlyListed<Row extends Choosable>(selection: Selection<Row>, listed: readonly Row[]) {
  useEffect(() => {
    const ids = new Set(listed.map(({ id }) => id));
    const left = selection.rows().filter(({ id }) => ids.has(id));
    if (left.length < selection.rows().length) selection.set(left);
  }, [selection, listed]);
}

/** The chosen records, for their number or a button that needs some. */
export const useChosen = <Row extends Choosable>({ subscribe, rows }: Selection<Row>): readonly Row[] => useSyncExternalStore(subscribe, rows);

/** For what depends on whether there are any. */
export const useIsAnyChosen = <Row extends Choosable>({ subscribe, rows }: Selection<Row>): boolean => useSyncExternalStore(subscribe, () => rows().length > 0);

/** For a row that ticks several at once. */
export const useAreAllChosen = <Row extends Choosable>(selection: Selection<Row>, rows: readonly Row[]): boolean =>
  useSyncExternalStore(selection.subscribe, () => areAllChosen(selection, rows));

/** For one row. */
export const useIsChosen = <Row extends Choosable>({ subscribe, has }: Selection<Row>, id: Row['id']): boolean =>
  useSyncExternalStore(subscribe, () => has(id));
