import type { View } from 'react-native';

// Phones have no focus of the keyboard to look after, and their screen readers skip by themselves what is hidden from them.

export const setReachable = (_view: View | null, _isReachable: boolean) => {};
export const moveFocusInto = (_view: View | null) => {};
export const keepFocus = () => () => {};
export const walkByArrows = (_view: View | null, _step: string) => () => {};
export const answerSpaceBar = () => () => {};
