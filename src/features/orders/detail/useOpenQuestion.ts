import { useEffect, useEffectEvent } from 'react';
import { showToast } from '@/services/feedback';
import { useIsOrderCurrent } from '../api/queries';

interface OpenQuestion {
  id: number;
  isAsked: boolean;
  /** Whether the order, as it is by now, still poses the question. */
  isOpen: boolean;
  /** While something is done to the order: that may be the answer. */
  isBusy: boolean;
  close: () => void;
}

/**
 * For a question about an order that somebody else may have settled meanwhile, as a refund: it then closes and says why. Gives whether it can be
 * answered, which waits for the order while that is loaded again: `recheckOrder` does so when the question is asked.
 */
export function useOpenQuestion({ id, isAsked, isOpen, isBusy, close }: OpenQuestion): boolean {
  const isOver = isAsked && !isOpen && !isBusy;
  const end = useEffectEvent(() => {
    close();
    showToast('This order has changed meanwhile. See how it stands now.');
  });
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);
  return useIsOrderCurrent(id) && !isBusy;
}
