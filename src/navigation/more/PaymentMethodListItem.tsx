import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useAppFlags } from '@/components/account/useAppFlags';
import { WalkthroughTooltip, type WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { WhatsNewBand } from '@/components/overlays/WhatsNewBand';
import { BringIntoView } from './BringIntoView';
import { MoreListItem } from './MoreListItem';
import type { MoreMenuEntry } from './types';

const PAYMENT_METHODS_FLAG = 'payment_methods_walkthrough';
const DELAY_MS = 500;

/** The row of the payment methods, which tells once that they have one. */
export function PaymentMethodListItem(entry: MoreMenuEntry) {
  const { flags, processViewedFlag } = useAppFlags();
  const hint = useRef<WalkthroughTooltipRef>(null);
  const row = useRef<View>(null);
  const bringIntoView = use(BringIntoView);
  const isShown = useIsFocused();
  // As it is now: the hint opens once in the row's life, or not at all.
  const [isNews, setNews] = useState(flags?.[PAYMENT_METHODS_FLAG]?.status !== 'viewed');
  useEffect(() => {
    if (!isNews || !isShown) return undefined;
    const timer = setTimeout(() => {
      setNews(false);
      // The cards above may have come meanwhile, or the merchant has scrolled on.
      bringIntoView(row.current);
      hint.current?.open();
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [isNews, isShown, bringIntoView]);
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
      renderHeader={() => <WhatsNewBand />}
      contentTitle="Payments Methods"
      contentDesc="We’ve separated payments methods from connected apps to give you more control of your payment."
      tooltipProps={{ onClose: close }}
    >
      <View ref={row} collapsable={false}><MoreListItem {...entry} /></View>
    </WalkthroughTooltip>
  );
}
