/** @jest-environment node */
import type { CouponRecord, DiscountItemsPage, DiscountRecord } from '@/features/discounts/types';
import type { ProductRecord } from '@/features/products/types';
import { phone } from '../phone.fixture';

/**
 * Each test passes a world name of its own, so that the discounts and coupons of one do not turn
 * up in the other. The type given to get is only a cast; the answer is not checked against it.
 */
async function open(world: string) {
  const merchant = phone(world);
  await merchant.signIn('busy');
  const get = async <Answer>(path: string) => (await merchant.ask(`GET /api/${path}`)).json as Answer;
  return { ...merchant, get };
}
/**
 * The period reaches from 2020 to 2099, so whatever is made with these terms is running when the
 * test runs. It covers nothing until a test names products or collections.
 */
const terms = {
  type: 'percentage',
  max_discount: 0,
  valid_from: '2020-01-01 00:00',
  valid_till: '2099-01-01 00:00',
  all: false,
  collections: [],
  product_variations: [],
};

test('a product shows its discount and what it costs by it, until the discount no longer covers it', async () => {
  const { ask, get, faults } = await open('discounted');
  const product = async () => (await get<{ product: ProductRecord }>('v2/products/3?location_id=1')).product;
  // Kept as the measure for later: once the discount is gone, the product must equal this in every
  // field, not only in price.
  const before = await product();
  const { json } = await ask('POST /api/v2/discounts', { ...terms, value: 20, products: [3] });
  const { id } = json.discount as DiscountRecord;
  expect(json).toMatchObject({ success: true, discount: { is_active: true, products_count: 1 } });
  // Twenty percent off leaves 0.8 of the price: 15000 would become "12000.00". Amounts are
  // compared as texts with two decimals.
  expect(await product()).toMatchObject({
    has_discount: true,
    discounts: [{ id, type: 'percentage', value: '20.00' }],
    sales: (Number(before.price) * 0.8).toFixed(2),
  });
  await ask(`POST /api/v2/discounts/${id}/remove-item`, { products: [3] });
  expect(await product()).toEqual(before);
  await ask(`POST /api/v2/discounts/${id}/add-item`, { all: false, products: [3], collections: [1], product_variations: [] });
  // The product was removed before, so the two items are product 3, added again, and collection 1.
  expect((await get<DiscountItemsPage>(`v2/discounts/${id}/getItems?limit=10`)).total).toBe(2);
  await ask(`DELETE /api/v2/discounts/${id}`);
  expect(await product()).toEqual(before);
  expect((await ask(`GET /api/v2/discounts/${id}?products=false`)).status).toBe(404);
  expect(await faults()).toEqual([]);
});

test('a code is given once, and lists tell running from expired coupons', async () => {
  const { ask, get } = await open('coupons');
  const coupon = { ...terms, value: 5, products: [], code: 'owambe15', description: '', minimum_value: 0, class: 'cart' };
  // The shop already has OWAMBE15, so the same code in small letters must be refused: capitals
  // make no difference.
  expect((await ask('POST /api/v2/coupons', coupon)).json.errors).toHaveProperty('code');
  await ask('POST /api/v2/coupons', { ...coupon, code: 'NEW5' });
  const codes = async (filter: string) => (await get<{ data: CouponRecord[] }>(`v2/1/coupons?${filter}&limit=10&search=`)).data.map(({ code }) => code);
  // The new coupon comes first, before the two running ones that the shop had from the start.
  expect(await codes('expired=&status=active')).toEqual(['NEW5', 'GELE2000', 'OWAMBE15']);
  // Ten is also the limit of the page, so this shows that there are at least ten expired coupons.
  expect(await codes('expired=1')).toHaveLength(10);
});
