import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { topOverlay } from '@/components/overlays/Overlay';
import type { WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { useAppSelector } from '@/state/rootState';
import { getAccountDetails } from '@/state/settings/selectors';
import { useAppFlags } from './useAppFlags';

interface NewsHintOptions {
  /** False where there is nothing to tell. */
  isWanted?: boolean;
  delay?: number;
  /** Just before the hint opens: to bring its child into view. */
  handleOpening?: () => void;
}

/**
 * Opens a hint once, a moment after the part of the page that it belongs to has appeared, unless the account has seen it before. What is known
 * at that time decides, or once the account has loaded. `flag` is the key under which the account keeps that it has.
 */
export function useNewsHint(flag: string, { isWanted = true, delay = 500, handleOpening }: NewsHintOptions = {}) {
  const { flags, processViewedFlag } = useAppFlags();
  const hint = useRef<WalkthroughTooltipRef>(null);
  const isShown = useIsFocused();
  const isDue = isWanted && flags?.[flag]?.status !== 'viewed';
  const isKnown = useAppSelector((state) => getAccountDetails(state).id !== undefined);
  const [isNews, setNews] = useState(isKnown ? isDue : undefined);
  if (isKnown && isNews === undefined) setNews(isDue);
  const open = useEffectEvent(() => {
    setNews(false);
    // Nobody is disturbed in the middle of something.
    if (topOverlay() !== undefined) return;
    handleOpening?.();
    hint.current?.open();
  });
  useEffect(() => {
    if (!isNews || !isShown) return undefined;
    const timer = setTimeout(open, delay);
    return () => clearTimeout(timer);
  }, [isNews, isShown, delay]);
  const close = () => {
    hint.current?.close();
    processViewedFlag(flag);
  };
  return { hint, close };
}
