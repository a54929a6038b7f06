import dayjs from 'dayjs';
import type { OrderRecord } from '@/features/orders/types';
import { customersOf } from '../customers/records';
import { money, now, stamp } from '../data/values';
import { moveStock, productsOf, quantityAt, type StockMove } from '../products/records';
import { refuse } from '../strict';
import { Table } from '../table';
import { perShop, placedIn, type Shop } from '../world';
import { addressesOf, buyerFields, sampleOrders, type Line, type Order } from './data';
import { channelOf, orderFields, samplePayments, type Payment } from './payments';
import { sumsOf } from './totals';

export const ordersOf = perShop((shop) => new Table<Order>(placedIn(shop, sampleOrders(shop.size.orders))));
/** All money that came to the shop, also what was transferred to its terminal and belongs to no order yet: `matchPayment` ends that. */
export const transactionsOf = perShop((shop) => new Table<Payment>(placedIn(shop, samplePayments(shop.size.orders))));

const today = () => dayjs().format('YYYY-MM-DD');
/** Without the dust that adding up fractions leaves: it would keep a paid order from being paid. */
const sum = (amounts: readonly { amount?: unknown }[]) => Number(money(amounts.reduce((total, { amount }) => total + Number(amount), 0)));
const paymentsOf = (shop: Shop, id: number) =>
  transactionsOf(shop)
    .list()
    .filter(({ order_id }) => order_id === id);

/** An order as the app gets it, with its customer as they are called now. */
export const shownOrder = (shop: Shop, order: Order): OrderRecord => ({
  ...order,
  customer: buyerFields(customersOf(shop).find(order.customer?.id)).customer ?? order.customer,
  order_page: `https://${shop.info.url}/p/${order.id}`,
  transactions: paymentsOf(shop, order.id)
    .reverse()
    .map(({ id, method, transaction_date, amount, currency }) => ({ id, method, transaction_date, amount, currency })),
});

/** Unpaid orders only reserve their goods: these have taken them, and count as sales. */
export const isSale = ({ status, payment_status, shipping_status }: Order) =>
  ['PAID', 'PARTIALLY_PAID', 'PARTIALLY_REFUNDED'].includes(payment_status) && status !== 'CANCELLED' && shipping_status !== 'RETURNED';

const isCounted = (shop: Shop, { id }: Line) =>
  productsOf(shop)
    .list()
    .some((product) => product.id === id && product.manage_stock === 1);
const place = ({ location_id }: Order, { id, variant }: Line) => ({ product_id: id, variation_id: variant, location_id });

function move(shop: Shop, order: Order, line: Line, quantity: number, reason: StockMove['reason']) {
  if (quantity !== 0) moveStock(shop, { ...place(order, line), quantity, reason, order_id: order.id });
}

/** Takes what there is for each line, and notes on it what was missing. */
const takeGoods = (shop: Shop, order: Order) =>
  order.items.map((line) => {
    if (!isCounted(shop, line)) return { ...line, unavailable_quantity: 0 };
    const taken = Math.min(line.quantity, Math.max(0, quantityAt(shop, place(order, line))));
    move(shop, order, line, -taken, 'sold');
    return { ...line, unavailable_quantity: line.quantity - taken };
  });

function returnGoods(shop: Shop, order: Order) {
  for (const line of order.items) if (isCounted(shop, line)) move(shop, order, line, line.quantity - line.unavailable_quantity, 'returned');
}

function paymentStatusOf(order: Order, payments: readonly Payment[], refunded: number, paid: number) {
  if (payments.length === 0) return order.payment_status === 'PENDING' ? 'PENDING' : 'UNPAID';
  if (refunded > 0 && paid <= 0) return 'REFUNDED';
  if (paid >= Number(order.total)) return 'PAID';
  return refunded > 0 ? 'PARTIALLY_REFUNDED' : 'PARTIALLY_PAID';
}

/** What an order has taken from the stock, or would take. */
const goodsOf = (order: Order) => JSON.stringify([isSale(order), ...order.items.map(({ id, variant, quantity }) => [id, variant, quantity])]);

/** Every change of an order ends here: what was paid of it and the stock follow. */
function save(shop: Shop, id: number, fields: Partial<Order> = {}): Order {
  const before = ordersOf(shop).get(id);
  const order = { ...before, ...fields };
  const payments = paymentsOf(shop, id);
  const refunded = sum(order.refunds);
  const paid = sum(payments) - refunded;
  const due = refunded > 0 && paid < Number(order.total) ? 0 : Number(order.total) - paid;
  Object.assign(order, { amount_paid: paid, amount_due: money(due), should_refund: due < 0, payment_status: paymentStatusOf(order, payments, refunded, paid) });
  if (order.payment_status !== 'UNPAID') order.reserved_until = null;
  if (goodsOf(before) !== goodsOf(order)) {
    if (isSale(before)) returnGoods(shop, before);
    order.items = isSale(order) ? takeGoods(shop, order) : order.items.map((line) => ({ ...line, unavailable_quantity: 0 }));
  }
  return ordersOf(shop).change(id, order);
}

/** What the merchant says of an order, new or edited. */
type Term = 'origin' | 'order_date' | 'discount_type' | 'discount' | 'taxes' | 'shipping_option' | 'shipping_price' | 'note';
export interface OrderTerms extends Pick<Order, Term> {
  items: (Omit<Line, 'unavailable_quantity'> & Partial<Line>)[];
  customer_id?: number | null;
}

function fieldsOf(shop: Shop, { customer_id, items, ...terms }: OrderTerms) {
  const customer = customer_id ? customersOf(shop).get(customer_id) : undefined;
  return {
    ...terms,
    ...buyerFields(customer),
    ...sumsOf({ items, ...terms }),
    formattedOrderDate: dayjs(terms.order_date).format('D MMMM, YYYY'),
    items: items.map((item): Line => ({ unavailable_quantity: 0, ...item })),
  };
}

interface NewPayment {
  amount: number;
  method: string;
  transaction_date?: string;
}
/** Money that came for an order. */
export function pay(shop: Shop, id: number, { amount, method, transaction_date = today() }: NewPayment): Order {
  const order = ordersOf(shop).get(id);
  transactionsOf(shop).add({ ...orderFields(order), amount: money(amount), method, channel: channelOf(method), settled: false, meta: null, transaction_date });
  return save(shop, id);
}

/** Says for which order a transfer to the terminal came. */
export function matchPayment(shop: Shop, paymentId: number, orderId: number): Order {
  if (transactionsOf(shop).get(paymentId).order_id !== null) refuse('This payment has already been matched to an order.');
  transactionsOf(shop).change(paymentId, orderFields(ordersOf(shop).get(orderId)));
  return save(shop, orderId);
}

/** A first payment is new money, or one that already came to the terminal. */
export function addOrder(shop: Shop, location_id: number, terms: OrderTerms, payment?: NewPayment | { transaction_id: number }): Order {
  const { id } = ordersOf(shop).add({
    ...fieldsOf(shop, terms),
    location_id,
    order_number: '',
    status: 'OPEN',
    payment_status: 'UNPAID',
    shipping_status: null,
    currency_code: shop.info.currency,
    coupon_code: null,
    amount_paid: 0,
    refunds: [],
    order_history: [],
    tag: null,
    proof_of_payment: [],
    proof_urls: [],
    reserved_until: stamp(dayjs().add(2, 'day')),
  });
  save(shop, id, { order_number: String(id), ...addressesOf(id) });
  if (!payment) return ordersOf(shop).get(id);
  return 'transaction_id' in payment ? matchPayment(shop, payment.transaction_id, id) : pay(shop, id, payment);
}

export function editOrder(shop: Shop, id: number, terms: OrderTerms & Partial<Pick<Order, 'shipping_details'>>): Order {
  const before = ordersOf(shop).get(id);
  const { shipping_details = before.shipping_details, ...changes } = terms;
  const sameBuyer = (changes.customer_id ?? null) === before.customer_id && { customer: before.customer, customer_details: before.customer_details };
  const entry = { created_at: now(), order: { ...shownOrder(shop, before), order_history: [] }, order_items: before.items };
  return save(shop, id, { ...fieldsOf(shop, changes), ...sameBuyer, shipping_details, order_history: [entry, ...before.order_history] });
}

export function refund(shop: Shop, id: number, amount: number, transaction_date = today(), changes: Partial<Order> = {}): Order {
  const { refunds } = ordersOf(shop).get(id);
  return save(shop, id, { ...changes, refunds: amount > 0 ? [...refunds, { id: Date.now(), transaction_date, amount: money(amount) }] : refunds });
}

/** Ends an order: its goods go back to the stock, and what was paid to the buyer. */
export const undo = (shop: Shop, id: number, changes: Partial<Order>) => refund(shop, id, ordersOf(shop).get(id).amount_paid, undefined, changes);

export const changeOrder = (shop: Shop, id: number, changes: Pick<Partial<Order>, 'status' | 'shipping_status' | 'payment_status'>) => save(shop, id, changes);

/** Gives the buyer back what the stock did not cover. */
export function refundMissing(shop: Shop, id: number): Order {
  const order = ordersOf(shop).get(id);
  const items = order.items
    .map((line) => {
      const quantity = line.quantity - line.unavailable_quantity;
      return { ...line, quantity, total: money(quantity * Number(line.price)) };
    })
    .filter(({ quantity }) => quantity > 0);
  const sums = sumsOf({ ...order, items });
  return refund(shop, id, order.amount_paid - Number(sums.total), undefined, { items, ...sums });
}

/** Raises the stock by what was missing, and gives it to the order. */
export function fulfil(shop: Shop, id: number): Order {
  const order = ordersOf(shop).get(id);
  for (const line of order.items) {
    move(shop, order, line, line.unavailable_quantity, 'added');
    move(shop, order, line, -line.unavailable_quantity, 'sold');
  }
  return save(shop, id, { items: order.items.map((line) => ({ ...line, unavailable_quantity: 0 })) });
}
