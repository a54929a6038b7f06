import { useCallback, useEffect, useRef, useState, useSyncExternalStore, type DependencyList } from 'react';
import { AppState, Keyboard } from 'react-native';
import type { FormikProps } from 'formik';
import { getApiDateFormat } from './date';

/** Whether the component is still there, as `current`: for an answer that may come after it was left. */
export function useIsOpen(): { readonly current: boolean } {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}

/**
 * False in the first drawing, true right after it: for what would make the first picture come later, and can't be seen or pressed so soon.
 * React's own `useDeferredValue` would let it wait for all other work, which takes seconds while a slow phone starts.
 */
export function useIsDrawn(): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    // Set here, it would come before the picture does.
    const timer = setTimeout(() => setDrawn(true));
    return () => clearTimeout(timer);
  }, []);
  return isDrawn;
}

/** Runs the newest `run` every `delay` milliseconds; a null delay stops it. */
export function useInterval(run: () => void, delay: number | null, dependencies: DependencyList = []) {
  const newest = useRef(run);
  useEffect(() => {
    newest.current = run;
  });
  useEffect(() => {
    if (delay === null) return undefined;
    const timer = setInterval(() => newest.current(), delay);
    return () => clearInterval(timer);
    // The caller's own list restarts the timer.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [delay, ...dependencies]);
}

function followDay(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  // The tablet on a counter is never put away.
  const clock = setInterval(listener, 60_000);
  return () => {
    subscription.remove();
    clearInterval(clock);
  };
}

/** The present day, as "2026-05-16". Nobody closes an app for the night: what tells of a day or a week draws itself anew in the morning. */
export const useToday = () => useSyncExternalStore(followDay, () => getApiDateFormat(new Date(), 1));

/** Whether the on-screen keyboard is shown, as the first item. A browser never tells of one. */
export function useKeyboard(): [isShown: boolean] {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const subscriptions = [Keyboard.addListener('keyboardDidShow', () => setShown(true)), Keyboard.addListener('keyboardDidHide', () => setShown(false))];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return [isShown];
}

/** Gives back whether the work was begun. */
export type OneAtATime = (work: () => Promise<unknown>) => Promise<boolean>;

/**
 * For what must not happen side by side, whichever button begins it: `const [alone, isBusy] = useOneAtATime()`, then
 * `alone(() => refund.run(amount))`. The lock is synchronous: it doesn't wait for a redraw.
 */
export function useOneAtATime(): [alone: OneAtATime, isBusy: boolean] {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const alone = useCallback(async (work: () => Promise<unknown>) => {
    if (isRunning.current) return false;
    isRunning.current = true;
    setBusy(true);
    try {
      await work();
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
    return true;
  }, []);
  return [alone, isBusy];
}

// Nothing uses these two so far.

/** For code outside a form that reads its values: a save button in the header, a guard against leaving. */
export function useFormRef<Values extends object>() {
  const ref = useRef<FormikProps<Values>>(null);
  const [flag, setFlag] = useState(false);
  return [ref, flag, setFlag] as const;
}

/** A state whose setter may take a function that runs once, with the new value, after the change has taken effect. */
export function useStateWithCallbackLazy<Value>(initial: Value) {
  // A record of its own for each change: one to the same value has its function run as well.
  const [state, setState] = useState<{ value: Value; callback?: (value: Value) => void }>({ value: initial });
  useEffect(() => {
    state.callback?.(state.value);
  }, [state]);
  const set = useCallback((value: Value, callback?: (value: Value) => void) => setState({ value, callback }), []);
  return [state.value, set] as const;
}
