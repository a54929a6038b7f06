import { useProducts } from '@/features/products/public';
import { asked, backEnd, later, run, showHook } from '@/testing';
import { forgetDeletedOffer, refreshOffers } from './kept';
import { useDiscountItems, useDiscounts } from './queries';

const running = { status: 'active', expired: '', search: '' } as const;
const item = (kind: string) => ({ discountable_type: `App\\${kind}`, discountable_id: 5, discountable: {} });

beforeEach(() =>
  backEnd({
    'GET v2/1/discounts': { data: [{ id: 4 }, { id: 5 }], current_page: 1, next_page_url: null },
    'GET v2/discounts/4/getItems': { data: [item('Product'), item('Collection'), item('ProductVariation')], current_page: 1, next_page_url: null, total: 3 },
    'GET v2/products': { products: { data: [], current_page: 1, next_page_url: null } },
    'GET v2/tags': { tags: [] },
  }),
);

test('a product, a variation and a collection of the same number are three rows', async () => {
  const items = await showHook(() => useDiscountItems({ discount_id: 4 }));
  expect(items.current.rows.map(({ id }) => id)).toEqual(['product 5', 'collection 5', 'variation 5']);
  expect(items.current.answers[0]?.total).toBe(3);
});

test('a deleted discount leaves its list at once, and what it covered is fetched again', async () => {
  const discounts = await showHook(() => useDiscounts(running));
  backEnd({ 'GET v2/1/discounts': later() });
  await run(() => forgetDeletedOffer('discount', 4));
  expect(discounts.current.rows.map(({ id }) => id)).toEqual([5]);
  expect(asked().some((path) => path.startsWith('v2/products'))).toBe(true);
});

test('nothing is sold at the price from before a discount, however slow the new one comes', async () => {
  backEnd({ 'GET v2/products': { products: { data: [{ id: 7, price: 900 }], current_page: 1, next_page_url: null } } });
  const products = await showHook(() => useProducts({ search: '' }));
  expect(products.current.rows).toHaveLength(1);
  backEnd({ 'GET v2/products': later() });
  await run(() => refreshOffers('discount'));
  expect([products.current.rows, products.current.isLoading]).toEqual([[], true]);
});

test('a discount that may have been made shows if it was', async () => {
  const discounts = await showHook(() => useDiscounts(running));
  backEnd({ 'GET v2/1/discounts': { data: [{ id: 6 }, { id: 5 }, { id: 4 }], current_page: 1, next_page_url: null } });
  await run(() => refreshOffers('discount'));
  expect(discounts.current.rows).toHaveLength(3);
});
