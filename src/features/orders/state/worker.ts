import { internalAPIResource } from '@/services/rest';
import { ask, latest, send } from '@/state/effects';
import type { OrderRecord } from '../types';
import { FETCH_ORDER, updateOrder, type fetchOrder } from './actions';

function* loadOrder({ payload: id, callback }: ReturnType<typeof fetchOrder>) {
  try {
    const answer = yield* ask(() => internalAPIResource().get<{ order?: OrderRecord }>(`/orders/${id}`));
    if (answer?.order) yield* send(updateOrder(answer.order));
    callback?.('success', answer);
  } catch (error) {
    callback?.('error', error);
  }
}

/** Registers what this area does in the background. */
export function* ordersWorker() {
  yield latest(FETCH_ORDER, loadOrder);
}
