/*
 * Writes the short texts in which an offer is shown. Each goes through readOffer first, so raw
 * records with amounts as text or with missing fields can be handed in.
 */
import type { Subject } from '@/services/recordChanges';
import { getFriendlyDate } from '@/utils/date';
import { currencySymbol } from '@/utils/lookups';
import type { OfferKind } from '../types';
import { readOffer } from './readOffer';

/** "12.5% Discount", "₦500 Discount". */
export function offerTitle(offer: object, currency: string | undefined): string {
  const { isFixed, value } = readOffer(offer);
  // A fixed value gets the currency sign in front, any other type a percent sign behind, decimals
  // included.
  return `${isFixed ? `${currencySymbol(currency)}${value}` : `${value}%`} Discount`;
}

/** What a change of it belongs to. */
export const offerSubject = (kind: OfferKind, offer: { id: number }, currency: string | undefined): Subject => ({
  key: `${kind} ${offer.id}`,
  name: kind === 'coupon' ? `Coupon ${readOffer(offer).code}` : offerTitle(offer, currency),
});

/** "12% off", "₦500 off", beside a coupon's code. */
export function couponAmount(coupon: object, currency: string | undefined): string {
  const { isFixed, value } = readOffer(coupon);
  // Rounds down, never up, so the text can't promise more than the offer gives: 12.5 becomes 12
  // and 500.75 becomes 500.
  const whole = Math.floor(value);
  return `${isFixed ? `${currencySymbol(currency)}${whole}` : `${whole}%`} off`;
}

/** From when until when it counts. */
export function validity(offer: object, withTime = false): string {
  const { valid_from, valid_till } = readOffer(offer);
  return `Valid: ${getFriendlyDate(valid_from, 1, withTime)} - ${getFriendlyDate(valid_till, 1, withTime)}`;
}
