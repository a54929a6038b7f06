import { useEffect, useRef, useState } from 'react';
import { useAppFlags } from '@/components/account/useAppFlags';
import { topOverlay } from '@/components/overlays/Overlay';
import type { WalkthroughTooltipRef } from '@/components/overlays/WalkthroughTooltip';
import { useInventorySettings } from '../api/queries';
import { isStockReserved } from '../logic/stock';

/**
 * A hint about reserved stock, for shops that reserve any: once an account, a moment after the page has opened. What is known by then
 * decides; a merchant who has begun something is not disturbed.
 */
export function useReservedStockHint(flag: string, delay: number) {
  const { data: settings } = useInventorySettings();
  const { flags, processViewedFlag } = useAppFlags();
  const isDue = isStockReserved(settings) && flags?.[flag]?.status !== 'viewed';
  const [wasDue] = useState(isDue);
  const tooltip = useRef<WalkthroughTooltipRef>(null);
  useEffect(() => {
    if (!wasDue) return undefined;
    const timer = setTimeout(() => { if (topOverlay() === undefined) tooltip.current?.open(); }, delay);
    return () => clearTimeout(timer);
  }, [wasDue, delay]);
  const finish = () => {
    tooltip.current?.close();
    processViewedFlag(flag);
  };
  return { tooltip, isDue, finish };
}
