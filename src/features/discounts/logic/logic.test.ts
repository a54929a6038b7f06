/*
 * Pins down how filters turn into addresses, how coupon codes are made and tidied, how differently
 * shaped items of the back end are read into one shape, and how items are sorted back into lists
 * of ids. The last two tests share three items of the same number, so only the kind can keep them
 * apart.
 */
import { GET_DISCOUNT_BY_ID_URL, GET_DISCOUNTS_URL } from '../constants';
import type { ItemRef } from '../types';
import { formatCouponCode, generateCouponCode } from './couponCode';
import { itemLists, readOfferItem, removalOf } from './items';

// An undefined filter leaves its key out, while an empty text stays as "search=". The keys come
// out in alphabetical order, whatever order the filters had.
test.each<[object, object]>([
  [
    { status: 'active', expired: '', search: '', limit: 10, page: undefined },
    { address: 'expired=&limit=10&orderBy=desc&orderByField=created_at&search=&status=active' },
  ],
  [
    { status: undefined, expired: 1, search: 'a b', limit: 10, page: 2 },
    { address: 'expired=1&limit=10&orderBy=desc&orderByField=created_at&page=2&search=a%20b' },
  ],
])('%j is asked for as %j', (filters, { address }: { address?: string }) => {
  expect(GET_DISCOUNTS_URL(filters)).toBe(`v2/1/discounts?${address}`);
});

test('one discount is asked for with its products or without', () => {
  expect([GET_DISCOUNT_BY_ID_URL(4), GET_DISCOUNT_BY_ID_URL(4, false)]).toEqual(['v2/discounts/4?products=true', 'v2/discounts/4?products=false']);
});

test('a coupon code has six characters that can be told apart, and no spaces', () => {
  const codes = Array.from({ length: 200 }, () => {
    let made = '';
    // The code arrives through a callback and is read straight after, so the callback has to run
    // before the call returns: otherwise the empty text would fail the pattern.
    generateCouponCode((code) => {
      made = code;
    });
    return made;
  });
  expect(codes.filter((code) => !/^[A-Z1-9]{6}$/.test(code))).toEqual([]);
  // More than 190 distinct codes out of 200 leaves room for up to nine chance repeats.
  expect(new Set(codes).size).toBeGreaterThan(190);
  expect([formatCouponCode(' sa\tVE 10\n'), formatCouponCode()]).toEqual(['saVE10', '']);
});

test.each<[object, object]>([
  [
    { discountable_type: 'App\\Product', discountable_id: 5, discountable: { name: 'Shea', price: '3500.00', sales: null, image: null, thumbnail_url: 'x' } },
    { id: 'product 5', name: 'Shea', price: 3500, picture: '' },
  ],
  [
    {
      couponable_type: 'App\\ProductVariation',
      couponable_id: '5',
      couponable: { product_title: 'Gown', variant: 'Red-M', price: '5000.00', sales: '4500.00', image: 'x', thumbnail_url: 'y' },
    },
    { id: 'variation 5', name: 'Gown', variant: 'Red-M', price: 4500, picture: 'y' },
  ],
  [
    { discountable_type: 'App\\Collection', discountable_id: 5, discountable: { tag: 'Skin care', products_count: 2 } },
    { id: 'collection 5', name: 'Skin care', products_count: 2 },
  ],
  [
    { discountable_id: 5, discountable: null },
    { id: 'product 5', name: '', price: 0 },
  ],
])('%j reads as %j', (item, expected) => {
  // Only the listed fields are compared. A sale price wins over the price (4500 over 5000), a null
  // one leaves the price, and an item without type or record reads as a nameless product at 0.
  expect(readOfferItem(item)).toMatchObject(expected);
});

const [product, variation, collection]: ItemRef[] = [
  { kind: 'product', elementId: 5 },
  { kind: 'variation', elementId: 5 },
  { kind: 'collection', elementId: 5 },
];

test('items of the same number stay apart on their way to the back end', () => {
  expect(itemLists([product!, variation!, collection!, { kind: 'product', elementId: 7 }])).toEqual({
    products: [5, 7],
    product_variations: [5],
    collections: [5],
  });
});

// A coupon's variation goes out under products, unless a product of the same number is on the
// coupon too: then 5 would be ambiguous, and it goes under product_variations.
test.each<[string, Parameters<typeof removalOf>, object]>([
  ['a product', [product!, 'coupon', [product!]], { products: [5] }],
  ['a collection', [collection!, 'coupon', []], { collections: [5] }],
  ["a discount's variation", [variation!, 'discount', [variation!]], { product_variations: [5] }],
  ["a coupon's variation", [variation!, 'coupon', [variation!, collection!]], { products: [5] }],
  ["a coupon's variation beside a product of its number", [variation!, 'coupon', [variation!, product!]], { product_variations: [5] }],
])('%s is removed by its number', (_, given, sent) => {
  expect(removalOf(...given)).toEqual(sent);
});
