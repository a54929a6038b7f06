import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ListState } from './usePagedQuery';

/**
 * A list that a slice keeps whole, and that `reload` fetches again. While nothing was ever fetched (`isMissing`) it is asked for on
 * opening: what should have fetched it has failed, or is still on its way.
 */
export function useKeptList<Row>(rows: Row[], isMissing: boolean, reload: () => Promise<unknown>): ListState<Row> {
  const [isBusy, setBusy] = useState(isMissing);
  const [failed, setFailed] = useState<'load' | 'refresh'>();
  const newest = useRef(0);

  const load = async () => {
    newest.current += 1;
    const run = newest.current;
    const failure = await reload().then(() => undefined, () => (isMissing ? 'load' as const : 'refresh' as const));
    if (run !== newest.current) return;
    setBusy(false);
    setFailed(failure);
  };
  const loadMissing = useEffectEvent(() => { if (isMissing) void load(); });
  useEffect(() => { loadMissing(); }, []);

  return {
    rows,
    isLoading: isMissing && isBusy,
    isRefreshing: isBusy,
    // The rows may have come by another way since.
    failed: failed === 'load' && !isMissing ? undefined : failed,
    refresh: () => {
      setBusy(true);
      setFailed(undefined);
      void load();
    },
  };
}
