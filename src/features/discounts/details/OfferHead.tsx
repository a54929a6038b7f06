import { StyleSheet, View } from 'react-native';
import { ItemsHead } from '@/components/lists/ItemsHead';
import { Text } from '@/components/text/Text';
import { shareText } from '@/services/sharing';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { Colors, Typography } from '@/theme';
import { offerTitle, validity } from '../logic/offerTexts';
import { readOffer } from '../logic/readOffer';
import type { CouponRecord, DiscountRecord, OfferKind } from '../types';

interface OfferHeadProps {
  kind: OfferKind;
  offer: DiscountRecord | CouponRecord;
  /** How many items it covers; missing until that is known. */
  count: number | undefined;
  handleDelete: () => void;
  isLocked: boolean;
}

/** What a discount or coupon is worth, how long, and what buyers need for it. */
export function OfferHead({ kind, offer, count, handleDelete, isLocked }: OfferHeadProps) {
  const { currency } = useAppSelector(getStoreDetails);
  const { description, total_usage, url, code: couponCode, isValid } = readOffer(offer);
  const isDiscount = kind === 'discount';
  const code = isDiscount ? url : couponCode;
  const isUseless = !isValid || !code;
  return (
    <ItemsHead
      name={offerTitle(offer, currency)}
      handleShare={isDiscount ? () => shareText(url) : undefined}
      isShareDisabled={isUseless}
      handleDelete={handleDelete}
      isDeleteDisabled={isLocked}
      code={code}
      copiedText={isDiscount ? 'Discount link copied successfully' : 'Coupon code copied successfully'}
      isCopyDisabled={isUseless}
      itemsTitle="Products/Collections"
      count={count}
    >
      <View style={styles.texts}>
        {description ? <Text style={Typography.bodyBig}>{description}</Text> : null}
        {isDiscount ? null : (
          <Text style={styles.fact}>
            Usage: {total_usage} {total_usage === 1 ? 'customer' : 'customers'}
          </Text>
        )}
        <Text style={styles.fact}>{validity(offer, true)}</Text>
      </View>
    </ItemsHead>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 4 },
  fact: { ...Typography.bodyMedium, color: Colors.textGrey },
});
