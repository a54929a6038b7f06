import { act, renderHook } from '@testing-library/react-native';
import { AroundApp } from '@/components/around.fixture';
import { queryCache } from '@/services/queryCache';
import { backEndByCall, later, settled, type Answer } from '@/state/backEnd.fixture';
import { logout, setCurrentLocation } from '@/state/global/actions';
import { store } from '@/state/store';
import { GET_PRODUCTS_URL, GET_TAGS_URL } from '../constants';
import type { ProductRecord } from '../types';
import { forgetDeletedProducts, newestKept, refreshCollections } from './kept';
import { useProduct, useProductHistories, useProducts } from './queries';
import { changeProduct } from './requests';
import { isProductSaved, useProductChange } from './useProductChange';

const tee: ProductRecord = { id: 7, title: 'Tee', status: 0, quantity: 4, tags: [{ id: 3, tag: 'Sale' }], variations: [{ id: 71, variant: 'S' }] };
const page = (...data: object[]): Answer => [200, { products: { data, current_page: 1, next_page_url: null } }];
const listUrl = (location: number) => `GET ${GET_PRODUCTS_URL({ page: undefined, location_id: location, search: '' })}`;
const answers: Record<string, Answer | Promise<Answer>> = {
  'GET v2/products/7?location_id=3': [200, { product: tee }],
  [listUrl(3)]: page({ ...tee, variations: undefined }, { id: 8, title: 'Cap' }),
};

/** A list, and a product that a push has opened by its id as a text. */
const open = async () => {
  const hook = renderHook(() => ({
    product: useProduct({ product_id: '7' }),
    products: useProducts({ search: '' }),
    publish: useProductChange({ send: () => changeProduct(7, { title: 'Tee', status: 1 }), isDone: isProductSaved }),
  }), { wrapper: AroundApp });
  await act(settled);
  return hook.result;
};

beforeEach(() => {
  queryCache.clear();
  store.dispatch(logout());
  store.dispatch(setCurrentLocation({ id: 3, name: 'Yaba' }));
});
afterEach(() => { jest.restoreAllMocks(); });

test('what was saved shows everywhere at once, with the stock of this location', async () => {
  backEndByCall(answers);
  const shown = await open();
  const slow = later<Answer>();
  backEndByCall({ 'PUT products/7': [200, { product: { ...tee, status: 1, quantity: 99, store: { id: 1 } } }], 'GET v2/products/7?location_id=3': slow.answer, [listUrl(3)]: slow.answer });
  act(() => { void shown.current.publish.run(); });
  await act(settled);
  expect(shown.current.product.data?.product).toEqual({ ...tee, status: 1 });
  expect(shown.current.products.rows[0]).toEqual({ ...tee, status: 1, variations: undefined });
  expect(store.getState().products.products?.[7]).not.toHaveProperty('store');
});

test.each<[string, Answer | undefined]>([['an answer without the product', [200, {}]], ['a lost answer', undefined]])('%s is no success, and what is shown loads again', async (_, answer) => {
  backEndByCall(answers);
  const shown = await open();
  backEndByCall({ ...answers, 'GET v2/products/7?location_id=3': [200, { product: { ...tee, status: 1 } }], ...(answer && { 'PUT products/7': answer }) });
  let isDone: boolean | undefined;
  await act(async () => {
    isDone = await shown.current.publish.run();
    await settled();
  });
  expect(isDone).toBe(false);
  if (!answer) expect(shown.current.product.data?.product.status).toBe(1);
});

test('a deleted product is nowhere, and nobody asks for it again', async () => {
  backEndByCall(answers);
  const shown = await open();
  backEndByCall({ [GET_TAGS_URL()]: [200, { tags: [] }], [listUrl(3)]: page({ id: 8, title: 'Cap' }) });
  await act(async () => {
    forgetDeletedProducts(store.dispatch, [7]);
    await settled();
  });
  expect(shown.current.products.rows.map(({ id }) => id)).toEqual([8]);
  expect(newestKept(7)).toBeUndefined();
  expect((globalThis.fetch as jest.Mock).mock.calls.flat().filter((address) => String(address).includes('products/7'))).toEqual([]);
});

test('a renamed collection has its new name in the products that will be saved', async () => {
  backEndByCall(answers);
  await open();
  act(() => { void refreshCollections(store.dispatch, [{ id: 3, tag: 'Clearance' }]); });
  expect(newestKept(7)?.tags).toEqual([{ id: 3, tag: 'Clearance' }]);
  expect(store.getState().products.tags).toEqual({ 3: { id: 3, tag: 'Clearance' } });
});

test('another location is another stock', async () => {
  backEndByCall({ ...answers, 'GET v2/products/7?location_id=4': [200, { product: { ...tee, quantity: 0 } }], [listUrl(4)]: page() });
  const shown = await open();
  act(() => { store.dispatch(setCurrentLocation({ id: 4, name: 'Ikeja' })); });
  expect(shown.current.product.data).toBeUndefined();
  await act(settled);
  expect([shown.current.product.data?.product.quantity, shown.current.products.rows]).toEqual([0, []]);
});

test('two movements alike both stand in the ledger', async () => {
  const entry = { action: 'added', quantity: 1, quantity_before: 1, quantity_after: 2, created_at: '2024-03-05 14:20:00' };
  backEndByCall({
    'GET product_variations/71/histories?is_variation=true&from_date=2024-03-03&limit=15&location_id=3':
      [200, { ledger_history: { total_added: 2, history: { data: [entry, entry], current_page: 1, next_page_url: null } } }],
  });
  const { result } = renderHook(() => useProductHistories({ product_id: '71', is_variation: true, from_date: '2024-03-03' }), { wrapper: AroundApp });
  await act(settled);
  expect(result.current.rows).toHaveLength(2);
  expect(result.current.answers[0]?.ledger_history.total_added).toBe(2);
});
