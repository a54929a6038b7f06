import { useChange, type ChangeOptions } from '@/services/useChange';
import { isRecord } from '@/utils/answer';
import { refreshOrders } from './kept';
import { makeRefund, resolveOrder } from './requests';

/** What a screen does once such a change has ended, as `useChange` tells it. */
export type OrderChangeHandlers<Answer = unknown, Input = unknown> = Pick<ChangeOptions<Input, Answer>, 'handleDone' | 'failed' | 'handleFailed' | 'handleProblem'>;
type OrderChange<Input, Answer> = OrderChangeHandlers<Answer, Input> & Pick<ChangeOptions<Input, Answer>, 'send' | 'isDone'>;

/**
 * Sends a change of an order that costs money or reaches the buyer. It stays busy until the order on the screen has been loaded again: its
 * old figures and buttons would invite a second payment or refund.
 */
export function useOrderChange<Input = void, Answer = unknown>({ handleDone, ...change }: OrderChange<Input, Answer>) {
  return useChange<Input, Answer>({
    ...change,
    isOnce: true,
    reload: () => refreshOrders(),
    handleDone: (answer, input) => {
      // What follows reads the order as it is now.
      const reloaded = refreshOrders(isRecord(answer) ? answer.order : undefined);
      handleDone?.(answer, input);
      return reloaded;
    },
  });
}

/** Notes on an order that the merchant has refunded its buyer. */
export const useRefundMutation = (id: number, handlers: OrderChangeHandlers) => useOrderChange({ ...handlers, send: makeRefund(id) });
export const useResolveAttentionOrderMutation = (id: number, handlers: OrderChangeHandlers) => useOrderChange({ ...handlers, send: resolveOrder(id) });
