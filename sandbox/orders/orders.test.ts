/** @jest-environment node */
import type { OrderRecord } from '@/features/orders/types';
import { phone, type Json } from '../phone.fixture';

/** Both are counted at the first location. */
interface Goods {
  id: number;
  name: string;
  price: string;
  quantity: number;
  /**
   * 1 for goods whose pieces are counted; a sale lowers the quantity of these.
   */
  manage_stock: number;
  /**
   * 0 for goods sold as they are, which can be ordered with variant null.
   */
  variationCount: number;
}

/**
 * Signs in as the busy shop in a world of the given name, and returns helpers tied to one product.
 * The tests pass different names, so that the sales of one do not show in the stock of another.
 */
async function open(world: string) {
  const merchant = phone(world);
  await merchant.signIn('busy');
  const { ask } = merchant;
  const get = async <Answer>(path: string) => (await ask(`GET /api/${path}`)).json as Answer;
  const products = async () => (await get<{ products: { data: Goods[] } }>('v2/products?limit=60&location_id=1')).products.data;
  // More than five pieces in stock cover the small sales of these tests, so nothing goes missing
  // by accident.
  const goods = (await products()).find((one) => one.manage_stock === 1 && one.variationCount === 0 && one.quantity > 5)!;
  // The change since the start, not the stock itself: -3 means that three pieces have left. The
  // list is fetched anew at each call.
  const stock = async () => (await products()).find(({ id }) => id === goods.id)!.quantity - goods.quantity;
  const order = async (id: number) => (await get<{ order: OrderRecord }>(`orders/${id}`)).order;
  const found = async (filters: string) => (await get<{ orders: { data: OrderRecord[]; total: number } }>(`orders?limit=10&location_id=1&${filters}`)).orders;

  // An order as the form sends it, with sums that must agree: three pieces at 1000 make a
  // sub-total of 3000, a discount of 300 and a total of 2700.
  const terms = (quantity: number): Json => {
    const price = Number(goods.price);
    return {
      order_date: '05/03/2024',
      origin: 'walk-in',
      discount_type: 'percentage',
      discount: '10',
      discount_val: price * quantity * 0.1,
      note: '',
      location_id: 1,
      customer_id: 9,
      items: [{ id: goods.id, variant: null, name: goods.name, quantity, price: goods.price, total: price * quantity }],
      shipping_option: null,
      shipping_price: '',
      sub_total: price * quantity,
      tax: 0,
      taxes: [],
      total: price * quantity * 0.9,
    };
  };
  const total = (quantity: number) => Number(goods.price) * quantity * 0.9;
  // The payment is spread over the terms, so a test adds just what differs from an unpaid sale.
  const sell = async (quantity: number, payment: Json = { payment_status: 'UNPAID' }) =>
    (await ask('POST /api/orders', { ...terms(quantity), ...payment })).json as unknown as OrderRecord;
  const paid = (amount: number) => ({ payment_status: 'PAID', payment_method: 'CASH', payment_amount: amount, hasPayment: 1 });
  return { ...merchant, order, found, stock, terms, total, sell, paid };
}

test('an order is recorded, paid in parts, edited, refunded and returned; its goods follow', async () => {
  const { ask, faults, order, stock, terms, total, sell } = await open('one-order');
  const { id } = await sell(3);
  // An unpaid order does not touch the stock.
  expect([(await order(id)).payment_status, await stock()]).toEqual(['UNPAID', 0]);

  const pay = (amount: number | string) =>
    ask('POST /api/transactions', { method: 'BANK', customer_id: 9, amount, order_id: id, due: total(3), transaction_date: '06/03/2024' });
  expect((await pay('')).status).toBe(422);
  expect((await pay('1000')).json).toMatchObject({ success: true, order: { payment_status: 'PARTIALLY_PAID', store: { name: 'Adunni Fabrics' } } });
  // A first part payment already takes all three pieces, not a share of them.
  expect(await stock()).toBe(-3);
  await pay(total(3) - 1000);
  // Dates are sent with the day first and kept as year, month, day: 06/03/2024 becomes 2024-03-06.
  expect(await order(id)).toMatchObject({
    payment_status: 'PAID',
    amount_due: '0.00',
    transactions: [{ amount: '1000.00', transaction_date: '2024-03-06' }, { method: 'BANK' }],
  });

  // Three pieces are paid for and one remains, so the shop owes the difference back.
  expect((await ask(`PUT /api/orders/${id}`, { ...terms(1), payment_status: 'PAID', shipping_status: null })).json).toMatchObject({
    success: true,
    order: { should_refund: true },
  });
  // The history holds the order as it was before the edit, with its three pieces.
  expect((await order(id)).order_history).toMatchObject([{ order: { payment_status: 'PAID' }, order_items: [{ quantity: 3 }] }]);
  // The two pieces taken off the order are back in stock, which moves the change from -3 to -1.
  expect(await stock()).toBe(-1);
  // Exactly the overpaid part is given back, so the order stays paid and the call for a refund
  // ends.
  await ask(`POST /api/orders/${id}/refunds`, { amount: total(3) - total(1), transaction_date: '07/03/2024' });
  expect(await order(id)).toMatchObject({ payment_status: 'PAID', should_refund: false, refunds: [{ transaction_date: '2024-03-07' }] });

  // Payments block the deletion, so the order is undone by a return instead.
  expect((await ask(`DELETE /api/orders/${id}`)).json).toEqual({ error: 'payment_attached' });
  await ask('POST /api/orders/actions/?action=markAsReturned', { id, action: 'markAsReturned' });
  // The return also gives back the money that was left, and the last piece goes into stock again.
  expect(await order(id)).toMatchObject({ shipping_status: 'RETURNED', payment_status: 'REFUNDED', amount_paid: 0 });
  expect(await stock()).toBe(0);
  expect(await faults()).toEqual([]);
});

test('a transfer to the terminal pays one order only', async () => {
  const { ask, sell, total, order } = await open('terminal');
  const first = await sell(1, { payment_status: 'PAID', payment_method: 'TERMINAL', payment_amount: total(1), hasPayment: 1, transaction_id: 200_003 });
  expect((await order(first.id)).transactions).toMatchObject([{ id: 200_003 }]);
  const second = await sell(1);
  const match = (transaction_id?: number) => ask('POST /api/match-order', { order_id: second.id, transaction_id });
  // The first transfer already belongs to the other order, and the second request names none; both
  // are refused.
  expect([(await match(200_003)).status, (await match()).status]).toEqual([422, 422]);
  expect((await match(200_004)).json).toMatchObject({ success: true, order: { id: second.id, transactions: [{ method: 'TERMINAL' }] } });
});

test('what the stock does not cover needs a decision', async () => {
  const { ask, found, order, sell, paid, total, stock } = await open('attention');
  const {
    total: waiting,
    data: [sample],
  } = await found('should_resolve=true');
  // Makes sure that the sample shop has orders waiting, as one of them is resolved below.
  expect(waiting).toBeGreaterThan(10);
  // Far more than the stock holds, so the order goes through with pieces missing.
  const { id } = await sell(500, paid(total(500)));
  const missing = (await order(id)).items![0]!.unavailable_quantity as number;
  // Just the covered pieces leave: with 20 in stock, 480 are missing and the change is -20.
  expect(await stock()).toBe(missing - 500);
  const resolve = (which: number, action: string) => ask(`POST /api/orders/${which}/resolve`, { action });
  await resolve(id, 'REFUND');
  // A refund strikes the missing pieces off the line and keeps the covered ones, which remain
  // paid.
  expect(await order(id)).toMatchObject({ payment_status: 'PAID', items: [{ quantity: 500 - missing, unavailable_quantity: 0 }] });
  await resolve(sample!.id, 'FULFIL');
  // Nothing is missing any more after the first time, so a second decision is refused.
  expect((await resolve(sample!.id, 'FULFIL')).status).toBe(422);
  // The order sold here came and went, so the count falls by the sample alone.
  expect((await found('should_resolve=true')).total).toBe(waiting - 1);
});

// Pairs a filter with the rule its results must meet. An empty status does not narrow the list, a
// missing shipping status counts as unfulfilled, and the search ignores case and the spaces around
// the word.
test.each<[string, (order: OrderRecord) => boolean]>([
  ['paid_status=PAID,PARTIALLY_PAID', ({ payment_status }) => ['PAID', 'PARTIALLY_PAID'].includes(payment_status!)],
  ['channel=instagram&status=', ({ origin }) => origin === 'instagram'],
  ['shipping_status=UNFULFILLED', ({ shipping_status }) => !shipping_status || shipping_status === 'UNFULFILLED'],
  ['status=CANCELLED', ({ status }) => status === 'CANCELLED'],
  ['search=%20zainab%20', ({ customer }) => customer!.name!.includes('Zainab')],
])('the list honours %s', async (filters, fits) => {
  const { found } = await open('lists');
  const { data } = await found(filters);
  // An empty list would meet any rule, so a fair number of results is asked for first.
  expect(data.length).toBeGreaterThan(5);
  expect(data.every(fits)).toBe(true);
});

test('an address is saved with the whole order, which stays as it was', async () => {
  const { ask, found, order } = await open('address');
  for (const { id } of (await found('paid_status=PARTIALLY_PAID')).data) {
    const before = await order(id);
    const [year, month, date] = before.order_date!.split('-');
    // The order is read as year-month-day but sent back with the day first and without its leading
    // zero: 2024-03-05 goes out as 5/03/2024.
    await ask(`PUT /api/orders/${id}`, { ...before, order_date: `${Number(date)}/${month}/${year}`, shipping_details: { street: '1 Marina' } });
    // The history is left out of the comparison, since an edit adds an entry to it.
    const { order_history: _, ...after } = await order(id);
    const { order_history: _history, ...unchanged } = before;
    expect(after).toEqual({ ...unchanged, shipping_details: { street: '1 Marina' } });
  }
});

test('wrong sums and payments that do not belong are faults; a document needs its token', async () => {
  const { ask, faults, terms, useToken } = await open('faults');
  await ask('POST /api/orders', { ...terms(2), total: 5, payment_status: 'UNPAID' });
  // Says that it is paid but brings no method or amount.
  await ask('POST /api/orders', { ...terms(2), payment_status: 'PAID' });
  expect((await ask('GET /api/orders/5000/invoice')).text).toMatch(/^%PDF/);
  useToken('');
  expect((await ask('GET /api/orders/5000/slip')).status).toBe(401);
  // The faults stand in the order of the requests. The invoice fetched with a token adds none.
  expect(await faults()).toEqual([expect.stringContaining('total is 5'), expect.stringContaining('are required'), expect.stringContaining('no token')]);
});

test('one note at most is on the invoices', async () => {
  const { ask } = await open('notes');
  const notes = async () => (await ask('GET /api/invoicenotes')).json.notes as { id: number; active: number }[];
  await ask('POST /api/invoicenotes', { title: 'Hours', content: '<p>9 to 5</p>', active: 1 });
  // The new note comes first in the list, and the one that was active from the start has been
  // switched off.
  expect((await notes()).map(({ active }) => active)).toEqual([1, 0, 0]);
  await ask('POST /api/invoicenotes/3/toggle');
  // Switching the active note off does not bring the earlier one back.
  expect((await notes()).some(({ active }) => active)).toBe(false);
});
