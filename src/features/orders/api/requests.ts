import { internalAPIResource, Request } from '@/services/rest';
import { holding } from '@/utils/answer';
import {
  CHANGE_ORDER_STATUS_URL,
  GET_INVOICES_NOTE_URL,
  GET_INVOICES_NOTES_URL,
  GET_ORDER_URL,
  GET_ORDERS_URL,
  GET_ORDERS_URL_V1,
  REFUND_ORDER_URL,
  REMOVE_ORDER_URL,
  REQUEST_PAYMENT_URL,
  RESOLVE_ORDER_URL,
  TOGGLE_INVOICES_NOTE_URL,
  UPDATE_ORDER_URL,
  type ShippingAction,
} from '../constants';
import type { ResolveAction } from '../logic/attention';
import type { InvoiceNoteRecord, InvoiceNoteValues, OrderRecord, OrdersPage } from '../types';

type Id = number | string;
interface Answer {
  success?: boolean;
  error?: string;
}

// These give an operation, which serves a query and a prefetch alike.
export const fetchOrders = (parameters: object, signal?: AbortSignal) => () => internalAPIResource().get<OrdersPage>(GET_ORDERS_URL(parameters), { signal });
export const fetchOrderById = (id: Id, signal?: AbortSignal) => async () => holding('order', await fetchOrderAnswer(id, signal));
export const fetchInoiceNotes = (signal?: AbortSignal) => () => internalAPIResource().get<{ notes: InvoiceNoteRecord[] }>(GET_INVOICES_NOTES_URL(), { signal });

/** As the order now stands, for a save that sends all of it. */
export const fetchNewestOrder = async (id: Id) => (await fetchOrderById(id)()).order;

// These serve the slice:
export const fetchNewestOrders = (signal: AbortSignal) => internalAPIResource().get<OrdersPage>(GET_ORDERS_URL_V1(), { signal });
export const fetchOrderAnswer = (id: Id, signal?: AbortSignal) => internalAPIResource().get<{ order?: OrderRecord } | null>(GET_ORDER_URL(id), { signal });
export const saveWholeOrder = (id: Id, order: OrderRecord) => Request.put<Answer & { order?: OrderRecord }>({ path: UPDATE_ORDER_URL(id), body: order });

// These tell the merchant themselves of a lost connection:
export const deleteOrder = (id: Id) => Request.delete<Answer>({ path: REMOVE_ORDER_URL(id) });
/** "markAsUnpaid" rejects a pending payment. */
export const markOrder = (id: Id, action: ShippingAction | 'markAsUnpaid') =>
  Request.post<Answer>({ path: CHANGE_ORDER_STATUS_URL(action), body: { id, action } });
export const updateOrderStatus = (id: Id, status: string) => Request.post<Answer>({ path: CHANGE_ORDER_STATUS_URL('changeStatus'), body: { id, status } });
/** Asks the buyer to pay, by a text message that costs three credits. */
export const sendPaymentRequest = (id: Id) => Request.post<Answer>({ path: REQUEST_PAYMENT_URL(id), body: {} });

// These leave that to whoever sends them. The first two are for many orders at once, of which is told once.
export const deleteOneOfMany = (id: Id) => internalAPIResource().delete<Answer | null>(REMOVE_ORDER_URL(id));
export const markOneOfMany = (id: Id, action: ShippingAction) => internalAPIResource().post<Answer | null>(CHANGE_ORDER_STATUS_URL(action), { id, action });
// These two give an operation, which takes what is to be sent. A date has the day first.
export const makeRefund = (id: Id) => (refund: { amount: number; transaction_date: string }) =>
  internalAPIResource().post<unknown>(REFUND_ORDER_URL(id), refund);
export const resolveOrder = (id: Id) => (resolution: { action: ResolveAction }) => internalAPIResource().post<unknown>(RESOLVE_ORDER_URL(id), resolution);

export const createInvoiceNote = (values: InvoiceNoteValues) => internalAPIResource().post<unknown>(GET_INVOICES_NOTES_URL(), values);
export const updateInvoiceNote = (id: Id, values: InvoiceNoteValues) => internalAPIResource().put<unknown>(GET_INVOICES_NOTE_URL(id), values);
export const deleteInvoiceNote = (id: Id) => internalAPIResource().delete<unknown>(GET_INVOICES_NOTE_URL(id));
/** Only one note can be in use: the back end switches the others off. */
export const toggleInvoiceNote = (id: Id) => internalAPIResource().post<unknown>(TOGGLE_INVOICES_NOTE_URL(id));
