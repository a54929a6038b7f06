import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppFlags } from '@/components/account/useAppFlags';
import { WalkthroughTooltip, type WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { Text } from '@/components/text/Text';
import { Colors, Typography } from '@/theme';
import { MoreListItem } from './MoreListItem';
import type { MoreMenuEntry } from './types';

export const PAYMENT_METHODS_FLAG = 'payment_methods_walkthrough';
const DELAY_MS = 500;

/** The row of the payment methods, which tells once that they have one. */
export function PaymentMethodListItem(entry: MoreMenuEntry) {
  const { flags, processViewedFlag } = useAppFlags();
  const hint = useRef<WalkthroughTooltipRef>(null);
  // As it is now: the hint opens once in the row's life, or not at all.
  const [isNew] = useState(flags?.[PAYMENT_METHODS_FLAG]?.status !== 'viewed');
  useEffect(() => {
    if (!isNew) return undefined;
    const timer = setTimeout(() => hint.current?.open(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isNew]);
  const close = () => {
    hint.current?.close();
    processViewedFlag(PAYMENT_METHODS_FLAG);
  };
  return (
    <WalkthroughTooltip
      ref={hint}
      hidePrevious
      nextBtnText="Okay"
      onNext={close}
      renderHeader={() => <Text style={styles.news}>What&apos;s new on this page.</Text>}
      contentTitle="Payments Methods"
      contentDesc="We’ve separated payments methods from connected apps to give you more control of your payment."
      tooltipProps={{ onClose: close }}
    >
      <MoreListItem {...entry} />
    </WalkthroughTooltip>
  );
}

const styles = StyleSheet.create({
  news: { ...Typography.bodySmall, color: Colors.textGrey, backgroundColor: Colors.greyLight, paddingHorizontal: 16, paddingVertical: 6 },
});
