import { FullPage } from '@/components/overlays/FullPage';
import type { ChosenItems } from '../types';
import { SelectProductsAndCollections } from './SelectProductsAndCollections';

interface ProductSelectionModalProps {
  visible: boolean;
  close: () => void;
  /** What is ticked when the picker opens. */
  chosen: ChosenItems;
  /** Gets the choice, once for each "Done", before the picker closes. */
  handleConfirmSelection: (chosen: ChosenItems) => void;
  /** False where all products can't be chosen at once. */
  enableSelectAll?: boolean;
}

/** Chooses products, variations and collections, over the screen that asks for them. */
export const ProductSelectionModal = ({ visible, close, ...picker }: ProductSelectionModalProps) => (
  <FullPage isVisible={visible} handleDismiss={close} label="Select Products">
    <SelectProductsAndCollections {...picker} close={close} />
  </FullPage>
);
