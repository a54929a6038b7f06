import { useState } from 'react';
import { useLeaveWhen } from '@/navigation/core/useLeaveWhen';
import { noteDeletion, tellDeletionProblem } from '../api/outcomes';
import { useDeleteProduct } from '../api/useProductChange';

/** Deletes the product that the screen shows, which then closes. */
export function useDeleteAndLeave(id: number) {
  const [isGone, setGone] = useState(false);
  const { run, isBusy } = useDeleteProduct({
    handleDone: () => {
      noteDeletion();
      setGone(true);
    },
    handleProblem: (problem) => {
      tellDeletionProblem(problem);
      if (problem.kind === 'gone') setGone(true);
      return true;
    },
  });
  useLeaveWhen(isGone);
  return { run: () => run(id), isBusy: isBusy || isGone };
}
