import { useCallback, useImperativeHandle, useState, type Ref } from 'react';
import { askToLeave } from '@/navigation/core/question';
import { BottomPanel, type BottomPanelSettings } from './BottomPanel';

export interface SheetRef {
  open: () => void;
  close: () => void;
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
  const close = useCallback(() => {
    setOpen(false);
    handleModalClosing?.();
  }, [handleModalClosing]);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }), [close]);
  const dismiss = useCallback(() => {
    if (!hasChanges?.()) return close();
    askToLeave(close);
    return false;
  }, [hasChanges, close]);
  return (
    <BottomPanel {...panel} isVisible={isOpen} handleDismiss={dismiss} handleSettled={(isThere) => (isThere ? handleModalOpen : handleModalClose)?.()} />
  );
}
