import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomModal } from '@/components/overlays/BottomModal';
import type { SheetRef } from '@/components/overlays/Sheet';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';

interface ApplyPricesToOthersProps {
  ref: RefObject<SheetRef | null>;
  onApplyToOthers: (isWanted: boolean) => void;
}

/** Offers the prices just entered to all other variations. */
export const ApplyPricesToOthers = ({ ref, onApplyToOthers }: ApplyPricesToOthersProps) => (
  <BottomModal
    ref={ref}
    title="Apply price to other options"
    hasAutoHeight
    hasPrimaryButton={false}
    hasCustomFooter
    bottomActionsContainerStyle={styles.buttons}
    customFooterComponent={
      <>
        <PrimaryButton title="Yes, apply prices" handlePress={() => onApplyToOthers(true)} />
        <PrimaryButton mode="outlined" title="No, I'll add prices manually" handlePress={() => onApplyToOthers(false)} />
      </>
    }
  >
    <Text style={styles.text}>
      {'To save you time on inputting price on other product options. Do you want to apply the price, cost price and discount price  to other product options?'}
    </Text>
  </BottomModal>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'column', gap: 12 },
  text: { ...Typography.bodyBig, color: Colors.textGrey },
});
