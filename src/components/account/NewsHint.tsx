import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { WalkthroughTooltip, type WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { WhatsNewBand } from '@/components/overlays/WhatsNewBand';
import { useAppFlags } from './useAppFlags';

interface NewsHintProps {
  /** The key under which the account keeps that it has seen this. */
  flag: string;
  title: string;
  text: string;
  /** Just before the hint opens: to bring its child into view. */
  handleOpening?: () => void;
  children: ReactNode;
}

const DELAY_MS = 500;

/** Tells an account once what is new about its child: `<NewsHint flag="invoice_note_walkthrough" title="Invoice Note" text="…"><Icon name="notebook" /></NewsHint>`. */
export function NewsHint({ flag, title, text, handleOpening, children }: NewsHintProps) {
  const { flags, processViewedFlag } = useAppFlags();
  const hint = useRef<WalkthroughTooltipRef>(null);
  const isShown = useIsFocused();
  // As it is now: the hint opens once in its child's life, or not at all.
  const [isNews, setNews] = useState(flags?.[flag]?.status !== 'viewed');
  const open = useEffectEvent(() => {
    setNews(false);
    handleOpening?.();
    hint.current?.open();
  });
  useEffect(() => {
    if (!isNews || !isShown) return undefined;
    const timer = setTimeout(open, DELAY_MS);
    return () => clearTimeout(timer);
  }, [isNews, isShown]);
  const close = () => {
    hint.current?.close();
    processViewedFlag(flag);
  };
  return (
    <WalkthroughTooltip
      ref={hint}
      hidePrevious
      nextBtnText="Okay"
      onNext={close}
      renderHeader={() => <WhatsNewBand />}
      contentTitle={title}
      contentDesc={text}
      tooltipProps={{ onClose: close }}
    >
      {children}
    </WalkthroughTooltip>
  );
}
