import { useEffect, useRef, type ReactNode } from 'react';
import { useAppFlags } from '@/components/account/useAppFlags';
import { topOverlay } from '@/components/overlays/Overlay';
import { WalkthroughTooltip, type WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { WhatsNewBand } from '@/components/overlays/WhatsNewBand';

const FLAG = 'product_variations_walkthrough';
const DELAY_MS = 500;

interface VariationsHintProps {
  /** Each time that these change, a merchant who hasn't answered is told again. */
  variations: readonly object[];
  /** The row that it points at. */
  children: ReactNode;
}

/** Tells once that the rows of the list can be pressed. */
export function VariationsHint({ variations, children }: VariationsHintProps) {
  const { flags, processViewedFlag } = useAppFlags();
  const tooltip = useRef<WalkthroughTooltipRef>(null);
  const isDue = flags?.[FLAG]?.status !== 'viewed';
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => { if (topOverlay() === undefined) tooltip.current?.open(); }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [isDue, variations]);
  const finish = () => {
    tooltip.current?.close();
    processViewedFlag(FLAG);
  };
  return (
    <WalkthroughTooltip
      ref={tooltip}
      renderHeader={() => <WhatsNewBand text="Product Variation are now clickable" />}
      contentTitle="What's new on this page"
      contentDesc="You can now click each product variation to view its details and history."
      nextBtnText="Okay"
      onNext={finish}
      hidePrevious
    >
      {children}
    </WalkthroughTooltip>
  );
}
