import { useSliceList } from '@/services/useSliceList';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { useSlicePages } from '@/state/useSlicePages';
import { acceptedAnswer } from '@/utils/answer';
import { fetchAllExpenses, setExpenseCategories } from '../state/actions';
import { getExpensesPagination, getFormattedExpenseCategories, getFormattedExpenses, resolveExpenseCategoriesFromApi } from '../state/selectors';
import { fetchExpenseCategories } from './requests';

/** The newest first. */
export function useExpenseCategories() {
  const rows = useAppSelector((state) => state.expenses.expenseCategories && getFormattedExpenseCategories(state));
  return useSliceList(rows, async (signal) => {
    const { categories } = acceptedAnswer(await fetchExpenseCategories(signal));
    if (!Array.isArray(categories)) throw new Error('The answer holds no categories');
    dispatch(setExpenseCategories(resolveExpenseCategoriesFromApi(categories)));
  });
}

/** The newest first. */
export const useExpenses = () => useSlicePages({
  rows: useAppSelector((state) => state.expenses.expenses && getFormattedExpenses(state)),
  getPagination: getExpensesPagination,
  fetch: (page, end) => dispatch(fetchAllExpenses(page === 'first' ? undefined : { type: 'more', page }, end)),
});
