import { useCallback, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { askToLeave, withdrawQuestion } from '@/navigation/core/question';
import { BottomPanel, type BottomPanelSettings } from './BottomPanel';

export interface SheetRef {
  open: () => void;
  close: () => void;
  /** Closes it as the user does, for a "Cancel" in it: first it asks about changes that would be lost. */
  dismiss: () => void;
}

export interface SheetProps extends BottomPanelSettings {
  ref?: Ref<SheetRef>;
  /** Whether something typed into it would be lost. The merchant is then asked before it closes. */
  hasChanges?: () => boolean;
  handleModalOpen?: () => void;
  /** At once when it closes, while it is still on its way out. */
  handleModalClosing?: () => void;
  /** However it was closed, once it is gone. */
  handleModalClose?: () => void;
}

/** The base of every bottom sheet: its owner opens and closes it by reference, and the user closes it too. */
export function Sheet({ ref, hasChanges, handleModalOpen, handleModalClosing, handleModalClose, ...panel }: SheetProps) {
  const [isOpen, setOpen] = useState(false);
  const question = useRef<ReturnType<typeof askToLeave>>(undefined);
  const close = useCallback(() => {
    setOpen(false);
    // Saved meanwhile, it has no changes to lose.
    if (question.current) withdrawQuestion(question.current);
    handleModalClosing?.();
  }, [handleModalClosing]);
  const dismiss = useCallback(() => {
    if (!hasChanges?.()) return close();
    question.current = askToLeave(close);
    return false;
  }, [hasChanges, close]);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close, dismiss }), [close, dismiss]);
  return <BottomPanel {...panel} isVisible={isOpen} handleDismiss={dismiss} handleSettled={(isThere) => (isThere ? handleModalOpen : handleModalClose)?.()} />;
}
