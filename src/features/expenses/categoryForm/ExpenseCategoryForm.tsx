import { FormInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { alertProblem } from '@/services/rest';
import { hasSucceeded } from '@/utils/answer';
import { findMadeExpenseCategory } from '../api/findMade';
import { forgetDeletedExpenseCategory, refreshExpenseCategories } from '../api/kept';
import { newestExpenseCategory, performAddExpenseCategory, performUpdateExpenseCategory } from '../api/requests';
import { expenseCategoryValues } from '../logic/expenseForm';
import { readExpenseCategory } from '../logic/readExpense';
import type { ExpenseCategory } from '../types';

/** Without a category it adds one. */
export function ExpenseCategoryForm({ category }: { category?: ExpenseCategory }) {
  const id = category?.id;
  const failed = `${id === undefined ? 'Adding' : 'Updating'} expense category failed`;
  const form = useRecordForm({
    record: category,
    subject: category && { key: `expense category ${category.id}`, name: readExpenseCategory(category).name || 'Category' },
    nameOf: ({ name }) => name || 'Category',
    valuesOf: expenseCategoryValues,
    loadNewest: category && (() => newestExpenseCategory(category)),
    send: (values) => (id === undefined ? performAddExpenseCategory(values) : performUpdateExpenseCategory(id, values)),
    findMade: category ? undefined : findMadeExpenseCategory,
    isDone: hasSucceeded,
    handleDone: (answer) => refreshExpenseCategories(answer ? answer.category : undefined, id === undefined),
    failed,
    handleProblem: (problem) => alertProblem(problem, failed, id === undefined ? undefined : () => forgetDeletedExpenseCategory(id)),
    reload: refreshExpenseCategories,
  });
  return (
    <FormScreen title={`${id === undefined ? 'Add' : 'Edit'} Category`} form={form}>
      <FormInput name="name" label="Title" inputType="textCapWords" maxLength={255} />
      <FormInput name="description" label="Description" multiline maxLength={255} />
    </FormScreen>
  );
}
