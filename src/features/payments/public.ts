export { useMatchOrder, useStoreTerminals, useTransactions } from './api/queries';
export { readTransaction } from './logic/readTransaction';
export { fetchAllSetlements } from './state/actions';
