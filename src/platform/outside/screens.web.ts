import { onBackButton } from '../backButton';
import type { Screens } from './screens';
import { outside } from './standIn';

/**
 * Lets a developer or a test open any screen: `outside.screens.open('ORDER_DETAILS', { id: 7 })` in the console. The Escape key goes
 * back where nothing else answers it, as the phones' own button does; while someone types, it only leaves the field.
 */
export function offerScreens(screens: Screens) {
  Object.assign(outside, { screens });
  onBackButton(() => {
    const focused = globalThis.document?.activeElement as HTMLElement | null | undefined;
    if (focused?.matches('input, textarea, [contenteditable]')) focused.blur();
    else screens.goBack();
    return true;
  });
}
