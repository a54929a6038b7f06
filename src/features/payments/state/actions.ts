import type { ActionCallback } from '@/state/slice';
import type { SettlementInfo, Settlements, TransactionSummary } from '../types';

export const FETCH_TRANSACTION_SUMMARY = 'transactions/FETCH_TRANSACTION_SUMMARY';
export const FETCH_ALL_SETTLEMENTS = 'settlements/FETCH_ALL_SETTLEMENTS';
export const FETCH_SETTLEMENT = 'settlements/FETCH_SETTLEMENT';

/** `isSilent`: for what loads again by itself, behind the sums that are shown. */
export const fetchTransactionSummary = (isSilent = false) => ({ type: FETCH_TRANSACTION_SUMMARY, payload: { isSilent } }) as const;
export const setTransactionSummary = (transactionSummary: TransactionSummary) =>
  ({ type: 'transactions/SET_TRANSACTION_SUMMARY', payload: { transactionSummary } }) as const;
export const setUIstate = (uIrefreshing: boolean) => ({ type: 'transactions/SET_UI_STATE', payload: { uIrefreshing } }) as const;

/** "more" adds the page to those that are kept; any other takes their place. */
export const fetchAllSetlements = (type: 'load' | 'more' | null = 'load', page: number | null = 1, callback: ActionCallback | null = null) =>
  ({ type: FETCH_ALL_SETTLEMENTS, payload: { type, page }, callback }) as const;
export const setSetlements = (settlements: Settlements) => ({ type: 'settlements/SET_SETTLEMENTS', payload: { settlements } }) as const;
/** Fetches the orders that one day's settlement covers. */
export const fetchSettlementDetails = (transaction_date: string, callback: ActionCallback) =>
  ({ type: FETCH_SETTLEMENT, payload: { transaction_date }, callback }) as const;
export const setSetlement = (settlement: SettlementInfo, transaction_date: string) =>
  ({ type: 'settlements/SET_SETTLEMENT', payload: { settlement, transaction_date } }) as const;
