import { lazy } from '@/navigation/core/lazy';

export { useMatchOrder, useStoreTerminals, useTransactions } from './api/queries';
export { matchOrderAPI } from './api/requests';
export { AccountDetail } from './details/AccountDetail';
export { readTransaction } from './logic/readTransaction';
export { fetchAllSetlements } from './state/actions';
/** For the home page of an owner whose shop has no payment terminal. */
export const ActivateZavloTerminalCard = lazy(async () => ({ default: (await import('./terminal/ActivateZavloTerminalCard')).ActivateZavloTerminalCard }));
