import { ListedRecordScreen } from '@/components/headers/ListedRecordScreen';
import { useParams } from '@/navigation/core/useParams';
import { useExpenseCategories } from '../api/queries';
import { SCREEN_EDIT_EXPENSE_CATEGORY } from '../constants';
import { ExpenseCategoryForm } from './ExpenseCategoryForm';

const texts = {
  loading: 'Fetching expense category...',
  gone: 'Expense category no longer exists',
  failed: 'An error occured while fetching expense category',
};

function EditExpenseCategory() {
  const categories = useExpenseCategories();
  return (
    <ListedRecordScreen title="Edit Category" list={categories} texts={texts}>
      {(category) => <ExpenseCategoryForm category={category} />}
    </ListedRecordScreen>
  );
}

export default function ExpenseCategoryScreen() {
  const { action } = useParams('EXPENSE_CATEGORY');
  return action === SCREEN_EDIT_EXPENSE_CATEGORY ? <EditExpenseCategory /> : <ExpenseCategoryForm />;
}
