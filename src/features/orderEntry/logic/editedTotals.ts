import { DISCOUNT_TYPE_PERCENTAGE } from '@/features/orders/constants';
import { readOrder } from '@/features/orders/public';
import type { OrderRecord } from '@/features/orders/types';
import { amountOf, hasAmount, type Amount } from '@/utils/money';
import { areObjectsEqual } from '@/utils/object';
import type { OrderDraft } from '../types';
import { draftOf, pricesIn } from './draft';
import { totalsOf } from './totals';

/** What the coupon of an order took off, where that was less than its share: it takes off no more when the order grows. */
function mostDiscountOf(stored: OrderRecord, { discount_type, discount }: OrderDraft): number | undefined {
  const { discount_type: type, discount: share, discount_val: taken, sub_total } = readOrder(stored);
  const isSame = type === DISCOUNT_TYPE_PERCENTAGE && discount_type === type && amountOf(discount) === share;
  return isSame && taken > 0 && taken < (share / 100) * sub_total - 0.01 ? taken : undefined;
}

/**
 * What a new sale or an edited order comes to. An order whose goods, discount, delivery and taxes are as they were keeps its sums: they may have
 * been reckoned elsewhere, by other rules.
 */
export function editedTotals(draft: OrderDraft, stored?: OrderRecord): ReturnType<typeof totalsOf> {
  if (!stored) return totalsOf(draft);
  const totals = totalsOf(draft, mostDiscountOf(stored, draft));
  if (!hasAmount(stored.total) || !areObjectsEqual(pricesIn(draft), pricesIn(draftOf(stored)))) return totals;
  const kept = (amount: Amount, reckoned: number) => (hasAmount(amount) ? amountOf(amount) : reckoned);
  return {
    ...totals,
    subTotal: kept(stored.sub_total, totals.subTotal),
    tax: kept(stored.tax, totals.tax),
    finalAmount: amountOf(stored.total),
  };
}
