import { flagOf, reader, textOf } from '@/utils/answer';
import { amountOf } from '@/utils/money';

/** What is shown of a discount or a coupon. */
export const readOffer = reader((offer) => ({
  isFixed: offer.type === 'fixed',
  value: amountOf(offer.value),
  valid_from: textOf(offer.valid_from),
  valid_till: textOf(offer.valid_till),
  /** Only then can it be shared, and its items changed. */
  isItemValid: flagOf(offer.is_active) || flagOf(offer.is_valid),
  description: textOf(offer.description),
  /** Empty where there is nothing to share. */
  url: textOf(offer.url),
  code: textOf(offer.code),
  isForCart: offer.class === 'cart',
  itemCount: amountOf(offer.products_count) + amountOf(offer.collections_count) + amountOf(offer.product_variations_count),
  total_usage: amountOf(offer.total_usage),
}));
