import { useEffect, useEffectEvent } from 'react';
import { showToast } from '@/services/feedback';
import { ORDER_CHANGED_TEXT } from '../constants';
import { useIsOrderCurrent, useOrder } from './queries';

interface OpenQuestion {
  id: number;
  isAsked: boolean;
  /** Whether the order, as it is by now, still poses the question. */
  isOpen?: boolean;
  /** While something is done to the order: that may be the answer. */
  isBusy: boolean;
  close: () => void;
}

/**
 * For a question about an order that somebody else may have settled meanwhile, as a refund: it then closes and says why. Gives whether it can be
 * answered, which waits for the order while that is loaded again: `recheckOrder` does so when the question is asked. When the order can't be had,
 * the question makes room for the page, which says so.
 */
export function useOpenQuestion({ id, isAsked, isOpen = true, isBusy, close }: OpenQuestion): boolean {
  const { isError, isFetching } = useOrder(id, false);
  const isLost = isAsked && isError && !isFetching && !isBusy;
  const isOver = isAsked && !isOpen && !isBusy;
  const end = useEffectEvent(() => {
    close();
    if (isOver) showToast(ORDER_CHANGED_TEXT);
  });
  useEffect(() => {
    if (isOver || isLost) end();
  }, [isOver, isLost]);
  return useIsOrderCurrent(id) && !isBusy;
}
