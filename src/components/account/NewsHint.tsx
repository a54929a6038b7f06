import type { ReactNode } from 'react';
import { WalkthroughTooltip } from '@/components/overlays/WalkthroughTooltip';
import { WhatsNewBand } from '@/components/overlays/WhatsNewBand';
import { useNewsHint } from './useNewsHint';

interface NewsHintProps {
  /** The key under which the account keeps that it has seen this. */
  flag: string;
  title: string;
  text: string;
  /** What is new, in a line above the title. */
  news?: string;
  /** Just before the hint opens: to bring its child into view. */
  handleOpening?: () => void;
  children: ReactNode;
}

/**
 * Tells an account once what is new about its child:
 *
 *     <NewsHint flag="invoice_note_walkthrough" title="Invoice Note" text="…"><Icon name="notebook" /></NewsHint>
 */
export function NewsHint({ flag, title, text, news, handleOpening, children }: NewsHintProps) {
  const { hint, close } = useNewsHint(flag, { handleOpening });
  return (
    <WalkthroughTooltip
      ref={hint}
      hidePrevious
      nextBtnText="Okay"
      onNext={close}
      renderHeader={() => <WhatsNewBand text={news} />}
      contentTitle={title}
      contentDesc={text}
      tooltipProps={{ onClose: close }}
    >
      {children}
    </WalkthroughTooltip>
  );
}
