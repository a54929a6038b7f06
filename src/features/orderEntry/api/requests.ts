import { ADD_ORDER_URL, UPDATE_ORDER_URL } from '@/features/orders/constants';
import type { OrderRecord } from '@/features/orders/types';
import { ADD_TRANSACTION_URL } from '@/features/payments/constants';
import { internalAPIResource } from '@/services/rest';
import { idOf, isRecord } from '@/utils/answer';
import type { OrderRequest, RecordPaymentRequest } from '../types';

export interface OrderAnswer {
  success?: boolean;
  order?: OrderRecord | null;
}

/** A new order is answered with itself; anything else is a refusal, and stays as it came. */
export async function addOrder(order: OrderRequest): Promise<OrderAnswer | null> {
  const answer = await internalAPIResource().post<OrderRecord | null>(ADD_ORDER_URL(), order);
  return isRecord(answer) && idOf(answer.id) !== undefined ? { success: true, order: answer } : (answer as OrderAnswer | null);
}
export const editOrder = (id: number, order: OrderRequest) => internalAPIResource().put<OrderAnswer | null>(UPDATE_ORDER_URL(id), order);
export const recordPayment = (payment: RecordPaymentRequest) => internalAPIResource().post<OrderAnswer | null>(ADD_TRANSACTION_URL(), payment);
