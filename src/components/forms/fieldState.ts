/** Tells a screen reader what a field shows by its mark and its colour. Browsers have attributes for it, phones read a hint. */
export const fieldState = (isRequired: boolean, isWrong: boolean) => ({
  'aria-required': isRequired,
  'aria-invalid': isWrong,
  accessibilityHint: [isRequired && 'Required', isWrong && 'Invalid'].filter(Boolean).join(', ') || undefined,
});
