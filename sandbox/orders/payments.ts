/*
 * Makes the sample payments that a shop starts with. An order gives none, one or two of them,
 * worked out from what it has paid, and unless isSmall holds, transfers to the terminal without an
 * order join them. samplePayments puts both kinds in one list by created_at. orderFields and
 * channelOf also serve the order records, where pay and matchPayment use them to tie money to an
 * order.
 */
import { personName } from '../data/names';
import { choices, daysAgo, madeOnce, money, stamp } from '../data/values';
import { isSmall, sampleOrders, type Order } from './data';

/** Money that came to the shop, as lists of payments show it. */
export interface Payment {
  id: number;
  amount: string;
  currency_code: string;
  currency: string;
  channel: 'WEB' | 'MOBILE' | 'TERMINAL' | 'POS';
  method: string;
  settled: boolean;
  location_id: number;
  /** Null for a transfer to the terminal that nobody has matched to its order yet. */
  order_id: number | null;
  /**
   * Null as long as order_id is: orderFields sets both at once when matchPayment ties a transfer
   * to its order.
   */
  order: Pick<Order, 'origin' | 'customer_details'> | null;
  customer: { name: string | null; first_name?: string | null; last_name?: string | null; balance: number } | null;
  meta: { sender_name?: string; sender_bank?: string; sender_bank_account_number?: string; narration?: string } | null;
  transaction_date: string;
  created_at: string;
}

/** What a payment shows of its order. */
export const orderFields = ({ id, origin, customer, customer_details, currency_code, location_id }: Order) => ({
  order_id: id,
  order: { origin, customer_details },
  location_id,
  currency_code: currency_code ?? 'NGN',
  currency: currency_code ?? 'NGN',
  customer: customer ? { name: customer.name ?? null, first_name: customer.first_name, last_name: customer.last_name, balance: 0 } : null,
});

const methods = ['BANK', 'BANK', 'CASH', 'POS', 'OTHERS', 'TERMINAL'];

/**
 * POS and TERMINAL are channels of the same name, and other methods count as MOBILE. WEB does not
 * come from here: paymentsFor sets it for website orders.
 */
export const channelOf = (method: string): Payment['channel'] => (method === 'POS' || method === 'TERMINAL' ? method : 'MOBILE');

/** What came for a sample order: all at once, or in two parts. */
const paymentsFor = madeOnce((index, count): Payment[] => {
  const order = sampleOrders(count)[index]!;
  const { chance, pick } = choices(`payment of order ${order.id}`);
  // What was paid is kept less refunds, so the first refund is added back: 6000 left after a
  // refund of 2000 means that 8000 came in.
  const received = order.amount_paid + Number(order.refunds[0]?.amount ?? 0);
  if (received === 0) return [];
  const isOnline = order.origin === 'website';
  const method = isOnline ? 'BANK' : pick('method', methods);
  const deposit = chance('in two parts', 0.1) ? Math.floor(received / 3) : 0;
  // The larger part keeps the order's id and the deposit gets 100000 more, so that the two differ:
  // 10000 in two parts gives 6667 and 3333. Without a deposit, its 0 is filtered out.
  return [received - deposit, deposit]
    .filter((amount) => amount > 0)
    .map((amount, part) => ({
      id: order.id + part * 100_000,
      amount: money(amount),
      ...orderFields(order),
      channel: isOnline ? 'WEB' : channelOf(method),
      method,
      settled: isOnline && order.created_at < stamp(daysAgo(2)),
      meta: null,
      transaction_date: order.order_date!,
      created_at: order.created_at,
    }));
});

const banks = ['GTBank', 'Access Bank', 'Kuda', 'Zenith Bank', 'OPay'];
const UNMATCHED = 24;

/** Transfers to the terminal that wait for their orders. */
const unmatched = madeOnce((index): Payment => {
  const record = `transfer ${index + 1}`;
  const { between, chance, pick } = choices(record);
  // The days fall from 8 at index 0 to a third at index 23, so a later id does not get an older
  // time.
  const time = daysAgo((UNMATCHED - index) / 3);
  const known = chance('sender known', 0.85);
  return {
    id: 200_000 + index,
    amount: money(between('amount', 5, 180) * 500),
    currency_code: 'NGN',
    currency: 'NGN',
    channel: 'TERMINAL',
    method: 'TERMINAL',
    settled: true,
    location_id: chance('first location', 0.8) ? 1 : 2,
    order_id: null,
    order: null,
    customer: null,
    transaction_date: time.format('YYYY-MM-DD'),
    created_at: stamp(time),
    meta: known
      ? {
          sender_name: personName(record).name.toUpperCase(),
          sender_bank: pick('bank', banks),
          sender_bank_account_number: String(between('account', 1_000_000_000, 2_100_000_000)),
          narration: 'Transfer',
        }
      : null,
  };
});

/** The oldest first, as tables keep them. */
export const samplePayments = (orders: number): Payment[] =>
  orders === 0
    ? []
    : [...paymentsFor(orders).flat(), ...unmatched(isSmall(orders) ? 0 : UNMATCHED)].sort((one, other) => (one.created_at < other.created_at ? -1 : 1));
