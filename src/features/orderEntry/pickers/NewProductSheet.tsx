import { useState } from 'react';
import { QuickAddProductModal } from '@/features/productEditing/public';
import type { ProductRecord } from '@/features/products/types';

interface NewProductSheetProps {
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
  postAddAction: (product: ProductRecord) => void;
}

/** Makes a product that is missing, in the middle of a sale. Its code loads when it is first asked for. */
export function NewProductSheet({ isOpen, setOpen, postAddAction }: NewProductSheetProps) {
  const [isNeeded, setNeeded] = useState(isOpen);
  if (isOpen && !isNeeded) setNeeded(true);
  return isNeeded ? <QuickAddProductModal isModalOpen={isOpen} setModalOpen={setOpen} postAddAction={postAddAction} /> : null;
}
