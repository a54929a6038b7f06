/*
 * Tests how products, collections and ledgers that are kept in the app follow a change: what shows
 * at once, what is loaded again and what is sent. One component runs the queries and the mutations
 * side by side, so a change made through one hook can be seen in the others. Answers that are held
 * back separate what comes from the change itself from what a later load would bring.
 */
import { useLayoutEffect } from 'react';
import { act } from '@testing-library/react-native';
import { setCurrentLocation } from '@/state/global/actions';
import { asked, backEnd, dispatch, inTurn, later, noConnection, said, sent, show, showHook, status, store, wait } from '@/testing';
import type { ProductRecord } from '../types';
import { refreshCollections, refreshProducts } from './kept';
import { useCollectionQuery, useProduct, useProductHistories, useProducts } from './queries';
import { useDeleteVariation } from './useDeleteVariation';
import { useDeleteProduct, useStatusChange } from './useUpdateProduct';

const tags = [{ id: 3, tag: 'Sale' }];
const tee: ProductRecord = { id: 12, title: 'Tee', price: '2500.00', status: 0, quantity: 4, tags, variations: [{ id: 71, variant: 'S', quantity: 4 }] };
/**
 * The product as the list has it, without its variations.
 */
const row = { ...tee, variations: undefined };
/**
 * A single page: no next_page_url means that nothing follows.
 */
const page = (...data: object[]) => ({ products: { data, current_page: 1, next_page_url: null } });

/** A list, and a product that a push has opened by its id as a text. */
let shown: ReturnType<typeof useShown>;
/**
 * The product is asked for by the text 12 while the records have the number 12, so the tests also
 * cover that both mean the same product.
 */
const useShown = () => ({
  product: useProduct({ product_id: '12' }),
  products: useProducts({ search: '' }),
  publish: useStatusChange(tee),
  remove: useDeleteProduct(tee),
  // Of two screens.
  variations: [useDeleteVariation({ product: tee, event: 'deleted' }), useDeleteVariation({ product: tee, event: 'deleted' })] as const,
});
function Screen() {
  const current = useShown();
  // Copies the hooks' latest results out after each render, so that a test reads current values
  // and not those of the first render.
  useLayoutEffect(() => {
    shown = current;
  });
  return null;
}

/** What a screen would do on a press. */
async function run(change: () => unknown) {
  // The promise is not awaited, since some tests hold its answer back and act would never end.
  await act(async () => {
    void change();
  });
  await wait();
}

beforeEach(() => backEnd({ 'GET v2/products/12': { product: tee }, 'GET v2/products': page(row, { id: 8, title: 'Cap' }), 'GET v2/tags': { tags } }));

test('what was saved shows everywhere at once, with the stock of this location', async () => {
  await show(<Screen />);
  const [small, medium] = [
    { id: 71, variant: 'Small', quantity: 99 },
    { id: 72, variant: 'M', quantity: 6 },
  ];
  // The answer counts the stock of all locations: 99 and 6 make 105. This location has 4.
  const saved = { ...tee, status: 1, quantity: 105, variations: [small, medium], store: { id: 1 } };
  // The loads after the save never answer, so what is shown can come from the saved answer alone.
  backEnd({ 'PUT products/12': { product: saved }, 'GET v2/products/12': inTurn({ product: tee }, later()), 'GET v2/products': later() });
  await run(() => shown.publish.run(1));
  // The new name Small is taken over but the 4 is kept. M was not known here before, so its 6 is
  // all there is to show.
  expect(shown.product.data?.product).toEqual({ ...tee, status: 1, variations: [{ ...small, quantity: 4 }, medium] });
  expect(shown.products.rows[0]).toMatchObject({ id: 12, status: 1, quantity: 4 });
  // A field of the answer that tee doesn't have is not kept in the store.
  expect(store.getState().products.products?.[12]).not.toHaveProperty('store');
});

test.each([
  ['an answer without the product', {}],
  ['a lost answer', noConnection],
])('%s is no success, and what is shown loads again', async (_, answer) => {
  await show(<Screen />);
  // The product loads with status 1 from now on, as if the change had reached the server although
  // its answer is of no use.
  backEnd({ 'PUT products/12': answer, 'GET v2/products/12': { product: { ...tee, status: 1 } } });
  let isDone: boolean | undefined;
  await run(async () => {
    isDone = await shown.publish.run(1);
  });
  expect(isDone).toBe(false);
  // It may have been done all the same.
  expect(shown.product.data?.product.status).toBe(1);
});

test.each([
  ['deleted', { success: true }],
  ['deleted by somebody else', status(404)],
])('a product that was %s leaves the lists, and the screen that still shows it does not ask for it again', async (_, answer) => {
  await show(<Screen />);
  // The reload of the list stays open, so the row has to go because of the deletion. A 404 counts
  // as deleted too.
  backEnd({ 'GET v2/products': later(), 'DELETE products/12': answer });
  await run(() => shown.remove.run());
  expect(shown.products.rows.map(({ id }) => id)).toEqual([8]);
  // The one request is the first load; asking again for a product that is gone would fail.
  expect(asked().filter((path) => path.startsWith('v2/products/12'))).toHaveLength(1);
});

test("a product is published with the price that it has now; when that can't be loaded, nothing is sent", async () => {
  await show(<Screen />);
  // The first load before publishing fails and the second brings a new price.
  backEnd({ 'PUT products/12': { product: tee }, 'GET v2/products/12': inTurn(noConnection, { product: { ...tee, price: '3200.00' } }) });
  await run(() => shown.publish.run(1));
  expect(sent()).toEqual([]);
  expect(said()).toEqual([expect.stringContaining('nothing was changed')]);
  await wait(500);
  await run(() => shown.publish.run(1));
  // The 3200.00 was loaded just before sending; the 2500.00 of the product given to the hook would
  // have undone the new price.
  expect(sent()).toEqual([['PUT products/12', { title: 'Tee', price: '3200.00', status: 1 }]]);
});

test('a variation that is deleted while another one still is does not bring that one back', async () => {
  const sizes = ['S', 'M', 'L'].map((variant, place) => ({ id: 71 + place, variant }));
  // The first deletion gets no answer until the test gives it.
  const [shirt, first] = [{ ...tee, variations: sizes }, later<object>()];
  backEnd({ 'GET v2/products/12': { product: shirt }, 'PUT products/12': first });
  await show(<Screen />);
  await run(() => shown.variations[0].run(71));
  await run(() => shown.variations[1].run(72));
  // The second deletion waits for the first. Sent at once, it would be built from a list that
  // still has S.
  expect(sent()).toHaveLength(1);
  const rest = { product: { ...shirt, variations: sizes.slice(1) } };
  backEnd({ 'GET v2/products/12': rest });
  first.give(rest);
  await wait(50);
  // The first request keeps M and L, the second L alone. Without the wait, S would have been sent
  // along again.
  expect(sent()).toMatchObject([
    ['PUT products/12', { variations: sizes.slice(1) }],
    ['PUT products/12', { variations: sizes.slice(2) }],
  ]);
});

test('a renamed collection has its new name in the products at once', async () => {
  await show(<Screen />);
  // Neither reload answers, so the new name has to come from the collections that are passed in.
  backEnd({ 'GET v2/products/12': later(), 'GET v2/products': later() });
  await run(() => refreshCollections([{ id: 3, tag: 'Clearance' }]));
  expect(shown.product.data?.product.tags).toEqual([{ id: 3, tag: 'Clearance' }]);
  // The store keeps collections by their id.
  expect(store.getState().products.tags).toEqual({ 3: { id: 3, tag: 'Clearance' } });
});

test('a first load from before a change does not show how things were, though nothing is known of the answer', async () => {
  // Both first loads are still under way when the refresh comes.
  const [products, collections] = [later(), later()];
  backEnd({
    'GET v2/products': inTurn(products, page({ ...row, price: '3200.00' })),
    'GET v2/tags': inTurn(collections, { tags: [{ id: 4, tag: 'Easter' }] }),
  });
  const opened = await showHook(() => [useProducts({}).rows[0]?.price, useCollectionQuery({}).rows[0]?.tag]);
  await run(() => refreshProducts());
  await run(() => refreshCollections());
  // The old answers arrive last, with 2500.00 and Sale, and must not replace what the refresh has
  // loaded.
  products.give(page(row));
  collections.give({ tags });
  await wait();
  expect(opened.current).toEqual(['3200.00', 'Easter']);
});

test('another location is another stock', async () => {
  await show(<Screen />);
  backEnd({ 'GET v2/products/12?location_id=4': { product: { ...tee, quantity: 0 } }, 'GET v2/products': page() });
  dispatch(setCurrentLocation({ id: 4, name: 'Yaba' }));
  // Checked before any answer: the stock of the former location must not show under the new one,
  // not even for a moment.
  expect(shown.product.data).toBeUndefined();
  await wait();
  expect([shown.product.data?.product.quantity, shown.products.rows]).toEqual([0, []]);
});

test('the ledger of a variation comes in pages, and two movements alike both stand in it', async () => {
  // Fifteen movements without an id and with the same content, as many as the limit of one page.
  const data = Array.from({ length: 15 }, () => ({ action: 'added', quantity: 1, quantity_before: 1, quantity_after: 2, created_at: '2024-03-05 14:20:00' }));
  const history = (current_page: number, next_page_url: string | null) => ({ ledger_history: { history: { data, current_page, next_page_url } } });
  // A next_page_url on the first page says that there is more; null on the second ends it.
  backEnd({ 'GET product_variations/71/histories': inTurn(history(1, 'next'), history(2, null)) });
  let ledger!: ReturnType<typeof useProductHistories>;
  function Ledger() {
    const current = useProductHistories({ product_id: '71', is_variation: true, from_date: '2024-03-03' });
    useLayoutEffect(() => {
      ledger = current;
    });
    return null;
  }
  await show(<Ledger />);
  await run(() => ledger.loadMore!());
  // Two pages of 15 make 30. If equal movements were merged, one would be left.
  expect(ledger.rows).toHaveLength(30);
  // The first request carries no page, and the second is the same path with page=2 added, so the
  // filters hold for both.
  const first = 'product_variations/71/histories?is_variation=true&from_date=2024-03-03&limit=15&location_id=7';
  expect(asked()).toEqual([first, `${first}&page=2`]);
});
