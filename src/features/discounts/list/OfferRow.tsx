import { memo } from 'react';
import { PressableRow } from '@/components/lists/PressableRow';
import { RowTexts } from '@/components/lists/RowTexts';
import { navigateToRoute } from '@/navigation/core/navigate';
import { ITEM_TYPE_COUPON } from '../constants';
import { couponAmount, offerTitle, validity } from '../logic/offerTexts';
import { readOffer } from '../logic/readOffer';
import type { CouponRecord, DiscountRecord } from '../types';
import type { kinds } from './kinds';

interface OfferRowProps {
  offer: DiscountRecord | CouponRecord;
  itemType: (typeof kinds)[keyof typeof kinds]['itemType'];
  currency: string | undefined;
}

export const OfferRow = memo(({ offer, itemType, currency }: OfferRowProps) => {
  const { code, itemCount } = readOffer(offer);
  const [title, end] = itemType === ITEM_TYPE_COUPON ? [code, couponAmount(offer, currency)] : [offerTitle(offer, currency), `${itemCount} Items`];
  return (
    <PressableRow leadsOn handlePress={() => navigateToRoute('DISCOUNT_ITEM_DETAILS', { id: offer.id, item_type: itemType })}>
      <RowTexts title={title} value={end} text={validity(offer)} />
    </PressableRow>
  );
});
