import { customersOf } from '../customers/records';
import type { Order } from '../orders/data';
import { ordersOf } from '../orders/records';
import { expensesOf } from '../expenses/records';
import { productsOf } from '../products/records';
import type { Shop } from '../world';
import { within, type Period } from './periods';

const sum = <Row>(rows: readonly Row[], value: (row: Row) => number) => Math.round(rows.reduce((total, row) => total + value(row), 0));
const offline = new Set<unknown>(['walk-in', 'pos', 'default']);
const isOffline = ({ origin }: Order) => offline.has(origin);
const buyersOf = (orders: readonly Order[]) => new Set(orders.map(({ customer_id }) => customer_id).filter(Boolean));

function profitOf(shop: Shop, orders: readonly Order[]) {
  const costs = new Map(
    productsOf(shop)
      .list()
      .map(({ id, cost }) => [id, Number(cost)]),
  );
  return sum(orders, ({ items }) => sum(items, ({ id, price, quantity }) => (Number(price) - (costs.get(id) ?? 0)) * quantity));
}

/** What can be counted of a period: its title, whether it is money, and how. The orders are those of the period at the chosen location. */
export type Figure = [title: string, unit: 'money' | 'number', count: (orders: readonly Order[], shop: Shop, period: Period) => number];

export const figures = {
  sales: {
    total_sales: ['Total sales', 'money', (orders) => sum(orders, ({ total }) => Number(total))],
    gross_profit: ['Gross profit', 'money', (orders, shop) => profitOf(shop, orders)],
    shipping_spend: ['Shipping spend', 'money', (orders) => sum(orders, ({ shipping_price }) => Number(shipping_price))],
    website_visits: ['Website visits', 'number', (orders) => orders.length * 23],
    offline_sales: ['Offline sales', 'money', (orders) => sum(orders.filter(isOffline), ({ total }) => Number(total))],
    online_sales: [
      'Online sales',
      'money',
      (orders) =>
        sum(
          orders.filter((order) => !isOffline(order)),
          ({ total }) => Number(total),
        ),
    ],
    expenses: [
      'Expenses',
      'money',
      (_, shop, period) => {
        const made = expensesOf(shop)
          .list()
          .filter(({ created_at = '' }) => within(period)({ created_at }));
        return sum(made, ({ amount }) => Number(amount));
      },
    ],
    discounts_given: ['Discounts given', 'money', (orders) => sum(orders, ({ discount_val }) => Number(discount_val))],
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
    returning_customers: ['Returning customers', 'number', (orders) => orders.length - buyersOf(orders).size],
    average_spend: ['Average spend', 'money', (orders) => Math.round(sum(orders, ({ total }) => Number(total)) / (buyersOf(orders).size || 1))],
  },
} satisfies Record<string, Record<string, Figure>>;

/** The orders that count. Customers are the same for all locations. */
export const ordersIn = (shop: Shop, period: Period, location_id?: string) =>
  ordersOf(shop)
    .list()
    .filter(within(period))
    .filter((order) => !location_id || order.location_id === Number(location_id));
