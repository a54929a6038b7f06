import { useEffect, useRef, useState } from 'react';
import type { ProductOption } from '@/features/products/types';
import { showAlert } from '@/services/feedback';
import { addRow, chooseValue, emptyRow, type ChosenValues } from '../../logic/singleVariations';
import type { Warning } from '../../logic/warning';
import type { VariationDraft } from '../../types';

/** The list of values is gone by then: a warning would open behind it. */
const AFTER_THE_LIST_MS = 200;

/** The rows in which new variations are put together. They stay while the sheet is closed. */
export function useVariationRows(options: readonly ProductOption[], variations: readonly VariationDraft[], isOpen: boolean) {
  const start = [emptyRow(options)];
  const [rows, setRows] = useState<readonly ChosenValues[]>(start);
  const newest = useRef({ rows, variations });
  useEffect(() => {
    newest.current.variations = variations;
  }, [variations]);
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());
  useEffect(
    () => () => {
      for (const timer of timers) clearTimeout(timer);
      timers.clear();
    },
    [timers, isOpen],
  );

  const set = (next: readonly ChosenValues[]) => {
    newest.current.rows = next;
    setRows(next);
  };
  const take = (result: { rows: readonly ChosenValues[] } | { warning: Warning }) => ('rows' in result ? set(result.rows) : showAlert(result.warning));
  return {
    rows,
    choose: (row: number, option: number, value: string) => {
      timers.add(setTimeout(() => take(chooseValue(newest.current.rows, [row, option], value, newest.current.variations)), AFTER_THE_LIST_MS));
    },
    add: () => take(addRow(newest.current.rows, options)),
    remove: (row: number) => set(newest.current.rows.filter((_, place) => place !== row)),
    reset: () => set(start),
  };
}
