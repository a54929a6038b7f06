/*
 * Checks the path of an offer through its form: the rules for typed values, the request made from
 * them, what is still missing and what counts as a change. The rest covers the texts and prices
 * shown for offers, and the reading of ids from a link. Most cases start from a new discount or
 * coupon and override a few fields, so each expectation depends on the defaults of those two.
 */
import { itemLists } from './items';
import {
  changesOfCoupon,
  changesOfDiscount,
  couponRequest,
  couponSchema,
  discountRequest,
  discountSchema,
  getProductCollectionsFieldLabel,
  missingInCoupon,
  missingInDiscount,
  newCoupon,
  newDiscount,
  type CouponValues,
} from './offerForm';
import { couponAmount, offerTitle, validity } from './offerTexts';
import { productPrice, variationPrice } from './prices';
import { idsOf } from './returned';

/**
 * Months count from zero, so these are 5 and 6 March 2025. The 30 seconds are there to be dropped:
 * requests carry times to the minute.
 */
const [start, end] = [new Date(2025, 2, 5, 9, 7, 30), new Date(2025, 2, 6, 9, 7, 30)];
const errorsOf = (schema: typeof discountSchema | typeof couponSchema, values: object): string[] => {
  // The form hands on an empty text as no value.
  const given = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, value === '' ? undefined : (value as unknown)]));
  // Validation throws when a rule fails. With abortEarly off it gathers the messages of all
  // failing fields, so a case also proves that no other field complains.
  try {
    schema.validateSync(given, { abortEarly: false });
    return [];
  } catch (error) {
    return (error as { errors: string[] }).errors;
  }
};

// The third entry is given only where the coupon form words its message differently; without it
// both forms must say the same.
test.each<[Partial<CouponValues>, discount: string[], coupon?: string[]]>([
  [{ value: '' }, ['Please enter a percentage discount']],
  [{ value: '0' }, ['Percent must be greater than 0']],
  [{ value: '100' }, []],
  [{ value: '100.5' }, ['Percent must be less than or equal to 100']],
  [{ value: 'ten' }, ['Value must be a number']],
  [{ value: '10', max_discount: '500' }, []],
  [{ value: '10', max_discount: 'ten' }, ['Discount must be a number']],
  [{ type: 'fixed', value: '' }, ['Please enter discount amount'], ['Please enter coupon discount amount']],
  [{ type: 'fixed', value: '0' }, ['Amount must be greater than 0']],
  // What its hidden field still holds stops nobody.
  [{ type: 'fixed', value: '500', max_discount: 'ten' }, []],
  [{ type: '', value: '5' }, ['Please select a discount type']],
  [{ value: '10', valid_till: new Date(2025, 2, 5, 9) }, ['End date must be after start date']],
])('the forms say of %j: %j', (values, discount, coupon = discount) => {
  const times = { valid_from: start, valid_till: end };
  // The values of the case are spread last so that they can replace the times, as the early end
  // date does: 09:00 lies before the start at 09:07:30.
  expect(errorsOf(discountSchema, { ...newDiscount(), ...times, ...values })).toEqual(discount);
  // A coupon also requires a description, so one is filled in to keep its message out of the
  // results.
  expect(errorsOf(couponSchema, { ...newCoupon(), description: 'Easter', ...times, ...values })).toEqual(coupon);
});

const items = { all: false, products: [5], collections: [5], product_variations: [7] };

test('a discount is sent with its items, or with all products and the chosen collections', () => {
  const values = { ...newDiscount(start), value: '12.5', max_discount: '1500', ...items };
  const terms = { type: 'percentage', value: 12.5, max_discount: 1500, valid_from: '2025-03-05 09:07', valid_till: '2025-03-06 09:07' };
  expect(discountRequest(values)).toEqual({ ...terms, ...items });
  // With all products chosen, single products and variations are left out of the request, but
  // collections are still sent beside the flag.
  expect(discountRequest({ ...values, all: true })).toEqual({ ...terms, all: true, collections: [5] });
  // The 1500 typed as a limit is sent as 0, because only a percentage has a limit.
  expect(discountRequest({ ...values, type: 'fixed' })).toMatchObject({ type: 'fixed', max_discount: 0 });
});

test('a coupon for the cart is sent without the items that were chosen before', () => {
  const values: CouponValues = { ...newCoupon(), code: 'EASTER', description: 'Easter', value: '10', ...items };
  // The ids in the values are replaced by empty lists for a cart coupon, and the emptied amounts
  // go out as 0.
  expect(couponRequest(values)).toMatchObject({ class: 'cart', ...itemLists([]), all: false, minimum_value: 0, max_discount: 0 });
  expect(couponRequest({ ...values, class: 'item', minimum_value: '5000' })).toMatchObject({ class: 'item', ...items, minimum_value: 5000 });
});

test('what is missing beside the fields is told one after the other', () => {
  const coupon = newCoupon();
  expect([missingInDiscount(newDiscount()), missingInDiscount({ ...newDiscount(), all: true })]).toEqual(['items', undefined]);
  // The code is asked for first, so an item coupon that lacks both code and items still answers
  // "code".
  expect([coupon, { ...coupon, class: 'item' as const }].map(missingInCoupon)).toEqual(['code', 'code']);
  // A coupon for the cart needs no items, so the code alone completes it.
  expect(missingInCoupon({ ...coupon, code: 'A' })).toBeUndefined();
  expect(missingInCoupon({ ...coupon, code: 'A', class: 'item' })).toBe('items');
});

test('a choice that one tap makes again is not a change', () => {
  const [discount, coupon] = [newDiscount(start), newCoupon()];
  // 09:07:59 and 09:07:30 are the same minute, and the flag for all products is blanked on both
  // sides before comparing.
  expect(changesOfDiscount({ ...discount, all: true, valid_from: new Date(2025, 2, 5, 9, 7, 59) })).toEqual(changesOfDiscount(discount));
  expect(changesOfDiscount({ ...discount, product_variations: [7] })).not.toEqual(changesOfDiscount(discount));
  // For a coupon the class and the variations are left out of the comparison as well, whereas a
  // ticked product does count, as the next line shows.
  expect(changesOfCoupon({ ...coupon, all: true, class: 'item', product_variations: [7] })).toEqual(changesOfCoupon(coupon));
  expect(changesOfCoupon({ ...coupon, products: [5] })).not.toEqual(changesOfCoupon(coupon));
});

test.each([
  [{ all: true }, 'All products selected'],
  [{ all: true, collections: [1, 2] }, 'All products and 2 collection(s) selected'],
  [{}, 'No items selected'],
  [{ product_variations: [7] }, 'one'],
  [{ products: [5], collections: [5] }, '2 items selected'],
])('of %j the form shows %s', (chosen, text) => {
  // The callback answers "one", so that text can appear only when exactly one item is chosen and
  // all products are not.
  expect(getProductCollectionsFieldLabel({ all: false, ...itemLists([]), ...chosen }, () => 'one')).toBe(text);
});

// The title keeps the decimals and the amount beside a code cuts them off: "12.50" gives 12.5% and
// 12%. A missing currency falls back to the naira sign, and an empty offer reads as 0 percent.
test.each<[object, string | undefined, title: string, amount: string]>([
  [{ type: 'percentage', value: '12.50' }, 'NGN', '12.5% Discount', '12% off'],
  [{ type: 'fixed', value: '500.75' }, undefined, '₦500.75 Discount', '₦500 off'],
  [{ type: 'fixed', value: 1500 }, 'USD', '$1500 Discount', '$1500 off'],
  [{}, 'NGN', '0% Discount', '0% off'],
])('%j in %s reads %s, and %s beside a code', (offer, currency, title, amount) => {
  expect([offerTitle(offer, currency), couponAmount(offer, currency)]).toEqual([title, amount]);
});

test('times of the back end can be read, missing ones are told', () => {
  const offer = { valid_from: '2025-01-05 09:07:00', valid_till: null };
  // A null date is told in words, and the hour appears only when it is asked for.
  expect([validity(offer), validity(offer, true)]).toEqual(['Valid: 05 Jan 2025 - No date set', 'Valid: 05 Jan 2025, 09:07 - No date set']);
});

test("a price stands under the sign of its record, and a variation's without empty decimals", () => {
  // Sales of 0 mean no sale, so "$9" must not show up in any result below.
  const prices = { selling_price: 1500, price_formatted: '$1500', sales_formatted: '$9', sales: 0 };
  // Only the first character of the written price is used, as the sign before the newly formatted
  // amount. When that text is empty, the naira sign of the formatted amount stays.
  expect([productPrice(prices), productPrice({ ...prices, price_formatted: '' })]).toEqual(['$1,500.00', '₦1,500.00']);
  // Just a closing ".00" is dropped; other decimals and thousands separators stay.
  expect(['$10.00', '$10.99', '₦1,000'].map((price_formatted) => variationPrice({ ...prices, price_formatted }))).toEqual(['$10', '$10.99', '₦1,000']);
});

test.each<[unknown, number[]]>([
  ['12,15', [12, 15]],
  [
    ['12', 15, null],
    [12, 15],
  ],
  ['x', []],
  ['', []],
  [undefined, []],
  [{}, []],
])('the ids in %j are %j', (value, ids) => {
  // Entries that are no ids are dropped instead of failing, so an empty text, an object or a
  // missing value gives an empty list.
  expect(idsOf(value)).toEqual(ids);
});
