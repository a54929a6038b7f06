/*
 * Answers the requests for the reports on sales, products and customers. Both routes check the
 * query and hand it to `report`, which first looks for a list of that name and otherwise works out
 * a single figure with its change and two charts. Lists and figures alike start from the sales of
 * the period, so an order that is no sale counts in neither. Nothing is stored between requests:
 * each answer is counted afresh, which is why a sale made a moment ago shows up.
 */
import { Hono } from 'hono';
import { string } from 'yup';
import { customersOf } from '../customers/records';
import { naira } from '../data/values';
import type { Order } from '../orders/data';
import { productsOf } from '../products/records';
import { day, digits, query, refuse } from '../strict';
import type { Env, Shop } from '../world';
import { figures, salesIn, valueOf, type Figure } from './figures';
import { partsOf, previous, rangeOf, soFar, within, type Period } from './periods';

const shown = (unit: string, value: number) => (unit === 'money' ? naira(value).replace('.00', '') : String(value));

/**
 * From 200 to 150 is -25 and "25% less": the text drops the sign because the word tells the
 * direction. After a period with nothing there is no percentage, so the text stays empty instead
 * of dividing by zero.
 */
function progressOf(now: number, before: number) {
  const progress = before === 0 ? 0 : Math.round(((now - before) / before) * 100);
  return { progress, progress_text: before === 0 ? '' : `${Math.abs(progress)}% ${progress < 0 ? 'less' : 'more'}` };
}

/**
 * The wider type lets the names from a request be looked up, of which there may be none.
 */
const reports: Record<string, Record<string, Figure>> = figures;

/** One number of a period, how it has changed, and what it was made of. */
function figure(shop: Shop, tab: string, dataset: string, period: Period, location_id?: string) {
  // Either name may be unknown, and then the request ends here, before anything is counted.
  const [title, unit, count] = reports[tab]?.[dataset] ?? refuse('There is no such report.', 404);
  const countIn = (some: Period) => count(salesIn(shop, some, location_id), shop, some);
  // The sales are fetched once and then split among the bars. The part is also passed on as the
  // period, for figures that read the shop's tables instead of the orders. `beside` makes both
  // charts choose bars of the same length.
  const chartOf = (whole: Period, beside: Period) => {
    const orders = salesIn(shop, whole, location_id);
    return partsOf(whole, beside).map(({ label, ...part }, index) => ({
      index: index + 1,
      value: count(orders.filter(within(part)), shop, part),
      dateLabel: label,
    }));
  };
  const value = countIn(period);
  // The chart shows the whole of this, but the progress compares just as many days as the current
  // period has: for 1 to 3 June the chart has all of May, the percentage 1 to 3 May.
  const past = previous(period);
  const { from, to } = rangeOf(past);
  return {
    summary: { title, value: shown(unit, value), ...progressOf(value, countIn(soFar(past, period))) },
    chart: { current_period: { data: chartOf(period, past) }, previous_period: { range: [from, to], data: chartOf(past, period) } },
  };
}

/**
 * One for each of the six largest channels and one for the rest. More channels than colours would
 * leave some without any.
 */
const colours = ['#009444', '#F2994A', '#0D2C54', '#FFB60A', '#7FC79F', '#0059DE', '#8F5B3E'];

/** Where the orders came from: the six largest channels, and the rest as one. */
function salesChannels(orders: readonly Order[]) {
  const totals = new Map<string, number>();
  for (const order of orders) totals.set(String(order.origin), (totals.get(String(order.origin)) ?? 0) + valueOf(order));
  // Orders whose origin is itself "others" are set aside here, or there could be two entries of
  // that name.
  const ranked = [...totals].filter(([origin]) => origin !== 'others').sort(([, one], [, other]) => other - one);
  // Starts from what was set aside. With eight channels of 80, 70 and so on down to 10, and 5
  // under "others", the last two join it: 5 + 20 + 10 = 35.
  const rest = ranked.slice(6).reduce((sum, [, value]) => sum + value, totals.get('others') ?? 0);
  // Without a rest there is no entry for it, so the chart gets no empty slice.
  const channels = rest > 0 ? [...ranked.slice(0, 6), ['others', rest] as const] : ranked;
  return {
    chart: {
      total_amount: channels.reduce((sum, [, value]) => sum + value, 0),
      data: channels.map(([channel, value], index) => ({
        channel,
        channel_label: channel.charAt(0).toUpperCase() + channel.slice(1),
        value,
        value_label: shown('money', value),
        color: colours[index],
      })),
    },
  };
}

/** Names with what belongs to each, the largest first. */
function ranked(names: Map<number, string | null | undefined>, amounts: Iterable<readonly [id: number, amount: number]>, show: (amount: number) => string) {
  const totals = new Map<number, number>();
  // The same id may come many times, once for each order or line, and is added up.
  for (const [id, amount] of amounts) totals.set(id, (totals.get(id) ?? 0) + amount);
  // Ids without an entry among the names, such as those of a deleted product, drop out. An entry
  // whose name is null stays, since `has` asks for the key and not for the value.
  return [...totals]
    .filter(([id]) => names.has(id))
    .sort(([, one], [, other]) => other - one)
    .map(([id, amount]) => ({ id, label: names.get(id), value: show(amount) }));
}

/**
 * The ids come from the order lines, so a product that sold nothing is in neither list: the least
 * selling are the least among those sold. The array is new at each call, so the caller may reverse
 * it in place.
 */
const soldProducts = (shop: Shop, orders: readonly Order[]) =>
  ranked(
    new Map(
      productsOf(shop)
        .list()
        .map(({ id, title }) => [id, title]),
    ),
    orders.flatMap(({ items }) => items.map(({ id, quantity }) => [id, quantity] as const)),
    (quantity) => `${quantity} sold`,
  );
/**
 * `amountOf` decides the ranking: 1 for each order counts orders, `valueOf` adds up money. Orders
 * without a customer are skipped.
 */
const buyers = (shop: Shop, orders: readonly Order[], amountOf: (order: Order) => number, show: (amount: number) => string) =>
  ranked(
    new Map(
      customersOf(shop)
        .list()
        .map(({ id, name }) => [id, name]),
    ),
    orders.flatMap((order) => (order.customer_id ? [[order.customer_id, amountOf(order)] as const] : [])),
    show,
  );

/** What is no single number. One list comes in the back end's older form, without a summary. */
const lists: Record<string, (shop: Shop, orders: readonly Order[]) => unknown> = {
  'sales/sales_channels': (_, orders) => salesChannels(orders),
  'products/top_selling_products': (shop, orders) => ({ summary: { title: 'Top selling products', data: soldProducts(shop, orders).slice(0, 5) } }),
  'products/least_selling_products': (shop, orders) => [{ title: 'Least selling products', data: soldProducts(shop, orders).reverse().slice(0, 5) }],
  'customers/top_customers_order': (shop, orders) => ({
    summary: {
      title: 'Top customers by orders',
      data: buyers(
        shop,
        orders,
        () => 1,
        (count) => `${count} order${count === 1 ? '' : 's'}`,
      ).slice(0, 5),
    },
  }),
  'customers/top_customers_volume': (shop, orders) => ({
    summary: {
      title: 'Top customers by volume',
      data: buyers(shop, orders, valueOf, (total) => shown('money', total)).slice(0, 5),
    },
  }),
};

const asked = { from: day().required(), to: day().required(), dataset: string().required() };

/**
 * Customers belong to no location, so their route has no `location_id` in its query, while the
 * other one accepts it and may do without.
 */
export const routes = new Hono<Env>()
  .get('/analytics/v2/customers', query(asked), (context) => {
    const { dataset, ...period } = context.req.valid('query');
    return context.json(report(context.var.shop, 'customers', dataset, period));
  })
  .get('/analytics/v2/:tab{sales|products}', query({ ...asked, location_id: digits() }), (context) => {
    const { dataset, location_id, ...period } = context.req.valid('query');
    return context.json(report(context.var.shop, context.req.param('tab'), dataset, period, location_id));
  });

function report(shop: Shop, tab: string, dataset: string, period: Period, location_id?: string) {
  // A name such as "sales/sales_channels" is looked up here first. Whatever is no list goes on to
  // `figure`, which also refuses unknown names.
  const list = lists[`${tab}/${dataset}`];
  // The range is given as the back end writes it: 10 to 12 May 2026 runs from "2026-05-09 23:00"
  // to "2026-05-12 22:59".
  return { range: rangeOf(period), data: list ? list(shop, salesIn(shop, period, location_id)) : figure(shop, tab, dataset, period, location_id) };
}
