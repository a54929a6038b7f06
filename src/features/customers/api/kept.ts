import { QUERY_KEYS } from '@/constants/queryKeys';
import { changeKeptRows } from '@/services/keptRows';
import { queryCache } from '@/services/queryCache';
import type { CustomerRecord } from '../types';

const refresh = (...queryKey: unknown[]) => { void queryCache.invalidateQueries({ queryKey }); };
const changeRows = (change: (rows: CustomerRecord[]) => CustomerRecord[]) => {
  changeKeptRows([QUERY_KEYS.ZAVLO_CUSTOMERS], 'customers', change);
  refresh(QUERY_KEYS.ZAVLO_CUSTOMERS);
};

/** For a customer that was added or changed, as far as the back end's answer tells of it. */
export function refreshSavedCustomer(id: number | undefined, saved?: CustomerRecord) {
  changeRows((rows) => rows.map((row) => (row.id === id ? { ...row, ...saved } : row)));
  if (id === undefined) return;
  const queryKey = [QUERY_KEYS.ZAVLO_CUSTOMER_BY_ID, { id }];
  queryCache.setQueryData<{ customer: CustomerRecord }>(queryKey, (kept) => kept && { customer: { ...kept.customer, ...saved } });
  refresh(...queryKey);
}

export const forgetDeletedCustomer = (id: number) => changeRows((rows) => rows.filter((row) => row.id !== id));
