import type { OrderRecord } from '../types';
import { excessRefundOf, shownItems, unsuppliedItems } from './attention';
import { aboutDiscount, getDiscountAmount } from './discount';
import { versionOf } from './history';
import { buyerOf } from './names';
import { readOrder } from './readOrder';
import { searchOrders } from './searchOrders';
import { documentTypeOf, getPaymentOptions, isCancellable, nextShippingAction, surplusOf } from './status';
import { appliedFilters, ordersQuery } from './tabFilters';

type Fields = Partial<OrderRecord>;
const order = (fields: Fields): OrderRecord => ({ id: 12, ...fields });

test('whatever comes of an order can be shown and counted', () => {
  const odd = {
    id: '12',
    items: null,
    taxes: {},
    transactions: [null, 'x'],
    customer: [],
    customer_details: null,
    total: '1,500.50',
    note: { text: 'x' },
    proof_urls: [null, 'a.jpg'],
  };
  expect(readOrder(odd)).toMatchObject({
    id: 12,
    order_number: '12',
    items: [],
    transactions: [],
    customer: undefined,
    total: 1500.5,
    note: '',
    proof_urls: ['a.jpg'],
    shipping_status: 'UNFULFILLED',
    currency_code: 'NGN',
  });
  expect(buyerOf(odd as never)).toBe('Unnamed Customer');
});

test.each<[Fields, string]>([
  [{ customer: { id: 1, name: 'Ada Obi' }, customer_details: { first_name: 'Bisi' } }, 'Ada Obi'],
  [{ customer: { id: 1, name: '' }, customer_details: { first_name: 'Bisi', last_name: 'Ojo' } }, 'Bisi Ojo'],
  [{ customer_details: {} }, 'Unnamed Customer'],
])('the buyer of %j is %s', (fields, name) => {
  expect(buyerOf(order(fields))).toBe(name);
});

test.each<[Fields, string | undefined, boolean]>([
  [{}, 'markAsShipped', true],
  [{ shipping_status: 'UNFULFILLED', status: 'COMPLETED' }, 'markAsShipped', false],
  [{ shipping_status: 'PARTIALLY_SHIPPED' }, undefined, true],
  [{ shipping_status: 'SHIPPED' }, 'markAsDelivered', true],
  [{ shipping_status: 'DELIVERED', status: 'OPEN' }, 'markAsReturned', true],
  [{ shipping_status: 'DELIVERED', status: 'CANCELLED' }, undefined, false],
  [{ shipping_status: 'RETURNED', status: 'OPEN' }, 'markAsShipped', false],
])('%j leads on to %s; can be cancelled: %s', (fields, action, canCancel) => {
  expect([nextShippingAction(order(fields)), isCancellable(order(fields))]).toEqual([action, canCancel]);
});

test.each<[string | null, string[], number]>([
  ['PAID', [], 2],
  ['PENDING', ['Confirm Payment', 'Reject Payment'], 1],
  ['PARTIALLY_PAID', ['Record Payment', 'Send Payment Request'], 1],
  ['REFUNDED', ['Record Payment', 'Send Payment Request'], 2],
  [null, ['Record Payment', 'Send Payment Request'], 1],
])('a payment that is %s offers %j', (payment_status, options, document) => {
  expect(getPaymentOptions(order({ payment_status, customer_id: 5 }))).toEqual(options);
  expect(getPaymentOptions(order({ payment_status }))).toEqual(options.filter((option) => option !== 'Send Payment Request'));
  expect(documentTypeOf(order({ payment_status }))).toBe(document);
});

test('of an order on which nothing is due any more no payment is recorded, but one that costs nothing can be marked as paid', () => {
  const offers = (fields: Fields) => getPaymentOptions(order({ payment_status: 'UNPAID', amount_due: '0.00', ...fields }));
  expect([offers({ total: '700.00' }), offers({ total: '0.00' }), offers({ total: 0, amount_due: '-50' })]).toEqual([[], ['Record Payment'], []]);
});

test.each<[Fields, number]>([
  [{ amount_due: '-250.00', amount_paid: 900, total: 700 }, 250],
  [{ amount_paid: '1000', total: 800 }, 200],
  [{ amount_due: 300, amount_paid: 500, total: 800 }, 0],
])('%j: %d was paid too much', (fields, surplus) => {
  expect(surplusOf(order(fields))).toBe(surplus);
});

test('only what the stock does not cover is refunded, at the price of a unit', () => {
  const items = [
    { id: 1, quantity: 5, price: '1500', unavailable_quantity: 2 },
    { id: 2, quantity: 1, price: 900, unavailable_quantity: 0 },
    { id: 3, quantity: 1, price: 'soon', unavailable_quantity: 1 },
  ];
  expect(unsuppliedItems(order({ items })).map(({ id }) => id)).toEqual([1, 3]);
  const refund = (fields: Fields) => excessRefundOf(order({ items, sub_total: '8400.00', ...fields }));
  expect([refund({}), refund({ sub_total: null })]).toEqual([3000, 3000]);
  // Nobody gets back more than was paid.
  expect(refund({ discount_type: 'percentage', discount: '10', discount_val: '840.00' })).toBe(2700);
  expect(refund({ amount_paid: '2000' })).toBe(2000);
  expect(refund({ discount_type: 'fixed', discount: 4200, discount_val: 4200 })).toBe(3000);
  expect([refund({ amount_due: '400' }), refund({ amount_due: '5000' }), refund({ amount_due: -100 })]).toEqual([2600, 0, 3000]);
});

test.each<[Fields, string, string]>([
  [{ discount_type: 'percentage', discount: '10', discount_val: '450' }, '10% off', '₦450.00'],
  [{ discount_type: 'percentage', discount: 10, discount_val: 450, coupon_code: 'ADA' }, 'Coupon used: ADA (10% off)', '₦450.00'],
  [{ discount_type: 'fixed', discount: '500', discount_val: '450.00', coupon_code: 'ADA' }, 'Coupon used: ADA (₦500.00)', '₦500.00'],
  [{ discount_type: 'fixed', discount: 500 }, '', '₦500.00'],
  [{ coupon_code: 'ADA' }, 'Coupon used: ADA ()', ''],
])('the discount of %j is explained by "%s" and comes to "%s"', (fields, about, amount) => {
  expect([aboutDiscount(order(fields)), getDiscountAmount(order(fields))]).toEqual([about, amount]);
});

test.each([
  [
    [0, 0, 0, 0, 0],
    [1, 2],
  ],
  [
    [0, 1, 0, 1, 1, 0, 1],
    [2, 4, 5, 7],
  ],
  [
    [0, 0, 3],
    [3, 1],
  ],
  [[0], [1]],
])('of lines that lack %j units, %j stay in a closed list', (missing, closed) => {
  const items = missing.map((unavailable_quantity, index) => ({ id: index + 1, quantity: 5, price: 1, unavailable_quantity }));
  expect(shownItems(order({ items }), false).map(({ id }) => id)).toEqual(closed);
  expect(shownItems(order({ items }), true)).toHaveLength(missing.length);
});

test('an earlier version shows its own lines and the time of its edit', () => {
  const latest = order({ total: 5 });
  const entry = { created_at: '2024-03-05 14:07:00', order: order({ total: 3 }), order_items: [{ id: 1, quantity: 1, price: 3 }] };
  expect(versionOf(latest, entry)).toMatchObject({ total: 3, items: entry.order_items, formattedOrderDate: 'Mar 05 2024 - 14:07 PM' });
  expect([versionOf(latest, undefined), versionOf(latest, { created_at: 'x' })]).toEqual([latest, latest]);
});

test.each([
  ['', true],
  [undefined, true],
  ['#1', true],
  ['2', true],
  ['13', false],
  ['bag', true],
  ['LEATHER', true],
  ['ada', true],
  ['tue mar 05', true],
  ['95', true],
  ['paid', true],
  ['unfulfilled', true],
  ['shipped', false],
])('the search "%s" finds the order: %s', (query, isFound) => {
  const sold = order({
    customer_id: 5,
    order_date: '2024-03-05',
    total: '9500.00',
    payment_status: 'UNPAID',
    items: [{ id: 7, name: 'Bag', description: 'Leather', quantity: 1, price: 9500 }],
  });
  expect(searchOrders(query, sold, { 5: { name: 'Ada Obi' } })).toBe(isFound);
});

test('the quick tabs count only while no filter does; days are whole', () => {
  expect(ordersQuery('paid', {}, 'bag')).toMatchObject({ search: 'bag', paid_status: 'PAID,PARTIALLY_PAID' });
  expect(ordersQuery('all', {}, '').paid_status).toBeUndefined();
  const emptied = { origin: '', status: undefined };
  expect([appliedFilters(emptied), ordersQuery('unpaid', emptied, '').paid_status]).toEqual([[], 'UNPAID']);
  const days = { orderDateFrom: '2024-03-05T15:20:00', orderDateTo: new Date(2024, 2, 5, 15, 20) };
  expect(ordersQuery('unpaid', { ...days, payment_status: 'PAID' }, '')).toMatchObject({
    paid_status: 'PAID',
    from_date: new Date(2024, 2, 5),
    to_date: new Date(2024, 2, 5, 23, 59, 59, 999),
  });
});
