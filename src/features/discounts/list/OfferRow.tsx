import { memo } from 'react';
import { PressableRow } from '@/components/lists/PressableRow';
import { RowTexts } from '@/components/lists/RowTexts';
import { navigateToRoute } from '@/navigation/core/navigate';
import { couponAmount, offerTitle, validity } from '../logic/offerTexts';
import { readOffer } from '../logic/readOffer';
import type { CouponRecord, DiscountRecord, OfferKind } from '../types';
import { kinds } from './kinds';

interface OfferRowProps {
  kind: OfferKind;
  offer: DiscountRecord | CouponRecord;
  currency: string | undefined;
}

export const OfferRow = memo(({ kind, offer, currency }: OfferRowProps) => {
  const { code, itemCount } = readOffer(offer);
  const [title, end] = kind === 'coupon' ? [code, couponAmount(offer, currency)] : [offerTitle(offer, currency), `${itemCount} Items`];
  return (
    <PressableRow leadsOn handlePress={() => navigateToRoute('DISCOUNT_ITEM_DETAILS', { id: offer.id, item_type: kinds[kind].itemType })}>
      <RowTexts title={title} value={end} text={validity(offer)} />
    </PressableRow>
  );
});
