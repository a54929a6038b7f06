/*
 * Loads the summary, the list of settlements and the details of one day, and writes an answer to
 * the store only once it has passed its checks. Each load is tied to its own action type, so a
 * newer action replaces a running load of the same kind and leaves the other two alone. A failed
 * load changes no figures, and the finally blocks run even for a replaced one.
 */
import { ask, latest, read, send } from '@/state/effects';
import { getCurrentLocation } from '@/state/global/selectors';
import type { ActionCallback } from '@/state/slice';
import { acceptedAnswer, isRefusal } from '@/utils/answer';
import { fetchSettlement, fetchSettlements, fetchSummary, fetchSummarySilently } from '../api/requests';
import * as actions from './actions';
import { getAllSettlements } from './selectors';

function* loadSummary({ payload }: ReturnType<typeof actions.fetchTransactionSummary>) {
  // Silence is granted only when a summary is there already; while it is null, even a silent
  // request shows that it loads.
  const isSilent = payload.isSilent && (yield* read(({ transactions }) => transactions.transactionSummary)) !== null;
  if (!isSilent) yield* send(actions.setUIstate(true));
  try {
    yield* send(actions.setTransactionSummary(acceptedAnswer(yield* ask(isSilent ? fetchSummarySilently : fetchSummary))));
  } catch {
    // The figures that are shown stay.
  } finally {
    yield* send(actions.setUIstate(false));
  }
}

// The next two call back once, also when a newer one has taken their place: a spinner somewhere waits for it.

function* loadSettlements({ payload: { type, page }, callback }: ReturnType<typeof actions.fetchAllSetlements>) {
  // This value stands when the load is replaced: then neither the rest of the try nor the catch
  // runs, only the finally.
  let outcome: Parameters<ActionCallback> = ['error'];
  try {
    const location = yield* read(getCurrentLocation);
    const answer = yield* ask((signal) => fetchSettlements(page, location?.id, signal));
    outcome = ['error', answer];
    if (!answer || isRefusal(answer) || !Array.isArray(answer.settlements?.data)) return;
    // Read after the answer came, so the new page joins the list as it is now, not as it was when
    // the request left.
    const kept = type === 'more' ? yield* read(getAllSettlements) : [];
    yield* send(actions.setSetlements({ ...answer.settlements, data: [...kept, ...answer.settlements.data] }));
    // Set only after the store has the list, so whoever hears 'success' can read it there.
    outcome = ['success', answer];
  } catch (failure) {
    outcome = ['error', failure];
  } finally {
    callback?.(...outcome);
  }
}

function* loadSettlement({ payload: { transaction_date }, callback }: ReturnType<typeof actions.fetchSettlementDetails>) {
  let outcome: Parameters<ActionCallback> = ['error'];
  try {
    const answer = yield* ask((signal) => fetchSettlement(transaction_date, signal));
    outcome = ['error', answer];
    if (!answer || isRefusal(answer)) return;
    yield* send(actions.setSetlement(answer, transaction_date));
    outcome = ['success', answer];
  } catch (failure) {
    outcome = ['error', failure];
  } finally {
    callback(...outcome);
  }
}

/** Registers what this area does in the background. */
export function* transactionsSaga() {
  yield latest(actions.FETCH_TRANSACTION_SUMMARY, loadSummary);
  yield latest(actions.FETCH_ALL_SETTLEMENTS, loadSettlements);
  yield latest(actions.FETCH_SETTLEMENT, loadSettlement);
}
