import { useOrderChange, type ChangedOrder, type OrderChangeHandlers } from '@/features/orders/public';
import { hasSucceeded } from '@/utils/answer';
import { recordPayment, type OrderAnswer } from './requests';

/** Records a payment once, and tells everything that shows the order. */
export const useRecordPayment = (order: ChangedOrder, handlers: OrderChangeHandlers<OrderAnswer | null>) =>
  useOrderChange({ ...handlers, order, deed: 'Payment', send: recordPayment, isDone: hasSucceeded });
