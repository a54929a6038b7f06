import { createSelector } from 'reselect';
import { newestFirst } from '@/state/recordMap';
import type { RootState } from '@/state/rootState';
import { listOf, onceEach } from '@/utils/answer';
import type { Settlement } from '../types';

export const getAllSettlements = createSelector(
  ({ transactions }: RootState) => transactions.settlements.data,
  (settlements): Settlement[] => listOf(settlements),
);
export const getSettlementPagination = ({ transactions }: RootState) => transactions.settlements;
/** The newest first, by their ids where several were made at once. One that a newer one has moved on to the next page comes with both. */
export const getFormattedSettlements = createSelector(getAllSettlements, (settlements) =>
  newestFirst(onceEach(settlements).sort((one, other) => other.id - one.id)),
);
/** By the day that they cover. */
export const getConvertedSettlements = createSelector(getAllSettlements, (settlements): Record<string, Settlement> =>
  Object.fromEntries(settlements.map((settlement) => [settlement.transaction_date, settlement])),
);
