import type { OrderRecord } from '@/features/orders/types';
import { textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';
import type { OrderDraft } from '../types';
import { editedTotals } from './editedTotals';
import { isPriceMissing } from './lines';

/** What keeps a sale from being saved, beside its fields; `stored` is the order that is edited. */
export function whatIsMissing(draft: OrderDraft, stored?: OrderRecord): { title: string; desc: string } | undefined {
  const lines = Object.values(draft.lines);
  const unpriced = lines.find(isPriceMissing);
  if (!lines.some(({ quantity }) => amountOf(quantity) > 0)) return { title: 'Incomplete Order', desc: 'An order must contain at least one item' };
  if (unpriced) return { title: 'Incomplete Order', desc: `Please enter the price of ${textOf(unpriced.name)} in ${stored?.currency_code}` };
  // Goods may have gone since the discount or the payment was typed.
  const { finalAmount } = editedTotals(draft, stored);
  if (finalAmount < 0) return { title: "That won't work...", desc: 'Discount value cannot be more than total order amount' };
  if (!stored && draft.payment_status === 'PARTIALLY_PAID' && amountOf(draft.payment_amount) > finalAmount + 0.005)
    return { title: "That won't work...", desc: 'Balance cannot be higher than the amount due' };
  return undefined;
}
