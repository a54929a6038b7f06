// A browser takes whatever scrolls for a drag: the field would lose the focus while its text makes the list below it move.
export const besideKeyboard = { keyboardDismissMode: 'none', keyboardShouldPersistTaps: 'handled' } as const;
