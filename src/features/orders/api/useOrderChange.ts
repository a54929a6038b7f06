import type { Problem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { isRecord } from '@/utils/answer';
import { refreshOrders } from './kept';
import { makeRefund, resolveOrder } from './requests';

/** What a screen does once such a change has ended. */
export interface OrderChangeHandlers<Answer = unknown> {
  handleDone?: (answer: Answer) => unknown;
  /** What failed, as in "The order could not be cancelled". */
  failed?: string;
  /** In place of the general message. True says that it was for this to tell. */
  handleProblem?: (problem: Problem) => boolean | void;
}
interface OrderChange<Input, Answer> extends OrderChangeHandlers<Answer> {
  send: (input: Input) => Promise<Answer>;
  isDone?: (answer: Answer) => boolean;
}

/**
 * Sends a change of an order that costs money or reaches the buyer. It stays busy until the order on the screen has been loaded again: its
 * old figures and buttons would invite a second payment or refund.
 */
export function useOrderChange<Input = void, Answer = unknown>({ handleDone, ...change }: OrderChange<Input, Answer>) {
  return useChange<Input, Answer>({
    ...change,
    isOnce: true,
    reload: () => refreshOrders(),
    handleDone: (answer) => {
      // What follows reads the order as it is now.
      const reloaded = refreshOrders(isRecord(answer) ? answer.order : undefined);
      handleDone?.(answer);
      return reloaded;
    },
  });
}

/** Notes on an order that the merchant has refunded its buyer. */
export const useRefundMutation = (id: number, handlers: OrderChangeHandlers) => useOrderChange({ ...handlers, send: makeRefund(id) });
export const useResolveAttentionOrderMutation = (id: number, handlers: OrderChangeHandlers) => useOrderChange({ ...handlers, send: resolveOrder(id) });
