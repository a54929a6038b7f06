/*
 * Checks what the order routes are sent and turns it into the forms that the order records use.
 * The schemas for a new and an edited order share the same terms, so both can go through termsOf.
 * That reckons the sums again, throws if a sent one is off, and otherwise hands on the terms with
 * the day turned round. Days and times arrive with the day first and leave with the year first,
 * which lets them be compared as text.
 */
import dayjs from 'dayjs';
import { array, mixed, number, object, string, type InferType } from 'yup';
import { SALES_CHANNEL_VALUES_ITEMS } from '@/constants/salesChannels';
import { MARKABLE_SHIPPING_STATUSES, ORDER_STATUSES, SALES_CHANNELS, SHIPPING_STATUSES } from '@/features/orders/constants';
import type { ShippingTypeRecord } from '@/features/shipping/types';
import type { TaxType } from '@/features/taxes/types';
import { amount, digits } from '../strict';
import { paging } from '../table';
import { sampleOrders, type Line } from './data';
import type { OrderTerms } from './records';
import { reckon } from './totals';

/** With the day first; one part of the app leaves out its leading zero. */
export const day = () =>
  string()
    .matches(/^\d{1,2}\/\d\d\/\d{4}$/, '${path} must be a day such as 05/03/2024')
    .required();
/**
 * Padding comes after the split, so a day without its zero works too: 5/03/2024 becomes
 * 2024-03-05.
 */
export const readDay = (text: string) =>
  text
    .split('/')
    .reverse()
    .map((part) => part.padStart(2, '0'))
    .join('-');

const time = () => string().matches(/^\d\d\/\d\d\/\d{4}T\d\d:\d\d:\d\d$/, '${path} must be a time such as 05/03/2024T15:00:00');
/**
 * Gives text that filterOf can compare with created_at: 05/03/2024T15:00:00 becomes 2024-03-05
 * 15:00:00.
 */
export const readTime = (text: string) => dayjs(text.replace(/^(\d\d)\/(\d\d)\/(\d{4})/, '$3-$2-$1')).format('YYYY-MM-DD HH:mm:ss');

/**
 * The empty text is let through because filterOf takes an empty filter as no filter.
 */
const oneOf = (values: readonly string[]) => string().oneOf(['', ...values]);
const valuesOf = (options: readonly { value: string }[]) => options.map(({ value }) => value);
export const listQuery = {
  ...paging,
  location_id: digits(),
  customer_id: digits(),
  from_date: time(),
  to_date: time(),
  paid_status: string().matches(/^([A-Z_]+(,[A-Z_]+)*)?$/),
  shipping_status: oneOf(valuesOf(SHIPPING_STATUSES)),
  status: oneOf(valuesOf(ORDER_STATUSES)),
  channel: oneOf(valuesOf(SALES_CHANNELS)),
  should_resolve: oneOf(['true']),
};

const line = object({
  id: number().required(),
  variant: number().nullable().defined(),
  name: string().defined(),
  quantity: amount().required(),
  price: amount().required(),
  total: amount().required(),
  price_formatted: string(),
  description: string().nullable(),
  thumbnail_url: string().nullable(),
  url: string(),
  unavailable_quantity: number(),
  taxes: array(),
}).noUnknown();
const origins = ['default', 'pos', 'website', 'paystack', 'flutterwave', ...SALES_CHANNEL_VALUES_ITEMS.map(({ origin }) => origin)];
const terms = {
  order_date: day(),
  origin: string().oneOf(origins).required(),
  note: string().nullable().defined(),
  items: array(line).min(1).required(),
  discount_type: string().oneOf(['fixed', 'percentage']).required(),
  discount: amount().required(),
  discount_val: amount().required(),
  shipping_option: mixed<ShippingTypeRecord>().nullable().defined(),
  shipping_price: mixed<number | string>().defined(),
  total: amount().required(),
  sub_total: amount().required(),
  tax: amount().required(),
  taxes: array(mixed<TaxType>().required()).required(),
  location_id: number().required(),
  customer_id: number().nullable(),
};
const termsSent = object(terms);

export const newOrder = {
  ...terms,
  payment_status: string().oneOf(['UNPAID', 'PAID', 'PARTIALLY_PAID']).required(),
  payment_method: string().oneOf(['CASH', 'BANK', 'POS', 'OTHERS', 'TERMINAL']),
  payment_amount: amount(),
  hasPayment: number().oneOf([1]),
  transaction_id: number(),
};
/** An edit sends what a new order does; the editor of the address sends the whole record back. */
const recordNames = [...Object.keys(sampleOrders(1)[0]!), 'order_page', 'transactions', 'transaction_id'];
const record = Object.fromEntries(recordNames.map((name) => [name, mixed().nullable()]));
/**
 * The terms are spread after the record, so their strict checks replace the loose ones of the same
 * name. shipping_details may be missing, null or an object, and the route treats a missing one
 * differently from null.
 */
export const editedOrder = { ...record, ...terms, shipping_details: mixed<object>().nullable() };

/**
 * Leaves room for rounding: 33.33 agrees with 33.333, but 33.30 does not. Something that is no
 * number gives NaN and never agrees.
 */
const isNear = (one: unknown, other: unknown) => Math.abs(Number(one) - Number(other)) < 0.02;

/** The merchant's terms, if the sums agree with them. */
export function termsOf(sent: InferType<typeof termsSent>): OrderTerms {
  const { order_date, origin, discount_type, discount, note, shipping_option, shipping_price, taxes, customer_id, items } = sent;
  // Two items at 500 with 10 percent off, no tax and 100 for shipping must come as sub_total 1000,
  // discount_val 100, tax 0 and total 1000.
  const sums = reckon(sent);
  for (const name of ['sub_total', 'discount_val', 'tax', 'total'] as const) {
    if (!isNear(sent[name], sums[name])) throw new Error(`${name} is ${sent[name]}, but must be ${sums[name]}`);
  }
  const lines = items.map((item) => {
    const { name, quantity, price, total } = item;
    if (!isNear(total, Number(quantity) * Number(price))) throw new Error(`${name} costs ${total}, but must cost ${quantity} times ${price}`);
    return { ...item, quantity: Number(quantity), price: String(price), total: String(total) } as Line;
  });
  // The four sums are left out on purpose: fieldsOf reckons them again through sumsOf, so the sent
  // ones serve only for the check.
  return {
    order_date: readDay(order_date),
    origin,
    discount_type,
    discount,
    note,
    shipping_option,
    shipping_price: shipping_price || 0,
    taxes,
    customer_id,
    items: lines,
  };
}

/**
 * Turns the table round, from status to action into action to status. Should two statuses share an
 * action, the later one would win.
 */
export const shippingActions = Object.fromEntries(Object.entries(MARKABLE_SHIPPING_STATUSES).map(([status, action]) => [action, status]));
