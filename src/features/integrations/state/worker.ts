import { call, race, take } from 'redux-saga/effects';
import { handleError } from '@/services/rest';
import { INIT_STATE } from '@/state/actionTypes';
import { isRecord } from '@/utils/answer';
import { ask, latest, send } from '@/state/effects';
import { setCustomerCharge } from '@/state/settings/actions';
import { changeCustomerCharge, fetchMetaIntegration, fetchPaymentMethods } from '../api/requests';
import * as actions from './actions';

function* prefetch() {
  yield* send(actions.fetchAllIntegrations());
  yield* send(actions.fetchAllPaymentMethods());
}

function* loadMeta() {
  try {
    const answer = yield* ask(fetchMetaIntegration);
    if (answer && answer.success === true) yield* send(actions.setMetaIntegration(answer.integration ?? null));
  } catch {
    // The connection that is known stays.
  }
}

/** An answer that was on its way when the merchant unlinked the page, or connected one, knows nothing of that yet. */
function* loadMetaUnlessChanged({ callback }: ReturnType<typeof actions.fetchAllIntegrations>) {
  try {
    yield race([call(loadMeta), take([actions.DISCONNECT_META_INTEGRATION, actions.SET_META_INTEGRATION])]);
  } finally {
    // Also when a newer load has taken over.
    callback?.('completed');
  }
}

function* loadPaymentMethods() {
  try {
    const answer = yield* ask(fetchPaymentMethods);
    if (answer && answer.success === true && isRecord(answer.payment_methods)) yield* send(actions.setPaymentMethods(answer.payment_methods));
  } catch {
    // The switches stay as they are.
  }
}

function* saveCustomerCharge({ desiredState, callback }: ReturnType<typeof actions.updateCustomerCharge>) {
  callback?.(true);
  try {
    const answer = yield* ask(() => changeCustomerCharge(desiredState));
    if (answer?.success === true) yield* send(setCustomerCharge(Boolean(answer.data?.charge_customer)));
  } catch (failure) {
    handleError(failure);
  } finally {
    callback?.(false);
  }
}

/** Registers what this area does in the background. */
export function* integrationsSaga() {
  yield latest(INIT_STATE, prefetch);
  yield latest(actions.FETCH_ALL_INTEGRATIONS, loadMetaUnlessChanged);
  yield latest(actions.FETCH_PAYMENT_METHODS, loadPaymentMethods);
  yield latest(actions.UPDATE_CUSTOMER_CHARGE, saveCustomerCharge);
}
