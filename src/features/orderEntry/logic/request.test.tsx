import type { OrderRecord } from '@/features/orders/types';
import { areObjectsEqual } from '@/utils/object';
import type { OrderDraft } from '../types';
import { comparableDraft, draftOf, newDraft } from './draft';
import { likelyMethod } from './payment';
import { afterEdit, isOrderOf, orderRequest } from './request';
import { editedOrderSchema, newOrderSchema } from './schema';

const soap = { id: 12, name: 'Soap', quantity: 2, price: '1000.00', total: 2000 };
const gown = { id: 301, productId: 30, name: 'Gown: Red-M', quantity: 1, price: '500.00', total: '500.00' };
const sale = (changes: Partial<OrderDraft> = {}): OrderDraft => ({
  ...newDraft(false),
  order_date: new Date(2024, 2, 5, 23, 59),
  lines: { 301: gown, 12: soap },
  ...changes,
});
const keys = ['payment_method', 'payment_amount', 'hasPayment', 'transaction_id', 'shipping_status', 'customer_id'];
const extras = (request: object) => Object.fromEntries(Object.entries(request).filter(([name]) => keys.includes(name)));

test('a sale is sent whole', () => {
  const vat = { id: 1, name: 'VAT', percent: 10, created_at: 'x' };
  const delivery = { id: 4, name: 'Lagos', price: '1500.00', visible: 1 };
  expect(
    orderRequest(sale({ taxes: { 1: vat }, shipping_option: delivery, discount: '10', discount_type: 'percentage', customer: { id: 9, name: 'Ada' } }), 7),
  ).toEqual({
    order_date: '05/03/2024',
    origin: 'walk-in',
    payment_status: 'UNPAID',
    discount_type: 'percentage',
    discount: '10',
    discount_val: 250,
    note: '',
    items: [
      { ...soap, variant: null },
      { id: 30, variant: 301, name: 'Gown: Red-M', quantity: 1, price: '500.00', total: '500.00' },
    ],
    shipping_option: delivery,
    shipping_price: '1500.00',
    sub_total: 2500,
    tax: 225,
    taxes: [vat],
    total: 3975,
    location_id: 7,
    customer_id: 9,
  });
  expect(orderRequest(sale({ discount: 'x' }), 7)).toMatchObject({ shipping_option: null, shipping_price: '', discount: 0 });
});

const transfer = { id: 55 };
test.each<[Partial<OrderDraft>, object]>([
  [
    { payment_status: 'PAID', payment_method: 'CASH' },
    { payment_method: 'CASH', payment_amount: 2500, hasPayment: 1 },
  ],
  [
    { payment_status: 'PARTIALLY_PAID', payment_method: 'TERMINAL', payment_amount: '700', terminalPayment: transfer },
    { payment_method: 'TERMINAL', payment_amount: '700', hasPayment: 1, transaction_id: 55 },
  ],
  // Chosen before the merchant changed their mind: it belongs to another order.
  [{ payment_status: 'UNPAID', payment_method: 'TERMINAL', terminalPayment: transfer }, {}],
  [
    { payment_status: 'PAID', payment_method: 'BANK', terminalPayment: transfer },
    { payment_method: 'BANK', payment_amount: 2500, hasPayment: 1 },
  ],
])('the first payment of %j', (payment, sent) => {
  expect(extras(orderRequest(sale(payment), 7))).toEqual(sent);
});

const stored: OrderRecord = {
  id: 8,
  order_date: '2024-03-05',
  origin: 'pos',
  payment_status: 'PAID',
  shipping_status: null,
  payment_method: 'CASH',
  discount_type: 'fixed',
  discount: 0,
  discount_val: '0.00',
  note: null,
  customer_id: 9,
  customer: { id: 9, name: 'Ada' },
  shipping_option: { id: 4, price: '1500.00' },
  taxes: [
    { id: 2, name: 'Levy' },
    { id: 1, name: 'VAT' },
  ],
  items: [
    { ...soap, variant: null },
    { id: 30, variant: 301, name: 'Gown', quantity: 1, price: '500.00', total: '500.00' },
  ],
};

test('an edit says nothing of payments and keeps what the form does not show', () => {
  const request = orderRequest(draftOf(stored), 7, stored);
  expect(extras(request)).toEqual({ shipping_status: null, customer_id: 9 });
  expect(request).toMatchObject({ origin: 'pos', order_date: '05/03/2024', payment_status: 'PAID' });
  const odd = { ...stored, origin: 'default', order_date: 'soon' };
  expect(orderRequest(draftOf(odd), 7, odd)).toMatchObject({ origin: 'walk-in', order_date: 'soon' });
  expect(draftOf({ id: 8 })).toMatchObject({ origin: 'walk-in', payment_status: 'UNPAID', discount_type: 'fixed', lines: {}, taxes: {}, customer: null });
});

test('an order of which only the note was changed keeps its sums, and a coupon its limit also when it grows', () => {
  const items = [{ ...soap, variant: null, quantity: 50, total: '50000.00' }];
  const order = { ...stored, items, taxes: [], shipping_option: null, discount_type: 'percentage', discount: '10', discount_val: '1500.00' };
  const coupon: OrderRecord = { ...order, sub_total: '50000.00', tax: '0.01', total: '48500.01' };
  const request = (changes: Partial<OrderDraft>) => orderRequest({ ...draftOf(coupon), ...changes }, 7, coupon);
  expect(request({ note: 'Gift' })).toMatchObject({ discount: '10', discount_val: 1500, sub_total: 50_000, tax: 0.01, total: 48_500.01 });
  expect(request({ lines: { 12: { ...soap, quantity: 51 } } })).toMatchObject({ discount_val: 1500, total: 49_500 });
  expect(request({ discount: '20' })).toMatchObject({ discount_val: 10_000, total: 40_000 });
});

test.each<[string, Partial<OrderRecord>, boolean]>([
  ['as it was sent', {}, true],
  ['with its payment in its list', { payment_method: null, transactions: [{ id: 1, method: 'CASH' }] }, true],
  ['paid in part, as by a smaller transfer', { payment_status: 'PARTIALLY_PAID' }, true],
  ['unpaid', { payment_status: 'UNPAID' }, false],
  ['paid in another way', { payment_method: 'POS' }, false],
  ['from another channel', { origin: 'instagram' }, false],
  ['of another day', { order_date: '2024-03-04' }, false],
  ['with a note', { note: 'Gift' }, false],
  ['of another customer', { customer_id: 9 }, false],
])('an order %s is the sale whose answer was lost: only if all agrees', (_, fields, isIt) => {
  const sent = orderRequest(sale({ payment_status: 'PAID', payment_method: 'CASH' }), 7);
  const { items, origin, payment_status, payment_method } = sent;
  expect(isOrderOf({ id: 8, items, origin, payment_status, payment_method, order_date: '2024-03-05', total: '2500.00', note: null, ...fields }, sent)).toBe(
    isIt,
  );
});

test.each<[string, Partial<OrderDraft>, boolean]>([
  ['nothing', {}, false],
  ['a name that came later', { customer: { id: 9, name: 'Ada Obi' } }, false],
  ['the same amounts as numbers', { shipping_option: { id: 4, price: 1500 }, discount: '0.00' }, false],
  ['the same lines in another order', { lines: { 301: { ...gown, name: 'Gown' }, 12: { ...soap, total: '2000.00' } } }, false],
  ['a quantity', { lines: { 12: { ...soap, quantity: 3 }, 301: gown } }, true],
  ['the channel', { origin: 'instagram' }, true],
  ['the customer', { customer: null }, true],
  ['a tax', { taxes: { 1: { id: 1, name: 'VAT' } } }, true],
])('%s changed: an order is saved only when something has', (_, changes, isChanged) => {
  const start = draftOf(stored);
  expect(areObjectsEqual(comparableDraft(start), comparableDraft({ ...start, ...changes }))).toBe(!isChanged);
});

test.each<[string, OrderRecord | undefined, object]>([
  ['PAID', { id: 8, amount_due: '300.00' }, { step: 'record payment' }],
  ['PAID', { id: 8, amount_due: '0.00', should_refund: true, amount_paid: 1000, total: 800 }, { step: 'refund', amount: 200 }],
  ['PARTIALLY_PAID', { id: 8, amount_due: '0.00' }, { step: 'done' }],
  ['UNPAID', { id: 8, amount_due: 300 }, { step: 'done' }],
  ['UNPAID', { id: 8, amount_due: 300, payment_status: 'PARTIALLY_PAID' }, { step: 'record payment' }],
  ['PAID', undefined, { step: 'done' }],
])('after the edit of an order that was %s: %j', (payment_status, answered, next) => {
  expect(afterEdit({ id: 8, payment_status }, answered)).toEqual(next);
});

test.each<[Partial<OrderDraft>, string | undefined]>([
  [{}, undefined],
  [{ order_date: null }, 'Please choose a date for the order'],
  [{ payment_status: 'PAID', payment_method: '' }, 'Please select a payment method'],
  [{ payment_status: 'PARTIALLY_PAID', payment_amount: '' }, 'Please enter an amount for this transaction'],
  [{ payment_status: 'PARTIALLY_PAID', payment_amount: '0' }, 'Amount must be greater than 0'],
  [{ payment_status: 'PARTIALLY_PAID', payment_amount: '0.5' }, undefined],
])('a new sale with %j: %s', async (changes, message) => {
  const refusal = (schema: typeof editedOrderSchema) =>
    schema.validate(sale(changes)).then(
      () => undefined,
      ({ errors }: { errors: string[] }) => errors[0],
    );
  expect(await refusal(newOrderSchema)).toBe(message);
  expect(await refusal(editedOrderSchema)).toBe(changes.order_date === null ? message : undefined);
});

test.each([
  [true, undefined, 'TERMINAL'],
  [true, null, 'TERMINAL'],
  [true, 'CASH', 'TERMINAL'],
  [true, '', 'BANK'],
  [false, 'CASH', 'BANK'],
  [false, null, 'BANK'],
])('with a terminal: %p, paid by %p before: %s', (hasTerminal, before, method) => {
  expect(likelyMethod(hasTerminal, before)).toBe(method);
});
