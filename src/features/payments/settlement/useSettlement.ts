import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { OrderRecord } from '@/features/orders/types';
import type { ListState } from '@/services/usePagedQuery';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { readSettlement } from '../logic/readSettlement';
import { fetchSettlementDetails } from '../state/actions';
import { getConvertedSettlements } from '../state/selectors';
import type { SettlementInfo } from '../types';

/** A day's settlement, and the orders behind it, which are fetched each time it is opened. Without a day nothing is asked for. */
export function useSettlement(day: string | undefined) {
  const settlement = useAppSelector((state) => (day === undefined ? undefined : getConvertedSettlements(state)[day]));
  const [outcome, setOutcome] = useState<'loading' | 'success' | 'error'>(day === undefined ? 'success' : 'loading');
  /** The slice keeps the orders with their settlement, which may not be among those that it holds, or be fetched again without them. */
  const [info, setInfo] = useState(settlement?.settlement_info);
  const newest = useRef<object>(undefined);
  const load = () => {
    if (day === undefined) return;
    const run = {};
    newest.current = run;
    dispatch(
      fetchSettlementDetails(day, (status, data) => {
        if (run !== newest.current) return;
        setOutcome(status === 'success' ? 'success' : 'error');
        if (status === 'success') setInfo(data as SettlementInfo);
      }),
    );
  };
  const open = useEffectEvent(load);
  useEffect(() => {
    open();
  }, []);

  const { orders, ...shown } = useMemo(() => readSettlement({ ...settlement, settlement_info: info }), [settlement, info]);
  const isKnown = info !== undefined;
  const list: ListState<OrderRecord> = {
    rows: orders,
    isLoading: outcome === 'loading' && !isKnown,
    isRefreshing: outcome === 'loading',
    failed: outcome === 'error' ? (isKnown ? 'refresh' : 'load') : undefined,
    refresh: () => {
      if (day !== undefined) setOutcome('loading');
      load();
    },
  };
  return { ...shown, list };
}
