import { View } from 'react-native';
import { SelectInput } from '@/components/forms/SelectInput';
import { RetryLine } from '@/components/lists/RetryLine';
import { TextLink } from '@/components/text/TextLink';
import { navigateToRoute } from '@/navigation/core/navigate';
import { isKnownEmpty, type ListState } from '@/services/usePagedQuery';
import { categoryOptions } from '../logic/expenseForm';
import type { Expense, ExpenseCategory } from '../types';

interface CategoryFieldProps {
  categories: ListState<ExpenseCategory>;
  expense?: Expense;
}

/** Where there is no category to choose, one can be made over the form, which then takes it. */
export const CategoryField = ({ categories, expense }: CategoryFieldProps) => (
  <View style={{ gap: 12 }}>
    <SelectInput name="expense_category_id" label="Select Category" options={categoryOptions(categories.rows, expense)} />
    {categories.failed === 'load' ? <RetryLine text="Your expense categories could not be loaded" retry={categories.refresh} /> : null}
    {isKnownEmpty(categories) ? <TextLink linkText="Add Category" handleLinkPress={() => navigateToRoute('EXPENSE_CATEGORY')} /> : null}
  </View>
);
