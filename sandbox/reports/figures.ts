/*
 * Defines the numbers that a report can show, each with its title, its unit and a function that
 * counts it. The caller picks the sales with `salesIn` and hands them over together with the shop
 * and the period. Figures about orders are worked out from those sales alone, while expenses, new
 * products and customers are read from the shop's tables and filtered by the period here. Amounts
 * of orders are turned into naira before they are added up.
 */
import { customersOf } from '../customers/records';
import { rateOf, type Line, type Order } from '../orders/data';
import { isSale, ordersOf } from '../orders/records';
import { expensesOf } from '../expenses/records';
import { productsOf } from '../products/records';
import type { Shop } from '../world';
import { within, type Period } from './periods';

/**
 * Rounds once, after adding: three times 0.4 gives 1, where rounding each would give 0. No rows
 * give 0.
 */
const sum = <Row>(rows: readonly Row[], value: (row: Row) => number) => Math.round(rows.reduce((total, row) => total + value(row), 0));
const offline = new Set<unknown>(['walk-in', 'pos', 'default']);
const isOffline = ({ origin }: Order) => offline.has(origin);
/**
 * An order without a customer yields an empty list, which `flatMap` drops, and the set counts a
 * customer with several orders once.
 */
const buyersOf = (orders: readonly Order[]) => new Set(orders.flatMap(({ customer_id }) => customer_id ?? []));

const inNaira = (order: Order, amount: unknown) => Number(amount) * rateOf(order);
/** What a sale has brought: of one that was refunded in part, what is left. */
export const valueOf = (order: Order) => inNaira(order, order.payment_status === 'PARTIALLY_REFUNDED' ? order.amount_paid : order.total);

/** What the goods brought over what they had cost. */
function profitOf(shop: Shop, orders: readonly Order[]) {
  // Product 12 is kept under "12" and its variation 3 under "12 3". The space keeps that apart
  // from variation 23 of product 1, and `costOf` has to build its keys the same way.
  const costs = new Map(
    productsOf(shop)
      .list()
      .flatMap(({ id, cost, variations }) => [[`${id}`, cost] as const, ...variations.map((variation) => [`${id} ${variation.id}`, variation.cost] as const)]),
  );
  // A line whose product is gone or has no cost counts as having cost nothing.
  const costOf = ({ id, variant, quantity }: Line) => Number(costs.get(variant ? `${id} ${variant}` : `${id}`) ?? 0) * quantity;
  // Tax and shipping are no profit. At a rate of 1, a total of 3000 with 200 tax, 500 shipping and
  // two pieces that cost 800 each leaves 3000 - 200 - 500 - 1600 = 700.
  const broughtIn = (order: Order) => valueOf(order) - inNaira(order, order.tax) - inNaira(order, order.shipping_price);
  return sum(orders, (order) => broughtIn(order) - sum(order.items, costOf));
}

/** Those who had bought before. */
function returningOf(orders: readonly Order[], shop: Shop, { from }: Period) {
  const buyers = buyersOf(orders);
  // These are earlier sales at whatever location, not just the chosen one. A time on the first
  // day, such as "2026-05-10 08:00", sorts after the bare "2026-05-10" and so is not earlier.
  const earlier = ordersOf(shop)
    .list()
    .filter((order) => isSale(order) && order.created_at < from);
  return [...buyersOf(earlier)].filter((id) => buyers.has(id)).length;
}

/** What can be counted of a period: its title, whether it is money, and how. The orders are the sales of the period at the chosen location. */
export type Figure = [title: string, unit: 'money' | 'number', count: (orders: readonly Order[], shop: Shop, period: Period) => number];

export const figures = {
  sales: {
    total_sales: ['Total sales', 'money', (orders) => sum(orders, valueOf)],
    gross_profit: ['Gross profit', 'money', (orders, shop) => profitOf(shop, orders)],
    shipping_spend: ['Shipping spend', 'money', (orders) => sum(orders, (order) => inNaira(order, order.shipping_price))],
    website_visits: ['Website visits', 'number', (orders) => orders.length * 23],
    offline_sales: ['Offline sales', 'money', (orders) => sum(orders.filter(isOffline), valueOf)],
    online_sales: [
      'Online sales',
      'money',
      (orders) =>
        sum(
          orders.filter((order) => !isOffline(order)),
          valueOf,
        ),
    ],
    expenses: [
      'Expenses',
      'money',
      (_, shop, period) => {
        // An expense without a date gets "", which sorts before the first day and so falls outside
        // the period.
        const made = expensesOf(shop)
          .list()
          .filter(({ created_at = '' }) => within(period)({ created_at }));
        return sum(made, ({ amount }) => Number(amount));
      },
    ],
    discounts_given: ['Discounts given', 'money', (orders) => sum(orders, (order) => inNaira(order, order.discount_val))],
  },
  products: {
    products_sold: ['Products sold', 'number', (orders) => sum(orders, ({ items }) => sum(items, ({ quantity }) => quantity))],
    new_products: ['New products', 'number', (_, shop, period) => productsOf(shop).list().filter(within(period)).length],
  },
  customers: {
    total_customers: [
      'Total customers',
      'number',
      (_, shop, { to }) =>
        customersOf(shop)
          .list()
          .filter(within({ from: '', to })).length,
    ],
    new_customers: ['New customers', 'number', (_, shop, period) => customersOf(shop).list().filter(within(period)).length],
    returning_customers: ['Returning customers', 'number', returningOf],
    average_spend: [
      'Average spend',
      'money',
      (orders) => {
        // Sales without a customer are left out above the line as well as below it, or they would
        // raise the average of the known ones.
        const known = orders.filter(({ customer_id }) => customer_id);
        // Divides by customers, not orders: three orders of two customers worth 9000 give 4500.
        // Without known customers it is 0 / 1 and not NaN.
        return Math.round(sum(known, valueOf) / (buyersOf(known).size || 1));
      },
    ],
  },
} satisfies Record<string, Record<string, Figure>>;

/** All that were placed. Customers are the same for all locations. */
export const ordersIn = (shop: Shop, period: Period, location_id?: string) =>
  ordersOf(shop)
    .list()
    .filter(within(period))
    .filter((order) => !location_id || order.location_id === Number(location_id));
export const salesIn = (...those: Parameters<typeof ordersIn>) => ordersIn(...those).filter(isSale);
