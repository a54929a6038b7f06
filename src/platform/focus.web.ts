import type { View } from 'react-native';

const elementOf = (view: View | null) => view as unknown as HTMLElement | null;

/** Keeps the keyboard, the pointer and screen readers out of a view, or lets them in again. */
export function setReachable(view: View | null, isReachable: boolean) {
  const element = elementOf(view);
  if (element) element.inert = !isReachable;
}

/** Into a dialog that has just opened, unless one of its fields has taken the focus already. */
export function moveFocusInto(view: View | null) {
  const element = elementOf(view);
  if (!element || element.contains(document.activeElement)) return;
  element.querySelector<HTMLElement>('[role$="dialog"]')?.focus({ preventScroll: true });
}

/** Remembers where the focus is. The function that it gives puts it back there, unless it has gone somewhere else by itself. */
export function keepFocus() {
  const before = document.activeElement;
  // What was covered can take the focus only once it is reachable again, at the end of the same redraw.
  return () =>
    queueMicrotask(() => {
      const now = document.activeElement;
      const isLost = !now || now === document.body || now.closest('[inert]');
      if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
    });
}

const targets: Record<string, (at: number, count: number) => number> = {
  ArrowDown: (at, count) => Math.min(at + 1, count - 1),
  ArrowUp: (at) => Math.max(at - 1, 0),
  Home: () => 0,
  End: (_at, count) => count - 1,
};

/** The arrow keys go from one element of the role `step` to the next. Begins at the chosen one, else at the first. */
export function walkByArrows(view: View | null, step: string) {
  const element = elementOf(view);
  if (!element) return () => {};
  const steps = () => [...element.querySelectorAll<HTMLElement>(`[role="${step}"]`)];
  const onKey = (event: KeyboardEvent) => {
    const rows = steps();
    const target = targets[event.key]?.(rows.indexOf(document.activeElement as HTMLElement), rows.length);
    if (target === undefined) return;
    event.preventDefault();
    rows[target]?.focus();
  };
  (element.querySelector<HTMLElement>(`[role="${step}"][aria-checked="true"]`) ?? steps()[0])?.focus({ preventScroll: true });
  element.addEventListener('keydown', onKey);
  return () => element.removeEventListener('keydown', onKey);
}

const pressedBySpace = ['checkbox', 'radio', 'combobox', 'tab', 'menuitem'];

/** React Native's controls answer the Enter key; of those that a browser's user presses with the space bar, only buttons do by themselves. */
export function answerSpaceBar() {
  const onKey = (event: KeyboardEvent) => {
    const element = event.target as HTMLElement;
    if (event.key !== ' ' || element.tagName === 'INPUT' || !pressedBySpace.includes(element.getAttribute('role') ?? '')) return;
    event.preventDefault();
    element.click();
  };
  document.addEventListener('keydown', onKey);
  return () => document.removeEventListener('keydown', onKey);
}

/**
 * A press on a button leaves the focus in the field that has it, as on a phone. Otherwise the message that appears under a field when
 * it is left would move the button away from the pointer, and the press would be lost.
 */
export function keepFocusAtPress() {
  const onPress = (event: MouseEvent) => {
    if ((event.target as Element).closest('[role="button"]') && document.activeElement?.matches('input, textarea')) event.preventDefault();
  };
  document.addEventListener('mousedown', onPress);
  return () => document.removeEventListener('mousedown', onPress);
}

/** Only when the key press is over: until then React puts the field's text back, and the cursor after it. */
export const placeCursor = (input: unknown, at: number) => queueMicrotask(() => (input as HTMLInputElement | null)?.setSelectionRange(at, at));
