import type { Dispatch } from '@reduxjs/toolkit';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { changeKeptRows } from '@/services/keptRows';
import { queryCache } from '@/services/queryCache';
import { resolveStats } from '@/state/global/actions';
import { idOf, isRecord } from '@/utils/answer';
import { removeOrders, updateOrder } from '../state/actions';
import type { OrderRecord } from '../types';
import { orderKey } from './queries';

const refresh = (...queryKey: unknown[]) => queryCache.invalidateQueries({ queryKey });
const changeRows = (change: (rows: OrderRecord[]) => OrderRecord[]) => changeKeptRows([QUERY_KEYS.ZAVLO_ORDERS], 'orders', change);

/** What an order changes besides itself: lists, the payments to choose from, the stock and the home screen's figures. */
function refreshAround(dispatch: Dispatch) {
  for (const name of [QUERY_KEYS.ZAVLO_ORDERS, QUERY_KEYS.ZAVLOTRANSACTIONS, QUERY_KEYS.ZAVLOPRODUCTS]) void refresh(name);
  dispatch(resolveStats());
}

/**
 * To be called after every change of orders: one recorded, edited, paid, refunded, shipped or cancelled, here or in another area, also
 * after a change whose answer was lost. What the answer tells of the order shows everywhere at once; the rest is fetched again. Ends when
 * the order on the screen has come, or could not be had.
 */
export function refreshOrders(dispatch: Dispatch, answered?: unknown): Promise<void> {
  const id = isRecord(answered) ? idOf(answered.id) : undefined;
  if (id !== undefined) {
    // The whole shop may come with it, which is kept elsewhere.
    const { store: _, ...saved } = { ...answered as OrderRecord & { store?: unknown }, id };
    queryCache.setQueryData<{ order: OrderRecord }>(orderKey(id), (kept) => kept && { order: { ...kept.order, ...saved } });
    changeRows((rows) => rows.map((row) => (row.id === id ? { ...row, ...saved } : row)));
    dispatch(updateOrder(saved));
  }
  refreshAround(dispatch);
  return refresh(QUERY_KEYS.ZAVLO_ORDER_BY_ID);
}

export function forgetDeletedOrders(dispatch: Dispatch, ids: readonly number[]) {
  changeRows((rows) => rows.filter(({ id }) => !ids.includes(id)));
  for (const id of ids) queryCache.removeQueries({ queryKey: orderKey(id) });
  dispatch(removeOrders(ids));
  refreshAround(dispatch);
}

export const refreshInvoiceNotes = () => refresh(QUERY_KEYS.ZAVLO_INVOICES_NOTES);
