/*
 * Explains the programme's terms in a sheet that keeps no state: the parent opens and closes it
 * through `ref`, which is handed straight to the modal. A tap beside the sheet doesn't close it.
 * The 10%, the 5 merchants and the 15% are plain text here, so a change of terms must be made by
 * hand.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

/** What a merchant gets for those whom they bring. */
export const HowReferralsWork = ({ ref }: { ref: Ref<SheetRef> }) => (
  <BottomModal ref={ref} title="How Referrals Work" hasAutoHeight hasFooter={false} closeOnOverlayTap={false} modalMainContainerStyle={styles.page}>
    <Text style={styles.text}>Your referral code is yours alone. You earn 10% of what merchants pay who join with your code.</Text>
    <Text style={styles.text}>Use your earnings to pay for your own services on Zavlo, such as domains.</Text>
    <Text style={Typography.bodyBigSemiBold}>Want to Earn Real Cash?</Text>
    <Text style={styles.text}>
      Once you have referred 5 paying merchants, you join the <Text style={styles.name}>Zavlo Champions program</Text> automatically. There you can earn up to
      15% in cash for every new referral.
    </Text>
  </BottomModal>
);

/**
 * `name` styles a text nested in a paragraph, so it flows on within the sentence.
 */
const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 32 },
  text: { ...Typography.bodyBig, color: Colors.textGrey },
  name: { ...Typography.bodyBigMedium, color: Colors.primary },
});
