import { DISCOUNT_TYPE_FIXED } from '@/features/orders/constants';
import { readOrder } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { resolveTaxTypesFromApi } from '@/features/taxes/public';
import { isRecord, recordsOf, textOf } from '@/utils/answer';
import type { TaxType } from '@/features/taxes/types';
import { getApiDateFormat, readDate } from '@/utils/date';
import { amountOf } from '@/utils/money';
import type { OrderDraft } from '../types';
import { storedDiscount } from './discount';
import { getResolvedInitialOrderItems, sortedLines } from './lines';
import { likelyMethod } from './payment';

/** A new sale. One from a conversation came over Instagram. */
export const newDraft = (hasTerminal: boolean, isFromConversation = false): OrderDraft => ({
  order_date: new Date(),
  origin: isFromConversation ? 'instagram' : 'walk-in',
  note: '',
  customer: null,
  lines: {},
  discount_type: DISCOUNT_TYPE_FIXED,
  discount: '0',
  shipping_option: null,
  taxes: {},
  payment_status: 'UNPAID',
  payment_method: likelyMethod(hasTerminal),
  payment_amount: '',
  terminalPayment: null,
});

/** Sales at the counter are one channel of the form, whichever way they were recorded. */
const shownOrigin = (origin: string) => (['', 'default', 'pos'].includes(origin) ? 'walk-in' : origin);

export function draftOf(order: OrderRecord): OrderDraft {
  const { origin, payment_status, discount_type, note, customer_id, customer } = readOrder(order);
  return {
    order_date: order.order_date ?? null,
    origin: shownOrigin(origin),
    payment_status: payment_status || 'UNPAID',
    payment_method: textOf(order.payment_method),
    payment_amount: textOf(order.payment_amount),
    discount_type: discount_type || DISCOUNT_TYPE_FIXED,
    note,
    customer: customer_id ? { id: customer_id, name: customer?.name ?? '' } : null,
    lines: getResolvedInitialOrderItems(order.items),
    discount: String(storedDiscount(order)),
    shipping_option: isRecord(order.shipping_option) ? order.shipping_option : null,
    taxes: resolveTaxTypesFromApi(recordsOf(order.taxes) as unknown as TaxType[]),
    terminalPayment: null,
  };
}

/** A date as it is sent; one that can't be read goes back as it came. */
export const dayOf = (date: OrderDraft['order_date']) => (date && readDate(date).isValid() ? getApiDateFormat(date) : (date as string | null));

/** The part of a sale that decides what it comes to. The same amount as a text or a number is no change, nor are lines in another order. */
export const pricesIn = ({ lines, discount, discount_type, shipping_option, taxes }: OrderDraft) => [
  sortedLines(lines).map(([, { id, productId, quantity, price, total }]) => [id, productId, amountOf(quantity), amountOf(price), amountOf(total)]),
  discount_type,
  amountOf(discount),
  shipping_option && [shipping_option.id, amountOf(shipping_option.price)],
  Object.keys(taxes).sort(),
];

/** The part of a sale that counts as a change. */
export const comparableDraft = (draft: OrderDraft) => [
  pricesIn(draft),
  sortedLines(draft.lines).map(([, { description }]) => textOf(description)),
  dayOf(draft.order_date),
  draft.customer?.id,
  draft.terminalPayment?.id,
  amountOf(draft.payment_amount),
  [draft.origin, draft.note, draft.payment_status, draft.payment_method],
];
