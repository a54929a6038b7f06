import { useOrderChange, type OrderChangeHandlers } from '@/features/orders/public';
import { idOf } from '@/utils/answer';
import type { OrderRequest } from '../types';
import { addOrder, editOrder, recordPayment, type OrderAnswer } from './requests';

const isDone = (answer: OrderAnswer | null) => answer?.success === true;

// Each sends its change once and tells everything that shows the order.

export const useAddOrder = (handlers: OrderChangeHandlers<OrderAnswer>) =>
  useOrderChange({ ...handlers, send: addOrder, isDone: ({ order }) => idOf(order?.id) !== undefined });

export const useEditOrder = (id: number, handlers: OrderChangeHandlers<OrderAnswer | null>) =>
  useOrderChange({ ...handlers, send: (order: OrderRequest) => editOrder(id, order), isDone });

export const useRecordPayment = (handlers: OrderChangeHandlers<OrderAnswer | null>) => useOrderChange({ ...handlers, send: recordPayment, isDone });
