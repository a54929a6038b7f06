import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableRow } from '@/components/lists/PressableRow';
import { Text } from '@/components/text/Text';
import { navigateToRoute } from '@/navigation/core/navigate';
import { Colors, Typography } from '@/theme';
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
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.title}>{title}</Text>
          <Text style={Typography.bodyMediumMedium}>{end}</Text>
        </View>
        <Text style={styles.validity}>{validity(offer)}</Text>
      </View>
    </PressableRow>
  );
});

const styles = StyleSheet.create({
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...Typography.bodyBigMedium, flex: 1 },
  validity: { ...Typography.bodyMedium, color: Colors.textGrey },
});
