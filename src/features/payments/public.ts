export { useMatchOrder, useStoreTerminals, useTransactions } from './api/queries';
export { matchOrderAPI } from './api/requests';
export { readTransaction } from './logic/readTransaction';
export { fetchAllSetlements } from './state/actions';
