/*
 * Shows the quick-add modal open from the start and keeps its flag in state, so setModalOpen both
 * reaches the log and changes what the modal is given.
 */
import { useState } from 'react';
import { QuickAddProductModal } from '@/features/productEditing/quickAdd/QuickAddProductModal';
import type { Examples, Log } from './examples';

function OpenSheet({ log }: { log: Log }) {
  const [isOpen, setOpen] = useState(true);
  return (
    <QuickAddProductModal
      isModalOpen={isOpen}
      setModalOpen={(next) => {
        log('setModalOpen')(next);
        setOpen(next);
      }}
      postAddAction={log('postAddAction')}
    />
  );
}

export const examples: Examples = { QuickAddProductModal: { open: (log) => <OpenSheet log={log} /> } };
