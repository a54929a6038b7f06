import { INIT_STATE } from '../actionTypes';
import { isRecord, isRefusal, listOf } from '@/utils/answer';
import { ask, latest, send } from '../effects';
import * as actions from './actions';
import { identifyUser, reportStoreProfile } from './identity';
import { fetchAccount, fetchBank, fetchStore } from './requests';

function* prefetch() {
  yield* send(actions.fetchStoreInfo());
  yield* send(actions.fetchAccountInfo());
  yield* send(actions.fetchBankInfo());
}

function* loadStore({ callback }: ReturnType<typeof actions.fetchStoreInfo>) {
  try {
    const answer = yield* ask(fetchStore);
    if (isRefusal(answer)) return;
    const { store, wraps, about_to_expire, expired_domains } = answer;
    if (!isRecord(store)) throw new TypeError('The back end answered without a store');
    reportStoreProfile(store);
    yield* send(
      actions.setStoreInfo({
        ...store,
        wrapped: isRecord(wraps) ? wraps : {},
        about_to_expire: listOf(about_to_expire),
        expired_domains: listOf(expired_domains),
      }),
    );
    callback?.('success', store);
  } catch (failure) {
    callback?.('error', failure);
  }
}

function* loadAccount({ callback }: ReturnType<typeof actions.fetchAccountInfo>) {
  try {
    const account = yield* ask(fetchAccount);
    if (!isRecord(account) || isRefusal(account)) throw new TypeError('The back end answered without an account');
    yield* send(actions.setAccountInfo(account));
    identifyUser(account);
    callback?.('success', account);
  } catch (failure) {
    // The account that is shown stays.
    callback?.('error', failure);
  }
}

function* loadBank() {
  try {
    const answer = yield* ask(fetchBank);
    if (!isRecord(answer) || isRefusal(answer)) return;
    yield* send(actions.setBankInfo(isRecord(answer.account) ? answer.account : {}));
  } catch {
    // The account that is shown stays.
  }
}

export function* settingsSaga() {
  yield latest(INIT_STATE, prefetch);
  yield latest(actions.FETCH_STORE_INFO, loadStore);
  yield latest(actions.FETCH_ACCOUNT_INFO, loadAccount);
  yield latest(actions.FETCH_BANK_INFO, loadBank);
}
