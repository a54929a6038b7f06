import { RecordScreen } from '@/components/headers/RecordScreen';
import { useParams } from '@/navigation/core/useParams';
import { useRecordId } from '@/navigation/core/useRecordId';
import { forgetDeletedOffer } from '../api/kept';
import { useCoupon, useCouponItems, useDiscount, useDiscountItems } from '../api/queries';
import { ITEM_TYPE_COUPON } from '../constants';
import { OfferItems } from './OfferItems';

const textsOf = (kind: string, name: string) => ({
  loading: `Fetching ${kind}...`,
  gone: `${name} no longer exists`,
  failed: `An error occured while fetching ${kind}`,
});
const texts = { discount: textsOf('discount', 'Discount'), coupon: textsOf('coupon', 'Coupon') };

/** One discount or coupon with the items that it covers. */
export default function DiscountItemDetails() {
  const id = useRecordId();
  const isCoupon = useParams('DISCOUNT_ITEM_DETAILS').item_type === ITEM_TYPE_COUPON;
  const discount = useDiscount({ discount_id: id, enabled: !isCoupon });
  const discountItems = useDiscountItems({ discount_id: id, enabled: !isCoupon });
  const coupon = useCoupon({ coupon_id: id, enabled: isCoupon });
  const couponItems = useCouponItems({ coupon_id: id, enabled: isCoupon });
  const kind = isCoupon ? 'coupon' : 'discount';
  return (
    <RecordScreen
      title={isCoupon ? 'Coupon Details' : 'Discount Details'}
      query={isCoupon ? coupon : discount}
      record={isCoupon ? coupon.data?.coupon : discount.data?.discounts}
      texts={texts[kind]}
      handleGone={() => forgetDeletedOffer(kind, id)}
    >
      {(currentItem) => <OfferItems kind={kind} currentItem={currentItem} items={isCoupon ? couponItems : discountItems} />}
    </RecordScreen>
  );
}
