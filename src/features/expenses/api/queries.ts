import { useStore } from 'react-redux';
import { useSliceList } from '@/services/useSliceList';
import { dispatch } from '@/state/dispatch';
import { useAppSelector, type RootState } from '@/state/rootState';
import { useSlicePages } from '@/state/useSlicePages';
import { fetchAllExpenses, setExpenseCategories } from '../state/actions';
import { getExpensesPagination, getFormattedExpenseCategories, getFormattedExpenses } from '../state/selectors';
import { refreshExpenses } from './kept';
import { fetchExpenseCategories } from './requests';

/** The newest first. */
export function useExpenseCategories() {
  const rows = useAppSelector((state) => state.expenses.expenseCategories && getFormattedExpenseCategories(state));
  return useSliceList(rows, async (signal) => {
    dispatch(setExpenseCategories(await fetchExpenseCategories(signal)));
  });
}

/** Those that are kept, without asking for them again; none were ever fetched when a link opens one right after signing in. */
export function useKeptExpenses() {
  const store = useStore<RootState>();
  const rows = useAppSelector((state) => state.expenses.expenses && getFormattedExpenses(state));
  return useSliceList(rows, async () => {
    await refreshExpenses();
    if (store.getState().expenses.expenses === null) throw new Error('No expenses came');
  });
}

/** The newest first. */
export const useExpenses = () =>
  useSlicePages({
    rows: useAppSelector((state) => state.expenses.expenses && getFormattedExpenses(state)),
    getPagination: getExpensesPagination,
    fetch: (page, end) => dispatch(fetchAllExpenses(page === 'first' ? undefined : { type: 'more', page }, end)),
  });
