import { INIT_STATE } from '@/state/actionTypes';
import { ask, latest, send } from '@/state/effects';
import { acceptedAnswer } from '@/utils/answer';
import * as requests from '../api/requests';
import * as actions from './actions';
import { resolveCouponsFromApi, resolveDiscountsFromApi } from './selectors';

function* prefetch() {
  yield* send(actions.fetchAllCoupons());
  yield* send(actions.fetchAllDiscounts());
}

function* loadCoupons() {
  try {
    const { data } = acceptedAnswer(yield* ask((signal) => requests.fetchAllCoupons({}, signal)()));
    if (Array.isArray(data)) yield* send(actions.setCoupons(resolveCouponsFromApi(data)));
  } catch {
    // What is kept stays.
  }
}

function* loadDiscounts() {
  try {
    const { data } = acceptedAnswer(yield* ask((signal) => requests.fetchAllDiscounts({}, signal)()));
    if (Array.isArray(data)) yield* send(actions.setDiscounts(resolveDiscountsFromApi(data)));
  } catch {
    // What is kept stays.
  }
}

/** Registers what this area does in the background. */
export function* discountsSaga() {
  yield latest(INIT_STATE, prefetch);
  yield latest(actions.FETCH_ALL_COUPONS, loadCoupons);
  yield latest(actions.FETCH_ALL_DISCOUNTS, loadDiscounts);
}
