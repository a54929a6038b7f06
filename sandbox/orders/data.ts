/*
 * Makes up the orders of a shop's past year and defines the shape in which orders are kept. For an
 * index, order draws its choices under a key of its own, builds lines from the sample products,
 * lets progress derive the state of the goods from payment and age, and has sumsOf reckon the
 * totals. What was paid, refunded and is still due follows from that total, so lines and terms
 * must be settled before the sums.
 */
import type { OrderHistoryEntry, OrderItem, OrderRecord, OrderRefund } from '@/features/orders/types';
import { sampleCustomers, type Customer } from '../customers/data';
import { choices, daysAgo, madeOnce, money, naira, stamp } from '../data/values';
import { sampleProducts, sellingPrice, type Product } from '../products/data';
import { sumsOf } from './totals';

/**
 * Narrows the app's item: the fields that sums and stock depend on must be present here.
 */
export interface Line extends OrderItem {
  variant: number | null;
  name: string;
  quantity: number;
  price: string;
  total: string;
  /**
   * How many of the quantity the stock does not cover. It is 0 for a line that is fully covered,
   * and in the sample orders at most the quantity itself.
   */
  unavailable_quantity: number;
}

/** What is kept of an order. Its payments lie in `transactionsOf`. */
export interface Order extends Omit<OrderRecord, 'transactions'> {
  order_number: string;
  location_id: number;
  created_at: string;
  status: string;
  payment_status: string;
  items: Line[];
  total: string;
  /** What came, less what was given back. */
  amount_paid: number;
  refunds: OrderRefund[];
  order_history: OrderHistoryEntry[];
}

/**
 * Repeats serve as weights. Of 20 entries 14 are paid and two unpaid, and the other four have one
 * each.
 */
const paymentStatuses = [...Array<string>(14).fill('PAID'), 'UNPAID', 'UNPAID', 'PARTIALLY_PAID', 'PENDING', 'REFUNDED', 'PARTIALLY_REFUNDED'];
/**
 * Weighted by repeats as well: walk-in has three of the 22 places.
 */
const origins = [
  'instagram',
  'instagram',
  'whatsapp',
  'whatsapp',
  'walk-in',
  'walk-in',
  'walk-in',
  'website',
  'website',
  'facebook',
  'tiktok',
  'jumia',
  'jiji',
  'konga',
  'twitter',
  'snapchat',
  'paystack',
  'flutterwave',
  'amazon',
  'pos',
  'default',
  'others',
];
const vat = { id: 1, name: 'VAT', percent: 7.5, compound_tax: 0 };
const consumption = { id: 2, name: 'Consumption tax', percent: 5, compound_tax: 1 };
const shipping = (id: number, price: number, name: string, description: string) => ({
  id,
  name,
  description,
  price: money(price),
  price_formatted: naira(price),
  visible: 1,
});
const delivery = shipping(2, 2500, 'Lagos Mainland', 'Two working days');
const farDelivery = shipping(3, 4000, 'Outside Lagos, by road', 'Three to five working days');

/**
 * Naira to the dollar. Prices of an order in dollars are divided by it, so 45,000 naira become 30
 * dollars.
 */
const DOLLAR = 1500;
/** What one of its units is worth in naira. */
export const rateOf = ({ currency_code }: { currency_code?: string | null }) => (currency_code === 'USD' ? DOLLAR : 1);
const dollars = (amount: number) => `$${money(amount)}`;

/**
 * The place wraps around the variations: place 3 of a product with two gives the one at index 1.
 * Without variations the divisor falls back to 1, since a remainder by 0 is NaN; index 0 then
 * finds nothing, and the product's own name and price are used.
 */
function line(product: Product, place: number, quantity: number, rate: number): Line {
  const variation = product.variations[place % (product.variations.length || 1)];
  // The price goes through money before it is multiplied, so the line's total is the shown price
  // times the quantity, even where the division by the rate leaves a long fraction.
  const price = Number(money(sellingPrice(variation ?? product) / rate));
  return {
    id: product.id,
    variant: variation?.id ?? null,
    name: variation ? `${product.name}: ${variation.variant}` : product.name,
    quantity,
    price: money(price),
    total: money(price * quantity),
    price_formatted: rate === 1 ? naira(price) : dollars(price),
    description: product.description,
    thumbnail_url: product.thumbnail_url ?? '',
    url: product.url,
    unavailable_quantity: 0,
    taxes: [],
  };
}

/** The buyer as written on an order. */
export const buyerFields = (customer: Customer | undefined) => ({
  customer_id: customer?.id ?? null,
  customer: customer
    ? {
        id: customer.id,
        name: customer.name,
        first_name: customer.first_name,
        last_name: customer.last_name,
        phone: customer.phone,
        shipping_address: customer.shipping_address,
      }
    : null,
  customer_details: customer ? { first_name: customer.first_name, last_name: customer.last_name, phone: customer.phone, email: customer.email ?? '' } : {},
  shipping_details: customer?.shipping_address ?? null,
});

export const addressesOf = (id: number) => ({
  invoice_pdf: `{origin}/api/orders/${id}/invoice`,
  shipping_slip: `{origin}/api/orders/${id}/slip`,
});

/** How far the goods have come, and so the order: what is older than three weeks has arrived. */
function progress(payment: string, age: number, pick: ReturnType<typeof choices>['pick']) {
  // The payment is looked at before the age: a refunded order was either completed and sent back,
  // or cancelled before anything was shipped.
  if (payment === 'REFUNDED') {
    return pick('refunded for', [
      { status: 'COMPLETED', shipping_status: 'RETURNED' },
      { status: 'CANCELLED', shipping_status: null },
    ]);
  }
  // While nothing has been paid, nothing ships. After 60 days such an order counts as cancelled.
  if (payment === 'UNPAID' || payment === 'PENDING') {
    return { status: age > 60 ? 'CANCELLED' : pick('open', ['OPEN', 'OPEN', 'OPEN', 'DRAFT']), shipping_status: null };
  }
  if (age > 21) return { status: 'COMPLETED', shipping_status: 'DELIVERED' };
  // What remains is paid at least in part and no older than 21 days, so its goods may be at any
  // stage; null means that shipping has not begun.
  return { status: 'PROCESSING', shipping_status: pick('shipping', [null, 'UNFULFILLED', 'PARTIALLY_SHIPPED', 'SHIPPED', 'SHIPPED', 'DELIVERED']) };
}

/** A shop with few orders has few products and customers, and no terminal. */
export const isSmall = (orders: number) => orders < 100;

/** A shop's trade of a year, the same number of orders each day. Its products and customers are those of its own lists. */
function order(index: number, count: number): Order {
  const id = index + 1;
  const { between, chance, pick } = choices(`order ${id}`);
  const [products, customers] = isSmall(count) ? [sampleProducts(8), sampleCustomers(10)] : [sampleProducts(1000), sampleCustomers(2000)];
  // Age in days, falling as the index grows, so higher ids are newer. With 10 orders the first is
  // 328.5 days old, the next 292, and the last is from today.
  const age = ((count - 1 - index) / count) * 365;
  const time = daysAgo(age);
  const payment_status = pick('payment', paymentStatuses);
  const origin = pick('origin', origins);
  // Dollars occur on website orders alone.
  const rate = origin === 'website' && chance('from abroad', 0.1) ? DOLLAR : 1;
  const items = Array.from({ length: between('items', 1, 3) }, (_, place) =>
    line(pick(`item ${place}`, products), between(`variation ${place}`, 0, 3), between(`quantity ${place}`, 1, 3), rate),
  );
  const { status, shipping_status } = progress(payment_status, age, pick);
  const isWaiting = status === 'PROCESSING' && (!shipping_status || shipping_status === 'UNFULFILLED');
  // Just an order that is being processed and has not shipped can lack goods. The shortage is put
  // on its first line and lies between one piece and the whole quantity.
  if (isWaiting && chance('out of stock', 0.4)) items[0]!.unavailable_quantity = between('missing', 1, items[0]!.quantity);

  // Delivery prices are in naira, so an order in dollars goes without a delivery option.
  const shipping_option = rate === 1 && chance('delivered', 0.6) ? pick('delivery', [delivery, delivery, farDelivery]) : null;
  const terms = {
    discount_type: chance('fixed discount', 0.3) ? 'fixed' : 'percentage',
    discount: 0,
    shipping_option,
    shipping_price: shipping_option?.price ?? 0,
    taxes: chance('taxed', 0.08) ? pick('taxes', [[vat], [vat, consumption]]) : [],
  };
  // The cap keeps a fixed discount from exceeding the goods: at a first price of 30 dollars it is
  // 30, not 500. A percentage is 10.
  if (chance('discount', 0.1)) terms.discount = terms.discount_type === 'fixed' ? Math.min(500, Number(items[0]!.price)) : 10;
  const sums = sumsOf({ items, ...terms });
  const total = Number(sums.total);
  // Rounded down once and then subtracted, so that both parts add up to the total: 4501 gives 2250
  // refunded and 2251 kept.
  const half = Math.floor(total / 2);
  // The fallback to the full total is for PAID, which the table leaves out. It must be ?? because
  // 0 is a valid result here.
  const paid = { UNPAID: 0, PENDING: 0, REFUNDED: 0, PARTIALLY_PAID: half, PARTIALLY_REFUNDED: total - half }[payment_status] ?? total;
  // Stays undefined for the other statuses, and this is what leaves their refunds empty.
  const refunded = { REFUNDED: total, PARTIALLY_REFUNDED: half }[payment_status];
  const isPending = payment_status === 'PENDING';
  const customer = chance('has customer', 0.92) ? pick('customer', customers) : undefined;
  // The sums are spread after the terms, so where both have a field the reckoned one wins. After a
  // refund nothing is due, even though the amount paid is then below the total.
  const made: Order = {
    id,
    order_number: String(id),
    location_id: chance('first location', 0.7) ? 1 : between('location', 2, 4),
    status,
    payment_status,
    shipping_status,
    origin,
    order_date: time.format('YYYY-MM-DD'),
    formattedOrderDate: time.format('D MMMM, YYYY'),
    created_at: stamp(time),
    currency_code: rate === 1 ? 'NGN' : 'USD',
    ...buyerFields(customer),
    items,
    ...terms,
    ...sums,
    coupon_code: terms.discount && origin === 'website' ? 'OWAMBE10' : null,
    amount_paid: paid,
    amount_due: money(refunded ? 0 : total - paid),
    should_refund: false,
    refunds: refunded ? [{ id, transaction_date: time.add(2, 'day').format('YYYY-MM-DD'), amount: money(refunded) }] : [],
    order_history: [],
    note: chance('note', 0.1) ? 'Please gift-wrap it and call before you come.' : '',
    tag: null,
    proof_of_payment: isPending ? [{ id }] : [],
    proof_urls: isPending ? [`{origin}/bucket/receipts/transfer-${id}.jpg`] : [],
    ...addressesOf(id),
    reserved_until: payment_status === 'UNPAID' && age < 3 ? stamp(time.add(4, 'day')) : null,
  };
  // A buyer can be written on the order without being one of the shop's customers; customer_id
  // stays null then.
  if (!customer && chance('written buyer', 0.3)) {
    made.customer_details = { first_name: 'Adunni & Daughters Interior Design,', last_name: 'Catering and Event Management Company' };
  }
  if (items.length > 1 && chance('edited', 0.08)) {
    const fewer = items.slice(1);
    // The earlier state lacks the first line and has its sums reckoned anew under the same terms.
    // The copy is taken before the assignment, so its own history is still empty and does not
    // nest.
    made.order_history = [{ created_at: stamp(time.add(3, 'hour')), order: { ...made, ...sumsOf({ ...terms, items: fewer }) }, order_items: fewer }];
  }
  return made;
}

export const sampleOrders = madeOnce(order);
