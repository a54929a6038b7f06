import { useNewsHint } from '@/components/account/useNewsHint';
import { useInventorySettings } from '../api/queries';
import { isStockReserved } from '../logic/stock';

/** A hint about reserved stock, for shops that reserve any. */
export function useReservedStockHint(flag: string, delay: number, handleOpening?: () => void) {
  const { data: settings } = useInventorySettings();
  return useNewsHint(flag, { isWanted: isStockReserved(settings), delay, handleOpening });
}
