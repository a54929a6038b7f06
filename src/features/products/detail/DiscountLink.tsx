import { ChevronLink } from '@/components/text/ChevronLink';
import { ITEM_TYPE_DISCOUNT } from '@/features/discounts/constants';
import { navigateToRoute } from '@/navigation/core/navigate';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { discountLabel } from '../logic/price';
import type { ReadVariation } from '../logic/readProduct';

/** What a product or a variation costs less, as in "10% off"; a press opens the discount. */
export function DiscountLink({ discount }: { discount: NonNullable<ReadVariation['discount']> }) {
  const currency = useAppSelector(getStoreDetails)?.currency;
  return (
    <ChevronLink
      text={discountLabel(discount, currency)}
      handlePress={() => navigateToRoute('DISCOUNT_ITEM_DETAILS', { id: discount.id, item_type: ITEM_TYPE_DISCOUNT })}
    />
  );
}
