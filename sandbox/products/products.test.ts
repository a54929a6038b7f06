/** @jest-environment node */
import { GET_PRODUCTS_URL } from '@/features/products/constants';
import { withoutVariation } from '@/features/products/logic/variations';
import type { Collection, ProductActivityPage, ProductRecord, StockLedgerPage, StockLedgerSummary } from '@/features/products/types';
import { phone } from '../phone.fixture';

/** The owner of the busy shop at its first location. */
async function merchant(world: string) {
  // Each test passes a world name of its own, and is signed in before it gets the helpers.
  const { ask, signIn, faults } = phone(`products-${world}`);
  await signIn('busy');
  const get = async <Answer>(path: string) => (await ask(`GET /api/${path}`)).json as Answer;
  return {
    ask,
    faults,
    get,
    // Quantities in the answer are those of the location asked for, so a test can compare two
    // locations of the same product.
    product: async (id: number, location = 1) => (await get<{ product: ProductRecord }>(`v2/products/${id}?location_id=${location}`)).product,
    // The parameters come last and can override the defaults. Variations are left out of these
    // records, but variationCount still tells how many there are.
    list: async (parameters: object) =>
      (await get<{ products: { data: ProductRecord[]; total: number } }>(GET_PRODUCTS_URL({ location_id: 1, variations: false, ...parameters }))).products,
  };
}

// First makes sure that the sample data has at least one product of each kind, then that the
// server's filters find the same products as a filter over the full list.
test('the lists hold something of everything that a merchant filters by', async () => {
  const { list, faults } = await merchant('lists');
  const all = await list({ limit: 1000 });
  // The comparisons below need the full list, so the limit has to cover the total.
  expect(all.total).toBe(1000);
  // Just the truth of the result counts, so a reserved quantity of 0 means that the product is not
  // of that kind.
  const kinds: ((product: ProductRecord) => unknown)[] = [
    ({ has_discount }) => has_discount,
    ({ image }) => !image,
    ({ manage_stock }) => !manage_stock,
    ({ reserved_quantity }) => reserved_quantity,
    ({ title }) => title.length > 80,
  ];
  for (const kind of kinds) expect(all.data.filter(kind).length).toBeGreaterThan(0);
  // Each pair holds what the server is asked and the same condition on the record. Zeros matter:
  // in the query they are the text '0', which is truthy, so a status or a maximum of 0 does
  // filter. The server looks for a collection anywhere in a product's list, while the check here
  // looks at the first tag, so it relies on how the samples are filled.
  const filters: [parameters: object, fits: (product: ProductRecord) => boolean][] = [
    [{ max_stock: 0 }, ({ quantity }) => quantity === 0],
    [{ min_stock: 1, max_stock: 3 }, ({ quantity }) => [1, 2, 3].includes(Number(quantity))],
    [{ status: 0 }, ({ status }) => status === 0],
    [{ collection: 3 }, ({ tags }) => tags?.[0]?.id === 3],
    [{ search: 'aso oke' }, ({ title }) => /aso oke/i.test(title)],
  ];
  for (const [parameters, fits] of filters) {
    const found = await list({ limit: 1000, ...parameters });
    // Without this, two empty lists would count as a match.
    expect(found.data.length).toBeGreaterThan(0);
    // Order is compared too, so a filter must keep the order of the full list.
    expect(found.data).toEqual(all.data.filter(fits));
  }
  expect(await faults()).toEqual([]);
});

// The steps build on one another: each request works on the product as the one before left it, up
// to the deletion.
test('a product is added with variations, comes back whole with changes, and loses a variation', async () => {
  const { ask, product, faults } = await merchant('saves');
  // Prices come both as text and as a number, and the stock of M as empty text, because the form
  // may send any of these. The stock of 10 for the whole product must have no effect, since the
  // variations bring their own.
  const added = (
    await ask('POST /api/products', {
      title: 'Tee',
      description: '',
      details: '',
      images: [],
      image: null,
      price: null,
      sales: null,
      cost: null,
      stock: 10,
      quantity: 10,
      unit: 'pc',
      location_id: 1,
      location_ids: [1, 2],
      has_variation: true,
      tags: ['Menswear', 'Never seen before'],
      options: [{ name: 'Size', values: ['S', 'M'] }],
      variations: [
        { variant: 'S', price: '2500', stock: 4, quantity: 4, sales: '' },
        { variant: 'M', price: 2700, stock: '', quantity: '', sales: '' },
      ],
    })
  ).json.product as ProductRecord;
  const loaded = await product(added.id);
  // The quantity is the sum over the variations, 4 + 0, and not the 10 that was sent. Two location
  // ids switch use_multilocation on.
  expect(loaded).toMatchObject({
    quantity: 4,
    min_selling_price: 2500,
    variationCount: 2,
    use_multilocation: true,
    variations: [
      { variant: 'S', quantity: 4 },
      { variant: 'M', quantity: 0 },
    ],
  });
  expect(loaded.tags?.map(({ tag }) => tag)).toEqual(['Menswear', 'Never seen before']);
  // The product is offered at locations 1 and 2, but its first stock lies at location 1, which the
  // request named in location_id.
  expect((await product(added.id, 2)).quantity).toBe(0);

  const [small, medium] = loaded.variations!;
  // The list of variations that is sent replaces the old one, so leaving M out deletes it. The 99
  // must be ignored: S keeps its 4, as stock is changed by another request.
  const saved = await ask(`PUT /api/products/${added.id}`, { ...withoutVariation(loaded, medium!.id), title: 'T-shirt', quantity: 99 });
  expect(saved.json.product).toMatchObject({ title: 'T-shirt', variations: [{ id: small!.id }], quantity: 4 });
  // No variations are sent here, so the remaining one must stay.
  const published = { title: 'T-shirt', price: '0.00', status: 0 };
  expect((await ask(`PUT /api/products/${added.id}`, published)).json.product).toMatchObject({ published: false, variationCount: 1 });
  // A single space passes the schema's required text and is refused by the check on the trimmed
  // title.
  expect((await ask(`PUT /api/products/${added.id}`, { ...published, title: ' ' })).json).toMatchObject({ errors: { title: [expect.any(String)] } });
  expect((await ask(`DELETE /api/products/${added.id}`)).json).toEqual({ success: true });
  expect((await ask(`GET /api/v2/products/${added.id}?location_id=1`)).status).toBe(404);
  expect(await faults()).toEqual([]);
});

test('stock changes at one location, and the ledger tells how it came about', async () => {
  const { ask, get, product, list, faults } = await merchant('stock');
  // The product needs enough stock at location 1, no variations, so that its own quantity can
  // change, and a stock that is counted.
  const { id } = (await list({ limit: 1000, min_stock: 5 })).data.find(({ variationCount, manage_stock }) => variationCount === 0 && manage_stock)!;
  const before = Number((await product(id)).quantity);
  // Kept to show later that the moves at location 1 leave location 2 alone.
  const elsewhere = (await product(id, 2)).quantity;
  const change = (action: string, quantity: string) => ask(`PATCH /api/products/${id}/stock?location_id=1`, { action, id, location_id: 1, quantity });
  await change('add', '5');
  await change('remove', '2');
  // After +5 and -2 there are before + 3 pieces, so asking for before + 4 is one too many. With 5
  // at first, 8 are left and 9 are refused.
  expect((await change('remove', String(before + 4))).status).toBe(422);
  expect([(await product(id)).quantity, (await product(id, 2)).quantity]).toEqual([before + 3, elsewhere]);

  const ledger = async (query: string) => (await get<StockLedgerPage>(`products/${id}/histories?location_id=1&is_variation=false&${query}`)).ledger_history;
  // Empty dates set no bound. What remains beside the history are the totals, which the summary
  // must repeat below.
  const { history, ...totals } = await ledger('limit=1000&from_date=&to_date=');
  expect(history.data.slice(0, 2)).toMatchObject([
    { action: 'removed', quantity: -2, quantity_after: before + 3 },
    { action: 'added', quantity: 5, quantity_before: before },
  ]);
  // Each entry must begin where the next older one ended, also where recorded moves meet the
  // invented past. The oldest has no neighbour to compare with and is left out.
  for (const [place, entry] of history.data.slice(0, -1).entries()) expect(entry.quantity_before).toBe(history.data[place + 1]!.quantity_after);
  expect((await get<{ product_history: StockLedgerSummary }>(`products/${id}/histories/summary?location_id=1`)).product_history).toEqual(totals);
  // The day is taken from the latest entry, so it is the ledger's own day and not that of the
  // test's clock. Invented additions are at least 40 hours old, so the totals of this day hold
  // just the two moves above.
  const today = history.data[0]!.created_at.slice(0, 10);
  expect(await ledger(`from_date=${today}&to_date=${today}`)).toMatchObject({ total_removed: 2, total_added: 5 });
  const { product_activities } = await get<ProductActivityPage>(`products/${id}/activities/removed?location_id=1`);
  // The activity shows the removal of 2 without its sign.
  expect(product_activities.data[0]).toMatchObject({ subject: { id }, properties: { quantity: 2 } });
  expect(await faults()).toEqual([]);
});

test('a variation has its own stock, ledger and page', async () => {
  const { ask, get, list, product, faults } = await merchant('variations');
  // Four variations are needed because the expected answer below lists four places.
  const { id } = (await list({ limit: 1000 })).data.find(({ variationCount }) => variationCount === 4)!;
  const [first, second] = (await product(id)).variations!;
  // Just the first variation is named, so the second must keep its quantity.
  await ask(`PATCH /api/products/${id}/stock?location_id=1`, {
    action: 'add',
    id,
    location_id: 1,
    variations: [{ product_variation_id: first!.id, quantity: 3, stock: first!.quantity, variant: first!.variant }],
  });
  const { product_variations: changed } = await get<{ product_variations: object }>(`product_variations/${first!.id}?location_id=1`);
  // The answer holds the variation's own fields and, under product, the whole product with its
  // variations in their usual order.
  expect(changed).toMatchObject({ quantity: Number(first!.quantity) + 3, product: { id, variations: [{}, { quantity: second!.quantity }, {}, {}] } });
  const { ledger_history } = await get<StockLedgerPage>(`product_variations/${first!.id}/histories?location_id=1&is_variation=true&limit=15`);
  expect(ledger_history.history.data[0]).toMatchObject({ action: 'added', quantity: 3, user: { name: 'Adunni Balogun' } });
  expect(await get(`product_variations/${first!.id}/histories/summary?location_id=1`)).toHaveProperty('summary.total_sold');
  expect(await faults()).toEqual([]);
});

test('collections are made, filled, renamed and deleted, and their products follow', async () => {
  const { ask, get, product, faults } = await merchant('collections');
  const { tags } = (await ask('POST /api/tags', { tag: 'Clearance' })).json as { tags: Collection[] };
  // The answer to the creation is searched by name, because the new collection's id isn't known
  // beforehand.
  const id = tags.find(({ tag }) => tag === 'Clearance')!.id;
  // The same name a second time is refused.
  expect((await ask('POST /api/tags', { tag: 'Clearance' })).status).toBe(422);
  await ask(`PUT /api/tags/${id}`, { id, tag: 'Clearance', products: ['12', '15'] });
  // This request names no products, so the two that were added before must remain.
  expect((await ask(`PUT /api/tags/${id}`, { tag: 'Last pieces' })).json.status).toBe('success');
  const { collection } = await get<{ collection: Collection }>(`tags/${id}`);
  // Product 12 was already in one collection, so the new one comes second among its tags.
  expect(collection).toMatchObject({ tag: 'Last pieces', products_count: 2, products: [{ id: 15 }, { id: 12, tags: [{}, { id }] }] });
  expect((await ask(`DELETE /api/tags/${id}`)).json).toEqual({ status: 'success' });
  // The product survives the deletion and keeps its first collection.
  expect((await product(12)).tags).toHaveLength(1);
  expect(await faults()).toEqual([]);
});
