import type { ReactNode, Ref } from 'react';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';

interface CollectionModalProps {
  ref: Ref<SheetRef>;
  title: string;
  primaryButtonTitle: string;
  handlePrimaryButtonPress: () => unknown;
  /** What the button does is under way. */
  loading: boolean;
  handleModalClosing?: () => void;
  handleModalClose?: () => void;
  children: ReactNode;
}

/** The sheet in which a collection gets its name. */
export const CollectionModal = ({ loading, ...sheet }: CollectionModalProps) => (
  <BottomModal {...sheet} loading={loading} isCloseDisabled={loading} withHandle={false} hasCustomHeight customHeight={1 / 1.8} hasBottomInset={false} />
);
