/*
 * Reads a product's activities of one kind from the store and has them fetched again. The promise
 * of fetchActivities carries no data: it only tells the list that the request ended, and the rows
 * come through the selector.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { getProductActivityLogInfoByStatus, getProductActivityLogSelector } from '@/features/products/public';
import type { ActivityStatus, ProductActivityEntry } from '@/features/products/types';
import { useSliceList } from '@/services/useSliceList';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { isRecord, recordsOf, textOf } from '@/utils/answer';

type Row = ProductActivityEntry & { id: number };
/**
 * Stands for having nothing to ask for and is compared by identity. A fetched list that happens to
 * be empty is another array, so it is still renewed.
 */
const none: Row[] = [];

const fetchActivities = (id: number, status: ActivityStatus) =>
  new Promise<void>((resolve, reject) => {
    dispatch(
      getProductActivityLogInfoByStatus(id, status, (result, answer) => {
        // A success whose answer lacks a status or the activities is rejected like a failed
        // request.
        if (result === 'success' && isRecord(answer) && answer.status && isRecord(answer.product_activities)) resolve();
        else reject(new Error('The activities could not be loaded'));
      }),
    );
  });

/** One kind of things that happened to a product. What is known shows at once, while it is fetched again. */
export function useActivities(id: number | undefined, status: ActivityStatus | undefined) {
  const log = useAppSelector(getProductActivityLogSelector);
  const kept = id !== undefined && status ? log[id]?.[status] : undefined;
  const description = kept?.description;
  // Null as long as the store has no description for this product and kind. Three entries get the
  // ids 0, 1 and 2, so an id holds only within one answer.
  const rows = useMemo(() => {
    if (id === undefined || !status) return none;
    // Activities carry no id: their place tells them apart.
    return description ? recordsOf(description.data).map((entry, place) => ({ ...(entry as unknown as ProductActivityEntry), id: place })) : null;
  }, [id, status, description]);
  const list = useSliceList(rows, async () => {
    if (id !== undefined && status) await fetchActivities(id, status);
  });
  const renew = useEffectEvent(() => {
    if (rows && rows !== none) list.refresh();
  });
  useEffect(() => renew(), []);
  return { list, weekSummary: textOf(kept?.week_summary) };
}
