import { lazy } from '@/navigation/core/lazy';

export { useStoreTerminals, useTransactions } from './api/queries';
export { matchOrderAPI } from './api/requests';
export { fetchAllSetlements } from './state/actions';
export const AccountDetail = lazy(async () => ({ default: (await import('./details/AccountDetail')).AccountDetail }));
export const TransactionHistoryCard = lazy(async () => ({ default: (await import('./details/TransactionHistoryCard')).TransactionHistoryCard }));
/** For the home page of an owner whose shop has no payment terminal. */
export const ActivateZavloTerminalCard = lazy(async () => ({ default: (await import('./terminal/ActivateZavloTerminalCard')).ActivateZavloTerminalCard }));
