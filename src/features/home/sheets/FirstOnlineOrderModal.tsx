/*
 * Shows a tall sheet with confetti for the first online sale. The parent opens it through `ref`;
 * the buttons close it through the same `ref`, and the stored order is cleared as it begins to
 * close. An owner may go on to the discounts, while other staff can only dismiss it.
 */
import type { RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FirstOrder } from '@/assets/pictures/FirstOrder';
import { BottomActions } from '@/components/buttons/BottomActions';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ConfettiGif } from '@/components/display/ConfettiGif';
import { CloseButton } from '@/components/overlays/CloseButton';
import { Sheet, type SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { useIsOwner } from '@/features/auth/public';
import { setFirstOnlineOrder } from '@/features/orders/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { Colors, Typography } from '@/theme';
import { CelebrationFooter } from './CelebrationFooter';

const TITLE = 'Congratulations!';

/** The shop's website has brought its first order. Discounts, which may bring more, are the owner's. */
export function FirstOnlineOrderModal({ ref }: { ref: RefObject<SheetRef | null> }) {
  // Decides both the second sentence of the text and the buttons, so that staff are not offered a
  // page that is the owner's.
  const isOwner = useIsOwner();
  const { height } = useWindowDimensions();
  const close = () => ref.current?.close();
  const runSales = () => {
    // The sheet lies over whatever screen is open, so without closing first it would stay on top
    // of the discounts.
    close();
    navigateToRoute('DISCOUNTS');
  };
  // The height follows the window: one of 780 gives a sheet of 600. Clearing the order also lets
  // `Celebrations` open the sheet again for a later one, as its effect runs when the order goes
  // from absent to present.
  return (
    <Sheet
      ref={ref}
      label={TITLE}
      height={height / 1.3}
      withHandle={false}
      // On its way out it has been seen already.
      handleModalClosing={() => dispatch(setFirstOnlineOrder(null))}
    >
      <ConfettiGif />
      <CloseButton size={20} color={Colors.grey1} handlePress={close} style={styles.close} />
      <View style={styles.content}>
        <FirstOrder width={190} height={190} />
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <Text style={styles.text}>You&apos;ve made your first online sale.{isOwner ? ' Create discounts and coupon codes to make even more sales' : ''}</Text>
      </View>
      <BottomActions>
        {isOwner ? <CelebrationFooter title="Run Sales" handlePress={runSales} handleDismiss={close} /> : <PrimaryButton title="Dismiss" handlePress={close} />}
      </BottomActions>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 18, right: 18, zIndex: 2 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24 },
  title: { ...Typography.header1, marginTop: 16 },
  text: { ...Typography.bodyBig, color: Colors.textGrey, textAlign: 'center' },
});
