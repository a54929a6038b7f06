import dayjs from 'dayjs';
import type { PaymentChannel, Settlement, SettlementInfo, TransactionSummary } from '@/features/payments/types';
import { rateOf } from '../orders/data';
import type { Payment } from '../orders/payments';
import { ordersOf, shownOrder, transactionsOf } from '../orders/records';
import { money } from '../data/values';
import { perShop, type Shop } from '../world';

/** What customers pay in cash is the merchant's already. */
const passesBank = ({ channel }: Payment) => channel === 'WEB' || channel === 'TERMINAL';
/** What came in on one day is paid out on the next; a payment on the website may take longer. */
const isPaidOut = (payment: Payment) =>
  passesBank(payment) && payment.transaction_date < dayjs().format('YYYY-MM-DD') && (payment.channel === 'TERMINAL' || payment.settled);
const paidOut = (shop: Shop) => transactionsOf(shop).list().filter(isPaidOut);

const sum = (payments: readonly Payment[]) => money(payments.reduce((total, { amount }) => total + Number(amount), 0));

/** In naira, each without what its order has given back. */
function keptPayments(shop: Shop): Payment[] {
  const refunded = new Map(
    ordersOf(shop)
      .list()
      .map(({ id, refunds }) => [id, refunds.reduce((total, { amount }) => total + Number(amount), 0)]),
  );
  return transactionsOf(shop)
    .list()
    .map((payment) => {
      const back = Math.min(refunded.get(payment.order_id ?? 0) ?? 0, Number(payment.amount));
      if (back > 0) refunded.set(payment.order_id!, refunded.get(payment.order_id!)! - back);
      return { ...payment, amount: money((Number(payment.amount) - back) * rateOf(payment)) };
    });
}

export function summaryOf(shop: Shop): TransactionSummary {
  const payments = keptPayments(shop);
  const online = payments.filter(({ channel }) => channel === 'WEB');
  return {
    pending: sum(payments.filter((payment) => passesBank(payment) && !isPaidOut(payment))),
    online: sum(online),
    offline: sum(payments.filter(({ channel }) => channel !== 'WEB')),
  };
}

/** A day's money each, the newest first. */
export function settlementsOf(shop: Shop, location: number | undefined): Settlement[] {
  const days = new Map<string, Payment[]>();
  for (const payment of paidOut(shop)) {
    if (location === undefined || payment.location_id === location)
      days.set(payment.transaction_date, [...(days.get(payment.transaction_date) ?? []), payment]);
  }
  return [...days]
    .sort(([one], [other]) => (one < other ? 1 : -1))
    .map(([transaction_date, payments]) => ({
      id: dayjs(transaction_date).diff('2020-01-01', 'day'),
      total: sum(payments),
      transaction_date,
      created_at: dayjs(transaction_date).add(1, 'day').format('YYYY-MM-DD 09:05:00'),
      account_number: '0123456789',
      bank: 'GUARANTY TRUST BANK PLC',
    }));
}

/** The orders whose money a day's settlement holds. A transfer that nobody has matched has none. */
export function settlementAt(shop: Shop, day: string): SettlementInfo {
  const orders = new Map(
    ordersOf(shop)
      .list()
      .map((order) => [order.id, order]),
  );
  return {
    orders: paidOut(shop)
      .filter(({ transaction_date }) => transaction_date === day)
      .map(({ order_id }) => {
        const order = order_id === null ? undefined : orders.get(order_id);
        return order ? shownOrder(shop, order) : null;
      }),
  };
}

const method = { display: true, enabled: true, charge_customer: false };
/** How customers can pay the shop. */
export const paymentMethodsOf = perShop((): Record<PaymentChannel, typeof method> => ({ paystack: method, terminal: method, bank_transfer: method }));
