export interface SheetHeightRule {
  hasAutoHeight?: boolean;
  hasCustomHeight?: boolean;
  /** A share of the window's height. */
  customHeight?: number;
  dense?: boolean;
  isStandardHeight?: boolean;
}

/** A sheet's height as a share of the window's; none for one that fits its content. With the keyboard up a standard one takes all there is. */
export function sheetHeight({ hasAutoHeight, hasCustomHeight, customHeight, dense, isStandardHeight = true }: SheetHeightRule, isKeyboardShown: boolean) {
  if (hasAutoHeight) return undefined;
  if (hasCustomHeight && customHeight) return customHeight;
  if (dense) return 0.55;
  if (isStandardHeight) return isKeyboardShown ? 1.15 : 0.55;
  return 0.75;
}
