import { ADD_ORDER_URL, UPDATE_ORDER_URL } from '@/features/orders/constants';
import type { OrderRecord } from '@/features/orders/types';
import { ADD_TRANSACTION_URL } from '@/features/payments/constants';
import { internalAPIResource } from '@/services/rest';
import type { OrderRequest, RecordPaymentRequest } from '../types';

export interface OrderAnswer { success?: boolean; order?: OrderRecord | null }

/** This one is answered with the order itself. */
export const addOrder = async (order: OrderRequest): Promise<OrderAnswer> =>
  ({ order: await internalAPIResource().post<OrderRecord | null>(ADD_ORDER_URL(), order) });
export const editOrder = (id: number, order: OrderRequest) => internalAPIResource().put<OrderAnswer | null>(UPDATE_ORDER_URL(id), order);
export const recordPayment = (payment: RecordPaymentRequest) => internalAPIResource().post<OrderAnswer | null>(ADD_TRANSACTION_URL(), payment);
