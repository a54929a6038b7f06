import { useState } from 'react';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { showToast } from '@/services/feedback';
import { noteDeletion, tellDeletionProblem } from '../api/outcomes';
import { useDeleteProduct } from '../api/useProductChange';
import { productTexts } from '../constants';

/** Deletes the product that the screen shows, which then closes. */
export function useDeleteAndLeave(id: number) {
  const [isGone, setGone] = useState(false);
  const { run, isBusy } = useDeleteProduct({
    handleDone: (answer) => {
      if (answer) noteDeletion();
      else showToast(productTexts.gone);
      setGone(true);
    },
    handleProblem: (problem) => {
      tellDeletionProblem(problem);
      return true;
    },
  });
  useLeaveWhen(isGone);
  return { run: () => run(id), isBusy: isBusy || isGone };
}
