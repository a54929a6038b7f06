import type { Transaction } from '../types';

// For a store that keeps the payments themselves. Nothing sends or hears these so far: all lists of payments read the server's answers.

export const FETCH_ALL_TRANSACTIONS = 'transactions/FETCH_ALL_TRANSACTIONS';
export const SET_TRANSACTIONS = 'transactions/SET_TRANSACTIONS';
export const ADD_TRANSACTION = 'transactions/ADD_TRANSACTION';
export const UPDATE_TRANSACTION = 'transactions/UPDATE_TRANSACTION';
export const REMOVE_TRANSACTION = 'transactions/REMOVE_TRANSACTION';

/** Not the request of this name, which is what lists use. */
export const fetchAllTransactions = () => ({ type: FETCH_ALL_TRANSACTIONS }) as const;
export const setTransactions = (transactions: Record<string, Transaction>) => ({ type: SET_TRANSACTIONS, payload: { transactions } }) as const;
export const addTransaction = (transaction: Transaction) => ({ type: ADD_TRANSACTION, payload: { transaction } }) as const;
export const updateTransaction = (transaction: Transaction) => ({ type: UPDATE_TRANSACTION, payload: { transaction } }) as const;
export const removeTransaction = (id: number) => ({ type: REMOVE_TRANSACTION, payload: { id } }) as const;
