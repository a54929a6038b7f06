/*
 * Does the background work of the products area: it waits for commands, asks the API, stores what
 * came and tells the command's callback. Answers pass through readPage before products are
 * touched, so a failed load leaves the kept ones as they were. A newer command of the same kind
 * ends the run before it, and then only the "finally" blocks of the old run still execute.
 */
import { ask, latest, read, send } from '@/state/effects';
import { getCurrentLocation } from '@/state/global/selectors';
import { isRefusal } from '@/utils/answer';
import * as requests from '../api/requests';
import { UI_STATE_FETCHING_PRODUCTS, UI_STATE_FETCHING_PRODUCTS_DONE } from '../constants';
import type { ProductsPage } from '../types';
import * as actions from './actions';
import { getAllProducts, resolveProductsFromApi } from './selectors';

/** An answer without its list is a failure, not an empty shop. */
function readPage({ products: { data, ...pagination } }: ProductsPage) {
  // A missing "products" already throws while the parameter is taken apart; this catches a list
  // that is null or something else.
  if (!Array.isArray(data)) throw new Error('The answer holds no products');
  return { found: resolveProductsFromApi(data), pagination };
}

/**
 * Page 1 replaces the kept products, later pages are merged into them.
 */
function* loadPage({ payload: { page }, callback }: ReturnType<typeof actions.fetchAllProducts>) {
  try {
    yield* send(actions.setProductsUIState(UI_STATE_FETCHING_PRODUCTS));
    const answer = yield* ask((signal) => requests.fetchAllProducts({ page }, signal));
    // The products stay and the callback hears nothing, but "finally" still sets the state to
    // done.
    if (isRefusal(answer)) return;
    const { found, pagination } = readPage(answer);
    // The kept products are read after the answer has come, so what was added meanwhile is not
    // lost. For the same id the loaded record wins.
    yield* send(actions.setProducts(page > 1 ? { ...(yield* read(getAllProducts)), ...found } : found));
    yield* send(actions.setProductsPagination(pagination));
    callback?.('success', found);
  } catch (error) {
    callback?.('error', error);
  } finally {
    // Also when a newer run ends this one, which then says again that it is fetching.
    yield* send(actions.setProductsUIState(UI_STATE_FETCHING_PRODUCTS_DONE));
  }
}

/**
 * Merges what it finds into the kept products and leaves the UI state alone. A refusal in the body
 * has no products, so it ends as an error here.
 */
function* search({ payload, callback }: ReturnType<typeof actions.searchProduct>) {
  try {
    const { found, pagination } = readPage(yield* ask((signal) => requests.fetchAllProducts(payload, signal)));
    yield* send(actions.updateProducts(found));
    yield* send(actions.setProductsPagination(pagination));
    callback?.('success', found);
  } catch (error) {
    callback?.('error', error);
  } finally {
    // Runs after success, after failure and when a newer search ends this one, so a caller can
    // rely on it to stop waiting.
    callback?.('completed');
  }
}

function* loadTags() {
  try {
    yield* send(actions.setTags(yield* ask(requests.fetchCollections)));
  } catch {
    // The collections that are shown stay.
  }
}

function* loadActivities({ payload: { productId, status }, callback }: ReturnType<typeof actions.getProductActivityLogInfoByStatus>) {
  try {
    const location = yield* read(getCurrentLocation);
    const answer = yield* ask((signal) => requests.fetchActivities(productId, status, location?.id, signal));
    // Only an answer with a true status is stored; the callback gets the answer in either case.
    if (answer.status && !isRefusal(answer)) yield* send(actions.setProductActivityLogInfoByStatus(status, answer.product_activities, productId));
    callback?.('success', answer);
  } catch (error) {
    callback?.('error', error);
  }
}

/** Registers what this area does in the background. */
export function* productsSaga() {
  // The app may have been closed while it fetched.
  yield* send(actions.setProductsUIState(UI_STATE_FETCHING_PRODUCTS_DONE));
  // The kinds do not end each other: a search leaves a page that is loading alone.
  yield latest(actions.FETCH_ALL_PRODUCTS, loadPage);
  yield latest(actions.SEARCH_PRODUCTS, search);
  yield latest(actions.FETCH_ALL_TAGS, loadTags);
  yield latest(actions.FETCH_PRODUCT_ACTIVITY_LOG_BY_STATUS, loadActivities);
}
