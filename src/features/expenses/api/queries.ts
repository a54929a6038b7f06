import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/state/rootState';
import { useKeptList } from '@/state/useKeptList';
import { useKeptPages } from '@/state/useKeptPages';
import { acceptedAnswer } from '@/utils/answer';
import { fetchAllExpenses, setExpenseCategories } from '../state/actions';
import { getExpensesPagination, getFormattedExpenseCategories, getFormattedExpenses, resolveExpenseCategoriesFromApi } from '../state/selectors';
import { fetchExpenseCategories } from './requests';

/** The newest first. */
export function useExpenseCategories() {
  const dispatch = useDispatch();
  const reload = async () => {
    const { categories } = acceptedAnswer(await fetchExpenseCategories());
    if (!Array.isArray(categories)) throw new Error('The answer holds no categories');
    dispatch(setExpenseCategories(resolveExpenseCategoriesFromApi(categories)));
  };
  return useKeptList(useAppSelector(getFormattedExpenseCategories), useAppSelector(({ expenses }) => expenses.expenseCategories === null), reload);
}

/** The newest first. */
export function useExpenses() {
  const dispatch = useDispatch();
  return useKeptPages({
    rows: useAppSelector(getFormattedExpenses),
    isMissing: useAppSelector(({ expenses }) => expenses.expenses === null),
    getPagination: getExpensesPagination,
    fetch: (page, end) => { dispatch(fetchAllExpenses(page === 'first' ? undefined : { type: 'more', page }, end)); },
  });
}
