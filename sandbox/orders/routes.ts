/*
 * Answers the requests about orders: lists, single orders, changes, refunds, payments and printed
 * documents. A request is checked by the schemas first, then a handler calls the order records,
 * which keep payments, status and stock in step. Handlers that change an order answer with it in
 * the form that shownOrder gives, so the app sees its customer and transactions too. Input that
 * breaks a rule is either refused with a message for the user or, where the app itself sent
 * something inconsistent, thrown as an error.
 */
import { Hono } from 'hono';
import { mixed, number, string } from 'yup';
import { doesOrderHaveReceipt } from '@/features/orders/logic/status';
import { creditsOf, takeCredits } from '../campaigns/records';
import { amount, body, query, refuse, refuseField } from '../strict';
import { pageOf, paging } from '../table';
import type { Env, Shop } from '../world';
import type { Order } from './data';
import { notes } from './notes';
import { pdf } from './pdf';
import * as records from './records';
import { day, editedOrder, listQuery, newOrder, readDay, readTime, shippingActions, termsOf } from './requests';

const { ordersOf, shownOrder } = records;
type Asked = Partial<Record<keyof typeof listQuery, string>>;

/** By number, buyer or goods, however it was typed. */
function finds(order: Order, search: string) {
  // The number is searched with its # in front, so both 12 and #12 find order 12. Since parts of a
  // text count, 12 also finds 112, which #12 does not.
  const wanted = search.trim().toLowerCase();
  const { customer, customer_details: buyer, items, note } = order;
  return [`#${order.order_number}`, customer?.name, `${buyer?.first_name} ${buyer?.last_name}`, buyer?.phone, note, ...items.map(({ name }) => name)].some(
    (text) => text?.toLowerCase().includes(wanted),
  );
}

/** Whether an order is what was asked for. A filter that was left empty counts as none. */
function filterOf({ location_id, customer_id, paid_status, shipping_status, status, channel, should_resolve, search, ...dates }: Asked) {
  // Both ends count as inside the range, and the comparison with created_at is one of texts, so
  // readTime has to turn the day round first.
  const [from, to] = [dates.from_date && readTime(dates.from_date), dates.to_date && readTime(dates.to_date)];
  // Several statuses may be asked for at once: PAID,PARTIALLY_PAID lets orders with either
  // through.
  const statuses = paid_status?.split(',');
  // Each test holds when its filter is missing, so an order passes if no given filter rejects it.
  // An order without a shipping_status is found as UNFULFILLED.
  return (order: Order) =>
    [
      !location_id || order.location_id === Number(location_id),
      !customer_id || order.customer_id === Number(customer_id),
      !paid_status || statuses!.includes(order.payment_status),
      !shipping_status || (order.shipping_status ?? 'UNFULFILLED') === shipping_status,
      !status || order.status === status,
      !channel || order.origin === channel,
      !from || order.created_at >= from,
      !to || order.created_at <= to,
      !should_resolve || order.items.some((line) => line.unavailable_quantity > 0),
      !search?.trim() || finds(order, search),
    ].every(Boolean);
}
const page = (shop: Shop, asked: Asked) => {
  // Filtering comes before paging, and only the orders of the page go through shownOrder, which
  // scans all payments of the shop for each order.
  const found = pageOf(ordersOf(shop).list().filter(filterOf(asked)), asked);
  return { orders: { ...found, data: found.data.map((order) => shownOrder(shop, order)) } };
};

const done = (shop: Shop, order: Order) => ({ success: true, order: shownOrder(shop, order) });

interface FirstPayment {
  payment_status: string;
  payment_method?: string;
  payment_amount?: number | string;
  hasPayment?: number;
  transaction_id?: number;
}
/** A paid sale says how and how much was paid; an unpaid one says nothing of it. */
function paymentOf({ payment_status, payment_method: method, payment_amount, hasPayment, transaction_id }: FirstPayment) {
  const isPaid = payment_status !== 'UNPAID';
  const parts = [method, payment_amount, hasPayment].filter((part) => part !== undefined).length;
  // All three parts or none: PAID with CASH, 5000 and 1 counts three and passes, while UNPAID with
  // only an amount counts one and throws.
  if (parts !== (isPaid ? 3 : 0)) {
    throw new Error(`payment_method, payment_amount and hasPayment ${isPaid ? 'are required' : 'have no place'} in an order that is ${payment_status}`);
  }
  if (!isPaid) return undefined;
  // A transaction_id goes first: the money is then the transfer that came to the terminal, with
  // its own amount, and the method and amount sent beside it are not passed on.
  return transaction_id ? { transaction_id } : { method: method!, amount: Number(payment_amount) };
}

/**
 * Matches digits only, so Number of the parameter cannot be NaN. The longer paths below are built
 * on it.
 */
const id = '/orders/:id{[0-9]+}';
export const routes = new Hono<Env>()
  .route('/', notes)
  .get('/orders', query(listQuery), (context) => context.json(page(context.var.shop, context.req.valid('query'))))
  .get('/v1/orders', query(paging), (context) => context.json(page(context.var.shop, context.req.valid('query'))))
  .post('/orders', body(newOrder), (context) => {
    const { shop } = context.var;
    // termsOf and paymentOf run before addOrder, as its arguments, so wrong sums or payment parts
    // throw before an order is stored.
    const sent = context.req.valid('json');
    return context.json(shownOrder(shop, records.addOrder(shop, sent.location_id, termsOf(sent), paymentOf(sent))));
  })
  .get(id, (context) => context.json({ order: shownOrder(context.var.shop, ordersOf(context.var.shop).get(context.req.param('id'))) }))
  .put(id, body(editedOrder), (context) => {
    const { shop } = context.var;
    const sent = context.req.valid('json');
    // editOrder keeps the old address only if the field is missing. A null that was sent is passed
    // on and clears it.
    const address = sent.shipping_details === undefined ? {} : { shipping_details: sent.shipping_details };
    return context.json(done(shop, records.editOrder(shop, Number(context.req.param('id')), { ...termsOf(sent), ...address })));
  })
  .delete(id, (context) => {
    const orders = ordersOf(context.var.shop);
    // What counts is the money left after refunds, so an order that was refunded in full can be
    // removed. The refusal is an ordinary answer that carries error in place of success.
    if (orders.get(context.req.param('id')).amount_paid > 0) return context.json({ error: 'payment_attached' });
    orders.remove(context.req.param('id'));
    return context.json({ success: true });
  })
  .post('/orders/actions/', query({ action: string().required() }), body({ id: number().required(), action: string(), status: string() }), (context) => {
    const { shop } = context.var;
    const { id: order, ...sent } = context.req.valid('json');
    const { action } = context.req.valid('query');
    // Cancelling must come before the comparison of the two actions, which would throw for a body
    // that brings a status but no action. undo pays back what is left and returns the goods of a
    // sale.
    if (action === 'changeStatus' && sent.status === 'CANCELLED') return context.json(done(shop, records.undo(shop, order, { status: 'CANCELLED' })));
    if (sent.action !== action) throw new Error(`the action is ${action} in the address, ${sent.action} in the body`);
    // save works the status out again from the payments, so this has an effect only on an order
    // without any: it ends PENDING, which save would otherwise keep.
    if (action === 'markAsUnpaid') return context.json(done(shop, records.changeOrder(shop, order, { payment_status: 'UNPAID' })));
    const shipping_status = shippingActions[action];
    if (!shipping_status) throw new Error(`no such action: ${action}`);
    // A return also gives back the money and the goods, where the other shipping statuses are only
    // noted.
    const change = shipping_status === 'RETURNED' ? records.undo : records.changeOrder;
    return context.json(done(shop, change(shop, order, { shipping_status })));
  })
  .post(`${id}/refunds`, body({ amount: number().positive().required(), transaction_date: day() }), (context) => {
    const { shop } = context.var;
    const { amount: refunded, transaction_date } = context.req.valid('json');
    const order = ordersOf(shop).get(context.req.param('id'));
    // A refund of everything is allowed: with 5000 paid, 5000 passes and 5001 does not. Each
    // refund lowers amount_paid, so the limit holds for several refunds together.
    if (refunded > order.amount_paid) refuseField('amount', 'The refund is higher than what was paid.');
    return context.json(done(shop, records.refund(shop, order.id, refunded, readDay(transaction_date))));
  })
  .post(`${id}/resolve`, body({ action: string().oneOf(['REFUND', 'REFUND ALL', 'FULFIL']).required() }), (context) => {
    const { shop } = context.var;
    const order = ordersOf(shop).get(context.req.param('id'));
    if (!order.items.some((line) => line.unavailable_quantity > 0)) refuse('This order has been resolved already.');
    const { action } = context.req.valid('json');
    if (action === 'REFUND ALL') return context.json(done(shop, records.undo(shop, order.id, { status: 'CANCELLED' })));
    // FULFIL adds the missing goods to the stock and takes them for the order. REFUND cuts the
    // lines to what was there: of 5 at 100 with 2 missing, 3 stay, and if 500 was paid and nothing
    // else is charged, 200 goes back.
    return context.json(done(shop, action === 'FULFIL' ? records.fulfil(shop, order.id) : records.refundMissing(shop, order.id)));
  })
  /** Sends the customer a text message, which costs three credits. */
  .post(`${id}/payment-request`, (context) => {
    const { shop } = context.var;
    ordersOf(shop).get(context.req.param('id'));
    // Checked before anything is taken: 2 credits are too few, 3 are just enough.
    if (creditsOf(shop) < 3) refuse('You do not have enough messaging credits.');
    takeCredits(shop, 3);
    return context.json({ success: true });
  })
  .get(`${id}/:document{invoice|slip}`, (context) => {
    const { order_number, items, total, customer_details: buyer, payment_status } = ordersOf(context.var.shop).get(context.req.param('id'));
    // A slip is named by the address alone. For an invoice the payment status decides whether it
    // is headed as a receipt.
    const title = context.req.param('document') === 'slip' ? 'Shipping slip' : doesOrderHaveReceipt(payment_status) ? 'Receipt' : 'Invoice';
    const goods = items.map(({ name, quantity }) => `${quantity} x ${name}`);
    const document = pdf([`${title} #${order_number}`, `${buyer?.first_name ?? ''} ${buyer?.last_name ?? ''}`, ...goods, `Total ${total}`]);
    return context.body(document, 200, { 'Content-Type': 'application/pdf' });
  })
  /** Records money that came for an order. The whole shop comes with the answer's order. */
  .post(
    '/transactions',
    body({
      method: string().oneOf(['CASH', 'BANK', 'POS', 'OTHERS']).required(),
      customer_id: number().nullable(),
      amount: mixed<number | string>().defined(),
      order_id: number().required(),
      due: amount(),
      transaction_date: day(),
      notes: string(),
    }),
    (context) => {
      const { shop } = context.var;
      const sent = context.req.valid('json');
      // An order that costs nothing may take a payment of 0. It needs one to become PAID, because
      // an order without payments stays unpaid whatever its total.
      const isFree = Number(ordersOf(shop).get(sent.order_id).total) === 0;
      // Asking for not greater than 0, instead of 0 or less, also catches text that is no number.
      if (!(Number(sent.amount) > 0) && !isFree) refuseField('amount', 'The amount must be greater than 0.');
      const order = records.pay(shop, sent.order_id, { amount: Number(sent.amount), method: sent.method, transaction_date: readDay(sent.transaction_date) });
      return context.json({ success: true, order: { ...shownOrder(shop, order), store: shop.info } });
    },
  )
  .post('/match-order', body({ transaction_id: number(), order_id: number().required(), customer_id: number().nullable() }), (context) => {
    const { shop } = context.var;
    const { transaction_id, order_id } = context.req.valid('json');
    // The schema lets a missing id through so that the message can stand at its field.
    if (!transaction_id) return refuseField('transaction_id', 'Please choose a payment.');
    return context.json(done(shop, records.matchPayment(shop, transaction_id, order_id)));
  });
