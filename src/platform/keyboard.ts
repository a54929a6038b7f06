/** How every page and list with fields, or with a search above it, scrolls: dragging puts the keyboard away, a tap on a button counts at once. */
export const besideKeyboard = { keyboardDismissMode: 'on-drag', keyboardShouldPersistTaps: 'handled' } as const;
