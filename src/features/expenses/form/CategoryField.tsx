import { View } from 'react-native';
import { bound } from '@/components/forms/bound';
import { ChoiceField } from '@/components/forms/ChoiceField';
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

const add = () => navigateToRoute('EXPENSE_CATEGORY');
/** A list without an entry would open empty. */
const FirstCategory = bound(ChoiceField);

/** Where there is no category to choose, one can be made over the form, which then takes it. */
export function CategoryField({ categories, expense }: CategoryFieldProps) {
  const options = categoryOptions(categories.rows, expense);
  const field = { name: 'expense_category_id', label: 'Select Category' };
  return (
    <View style={{ gap: 12 }}>
      {options.length === 0 && isKnownEmpty(categories) ? (
        <FirstCategory {...field} opens="dialog" text="" endIcon="plus" handlePress={add} />
      ) : (
        <SelectInput {...field} options={options} disabled={options.length === 0} isLoading={categories.isLoading && options.length === 0} />
      )}
      {categories.failed === 'load' ? <RetryLine text="Your expense categories could not be loaded" retry={categories.refresh} /> : null}
      {isKnownEmpty(categories) ? <TextLink linkText="Add Category" handleLinkPress={add} /> : null}
    </View>
  );
}
