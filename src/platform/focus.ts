import { Keyboard, type TextInput, type View } from 'react-native';

// A phone has no focus to lead from control to control, and its screen reader skips by itself what is hidden from it.

export const setReachable = (_view: View | null, _isReachable: boolean) => {};
export const moveFocusInto = (_view: View | null) => {};
export const walkByArrows = (_view: View | null, _step: string) => () => {};
export const answerSpaceBar = () => () => {};
export const keepFocusAtPress = () => () => {};

/** The keyboard of a field below would cover what has just opened. */
export function keepFocus() {
  Keyboard.dismiss();
  return () => {};
}

/** Puts the cursor of a field after this many characters, once what was typed into it has been corrected. */
export const placeCursor = (input: Pick<TextInput, 'setSelection'> | null, at: number) => {
  requestAnimationFrame(() => input?.setSelection(at, at));
};
