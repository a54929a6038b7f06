import { useOrderChange, type OrderChangeHandlers } from '@/features/orders/public';
import { recordPayment, type OrderAnswer } from './requests';

/** Whether an order was saved or paid. */
export const isOrderDone = (answer: OrderAnswer | null) => answer?.success === true;

/** Records a payment once, and tells everything that shows the order. */
export const useRecordPayment = (handlers: OrderChangeHandlers<OrderAnswer | null>) => useOrderChange({ ...handlers, send: recordPayment, isDone: isOrderDone });
