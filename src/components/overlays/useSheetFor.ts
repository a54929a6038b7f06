import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useMemo, useRef, useState } from 'react';
import type { SheetRef } from './Sheet';

/** Work that an open sheet waits for. */
export interface SheetWork {
  /** Aborted as soon as the sheet closes: a load that only it waited for can end. */
  signal: AbortSignal;
  /**
   * Closes the sheet once the work is done, unless the merchant has closed it meanwhile, or opened it for another record. Gives whether the
   * merchant still waited: only then may another screen or sheet follow.
   */
  close: () => boolean;
}

/**
 * A sheet that is opened for one record at a time, or for a selection. Answers come late: the merchant may have closed the sheet by then,
 * opened it for somebody else or left the screen.
 *
 *   const options = useSheetFor<Tax>();
 *   <TaxRow showOptions={options.open} />
 *   <OptionsSheet sheet={options} title={options.subject?.name} options={…} />
 */
export function useSheetFor<Subject>() {
  const navigation = useContext(NavigationContext);
  const ref = useRef<SheetRef>(null);
  const [subject, setSubject] = useState<Subject>();
  /** Of the present opening. */
  const closing = useRef(new AbortController());

  const open = useCallback((next: Subject) => {
    closing.current.abort();
    closing.current = new AbortController();
    setSubject(next);
    ref.current?.open();
  }, []);
  const begin = useCallback((): SheetWork => {
    const { signal } = closing.current;
    return {
      signal,
      close: () => {
        if (signal.aborted) return false;
        ref.current?.close();
        return navigation?.isFocused() ?? true;
      },
    };
  }, [navigation]);
  const handleModalClosing = useCallback(() => closing.current.abort(), []);
  /** Gone, it has nothing to load or to follow any more. */
  const handleModalClose = useCallback(() => setSubject(undefined), []);
  return useMemo(() => ({ ref, subject, open, begin, handleModalClosing, handleModalClose }), [subject, open, begin, handleModalClosing, handleModalClose]);
}

export type SheetFor<Subject> = ReturnType<typeof useSheetFor<Subject>>;
