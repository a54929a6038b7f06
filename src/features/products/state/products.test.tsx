/*
 * Runs the commands of the products area through the real store against a scripted back end and
 * checks what ends up in the slice. A test names its answers by method and path, dispatches
 * commands, waits for them to settle, then reads the kept products, the UI state and what the
 * callbacks heard. Answers made with "later" are held until the test gives them, which is how a
 * late answer to an abandoned command is played.
 */
import { setCurrentLocation } from '@/state/global/actions';
import { backEnd, inTurn, later, said, status, store, wait } from '@/testing';
import { GET_PRODUCTS_URL, GET_TAGS_URL, UI_STATE_FETCHING_PRODUCTS, UI_STATE_FETCHING_PRODUCTS_DONE } from '../constants';
import { ProductActions as actions } from '.';
import { getFormattedProducts, getFormattedTags } from './selectors';

/**
 * Extra fields come last, so a test can add a date or replace the title.
 */
const product = (id: number, more?: object) => ({ id, title: `Product ${id}`, ...more });
const page = (current_page: number, ...data: object[]) => ({ products: { data, current_page, total: 40 } });
const pageUrl = (page: number) => `GET ${GET_PRODUCTS_URL({ page })}`;
const searchUrl = (search: string) => `GET ${GET_PRODUCTS_URL({ search })}`;
const slice = () => store.getState().products;
/**
 * Keys that are whole numbers come out in ascending order whatever the order of insertion, so the
 * lists expected below are sorted by id.
 */
const kept = () => Object.keys(slice().products ?? {});

/**
 * The name is put before each status, so that "old completed" shows which command was heard.
 */
const heard = (name = '') => {
  const calls: string[] = [];
  return {
    calls,
    callback: (status: string) => {
      calls.push(name + status);
    },
  };
};

test('the first page replaces what is kept, a later one and a search add to it', async () => {
  // Product 9 is there beforehand and has to go with page 1. Page 2 then adds 2, and the search
  // adds 3.
  backEnd({ [pageUrl(1)]: page(1, product(1)), [pageUrl(2)]: page(2, product(2)), [searchUrl('a&b')]: page(1, product(3)) });
  const { calls, callback } = heard();
  store.dispatch(actions.addProduct(product(9)));
  for (const command of [actions.fetchAllProducts(1, callback), actions.fetchAllProducts(2, callback), actions.searchProduct('a&b', callback)]) {
    store.dispatch(command);
    // Without this wait the second page would end the first before its answer is stored.
    await wait();
  }
  expect(kept()).toEqual(['1', '2', '3']);
  // The search stores its own pagination too, so the page falls back from 2 to 1.
  expect(slice().product_pagination).toEqual({ current_page: 1, total: 40 });
  // Loading a page reports only its success; the final "completed" comes from the search.
  expect(calls).toEqual(['success', 'success', 'success', 'completed']);
});

test('of two commands of a kind only the last one counts; a search that was given up still ends', async () => {
  // The first request for page 1 hangs and the second is answered at once with product 2.
  const [slowPage, slowSearch] = [later(), later()];
  backEnd({ [pageUrl(1)]: inTurn(slowPage, page(1, product(2))), [searchUrl('a')]: slowSearch, [searchUrl('ab')]: page(1, product(3)) });
  const { calls, callback } = heard('old ');
  store.dispatch(actions.fetchAllProducts(1, callback));
  store.dispatch(actions.searchProduct('a', callback));
  store.dispatch(actions.fetchAllProducts());
  // Ending the first run sets the state to done, but the newer run sets it to fetching afterwards,
  // and that is what has to remain.
  expect(slice().ui).toBe(UI_STATE_FETCHING_PRODUCTS);
  await wait();
  store.dispatch(actions.searchProduct('ab'));
  await wait();
  // Both belong to runs that were ended. Were they still heard, 7 and 8 would appear among the
  // kept products.
  slowPage.give(page(1, product(7)));
  slowSearch.give(page(1, product(8)));
  await wait();
  expect(kept()).toEqual(['2', '3']);
  expect(slice().ui).toBe(UI_STATE_FETCHING_PRODUCTS_DONE);
  expect(calls).toEqual(['old completed']);
});

// The first "error" is from loading the page, the rest from the search. A refusal in the body
// makes the page return silently, while the search finds no products in it and fails, hence one
// "error" less.
test.each<[string, unknown, string[]]>([
  ['no list', {}, ['error', 'error', 'completed']],
  ['null for the list', { products: { data: null } }, ['error', 'error', 'completed']],
  ['a page of the network', '<html>', ['error', 'error', 'completed']],
  ['a refusal', status(403), ['error', 'error', 'completed']],
  ['a refusal in the body', { status: 403 }, ['error', 'completed']],
])('%s leaves products and collections as they were, without a word', async (_, answer, expected) => {
  backEnd({ [pageUrl(1)]: answer, [searchUrl('a')]: answer, [`GET ${GET_TAGS_URL()}`]: answer });
  store.dispatch(actions.addProduct(product(9)));
  store.dispatch(actions.setTags({ 3: { id: 3, tag: 'Sale' } }));
  const { calls, callback } = heard();
  store.dispatch(actions.fetchAllProducts(1, callback));
  await wait();
  store.dispatch(actions.searchProduct('a', callback));
  store.dispatch(actions.fetchAllTags());
  await wait();
  expect([kept(), Object.keys(slice().tags!), slice().ui]).toEqual([['9'], ['3'], UI_STATE_FETCHING_PRODUCTS_DONE]);
  expect(calls).toEqual(expected);
  expect(said()).toEqual([]);
});

test('activities are kept by product and kind, beside what is there', async () => {
  store.dispatch(setCurrentLocation({ id: 3, name: 'Yaba' }));
  const log = { data: [{ description: 'sold', created_at: '' }] };
  backEnd({
    'GET products/7/activities/sold?location_id=3': { status: true, product_activities: log },
    'GET products/7/activities/added?location_id=3': { status: false },
  });
  // The second kind is answered with status false, so only "product_sold" may be stored. The wait
  // keeps the second command from ending the first.
  for (const kind of ['product_sold', 'product_added'] as const) {
    store.dispatch(actions.getProductActivityLogInfoByStatus(7, kind));
    await wait();
  }
  expect(slice().activityLog).toEqual({ 7: { product_sold: { description: log } } });
});

test('the newest stand first, and odd ones keep nobody out', () => {
  const [older, newer] = [product(1, { created_at: '2024-03-05 14:20:00' }), product(3, { created_at: '2024-03-06 09:00:00' })];
  // Record 2 is null and has to be left out without upsetting the sorting of the others.
  store.dispatch(actions.setProducts({ 1: older, 2: null as never, 3: newer }));
  expect(getFormattedProducts(store.getState()).map(({ id }) => id)).toEqual([3, 1]);
  store.dispatch(actions.removeTag(3));
  expect(getFormattedTags(store.getState())).toEqual([]);
});

test('a list is not narrowed to a collection that is gone, wherever it was deleted', () => {
  const filters = { status: 1, tags: 3 };
  const tags = { 3: { id: 3, tag: 'Sale' }, 4: { id: 4, tag: 'Menswear' } };
  for (const deletion of [actions.removeTag(3), actions.setTags({ 4: tags[4] })]) {
    store.dispatch(actions.setTags(tags));
    store.dispatch(actions.setProductFilters(filters));
    // Collection 4 is not the one filtered by, so the filters have to survive its removal.
    store.dispatch(actions.removeTag(4));
    expect(slice().filters).toEqual(filters);
    store.dispatch(deletion);
    expect(slice().filters).toEqual({ status: 1 });
  }
});
