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

interface DiscountDetailsListHeaderProps {
  kind: OfferKind;
  currentItem: DiscountRecord | CouponRecord;
  /** How many items it covers; missing until that is known. */
  listItemsCount: number | undefined;
  /** Missing for those who may not. */
  confirmItemDelete?: () => void;
  isLocked: boolean;
}

/** What a discount or coupon is worth, how long, and what buyers need for it. */
export function DiscountDetailsListHeader({ kind, currentItem, listItemsCount, confirmItemDelete, isLocked }: DiscountDetailsListHeaderProps) {
  const { currency } = useAppSelector(getStoreDetails);
  const { description, total_usage, url, code: couponCode, isItemValid } = readOffer(currentItem);
  const isDiscount = kind === 'discount';
  const code = isDiscount ? url : couponCode;
  const shareDiscount = () => shareText(url);
  const isUseless = !isItemValid || !code;
  return (
    <ItemsHead
      name={offerTitle(currentItem, currency)}
      handleShare={isDiscount ? shareDiscount : undefined}
      isShareDisabled={isUseless}
      handleDelete={confirmItemDelete}
      isDeleteDisabled={isLocked}
      code={code}
      copiedText={isDiscount ? 'Discount link copied successfully' : 'Coupon code copied successfully'}
      isCopyDisabled={isUseless}
      itemsTitle="Products/Collections"
      count={listItemsCount}
    >
      <View style={styles.texts}>
        {description ? <Text style={Typography.bodyBig}>{description}</Text> : null}
        {isDiscount ? null : (
          <Text style={styles.fact}>
            Usage: {total_usage} {total_usage === 1 ? 'customer' : 'customers'}
          </Text>
        )}
        <Text style={styles.fact}>{validity(currentItem, true)}</Text>
      </View>
    </ItemsHead>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 4 },
  fact: { ...Typography.bodyMedium, color: Colors.textGrey },
});
