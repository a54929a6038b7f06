import { useCallback, useState } from 'react';
import { tellNotDeleted } from '@/services/deletion';
import { ALERT_BUTTON_MODE_OK_DESTRUCTIVE, showAlert } from '@/services/feedback';
import type { Problem } from '@/services/rest';

/**
 * Deletes a row of a list once the merchant has agreed: `const { ask, deleting } = useDeletion('tax type', removeTaxType)`. `remove` is
 * made by `deletionOf`.
 */
export function useDeletion(noun: string, remove: (id: number) => Promise<Problem | undefined>) {
  const [deleting, setDeleting] = useState<readonly number[]>([]);
  const ask = useCallback(
    (id: number, title: string) => {
      const run = async () => {
        setDeleting((ids) => [...ids, id]);
        const problem = await remove(id);
        setDeleting((ids) => ids.filter((other) => other !== id));
        if (problem && problem.kind !== 'gone') tellNotDeleted(noun, problem);
      };
      showAlert({
        title: 'Confirm Action',
        desc: `Are you sure you want to delete this ${noun} (${title})?`,
        okText: 'Delete',
        okPress: () => {
          void run();
        },
        showCancel: true,
        buttonMode: ALERT_BUTTON_MODE_OK_DESTRUCTIVE,
      });
    },
    [noun, remove],
  );
  return {
    ask,
    /** The ids of those that are being deleted. */
    deleting,
  };
}
