import { useOrderChange } from '@/features/orders/public';
import { idOf } from '@/utils/answer';
import { addOrder, editOrder, recordPayment, type OrderAnswer } from './requests';

type Handlers = Omit<Parameters<typeof useOrderChange<never, OrderAnswer | null>>[0], 'send' | 'isDone'>;

const isDone = (answer: OrderAnswer | null) => answer?.success === true;

/** Each sends its change once and tells everything that shows the order. */
export const useAddOrder = (handlers: Handlers) => useOrderChange({ ...handlers, send: addOrder, isDone: (answer) => idOf(answer.order?.id) !== undefined });
export const useEditOrder = (id: number, handlers: Handlers) => useOrderChange({ ...handlers, send: (order: Parameters<typeof editOrder>[1]) => editOrder(id, order), isDone });
export const useRecordPayment = (handlers: Handlers) => useOrderChange({ ...handlers, send: recordPayment, isDone });
