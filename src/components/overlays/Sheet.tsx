import { useCallback, useImperativeHandle, useState, type Ref } from 'react';
import { BottomPanel, type BottomPanelSettings } from './BottomPanel';

export interface SheetRef {
  open: () => void;
  close: () => void;
}

export interface SheetProps extends BottomPanelSettings {
  ref?: Ref<SheetRef>;
  handleModalOpen?: () => void;
  /** However it was closed. */
  handleModalClose?: () => void;
}

/** The base of every bottom sheet: its owner opens and closes it by reference, and the user closes it too. */
export function Sheet({ ref, handleModalOpen, handleModalClose, ...panel }: SheetProps) {
  const [isOpen, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }), [close]);
  return (
    <BottomPanel {...panel} isVisible={isOpen} handleDismiss={close} handleSettled={(isThere) => (isThere ? handleModalOpen : handleModalClose)?.()} />
  );
}
