import { DateTimeInput } from '@/components/forms/DateTimeInput';
import { FormInput, MoneyInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { SelectInput } from '@/components/forms/SelectInput';
import { AttachmentReceipt } from '@/components/images/AttachmentReceipt';
import { useExpenseCategories } from '../api/queries';
import { categoryOptions } from '../logic/expenseForm';
import type { Expense } from '../types';
import { useExpenseForm } from './useExpenseForm';

interface ExpenseFormProps {
  /** Without one it adds an expense. */
  expense?: Expense;
  /** Hears that somebody else has deleted the expense. */
  handleGone?: () => void;
}

export function ExpenseForm({ expense, handleGone }: ExpenseFormProps) {
  const { rows: categories } = useExpenseCategories();
  const form = useExpenseForm(expense, categories, handleGone);
  return (
    <FormScreen title={`${expense ? 'Edit' : 'Add'} Expense`} form={form}>
      <AttachmentReceipt
        imageUrl={form.values.receipt}
        onSelectResult={({ uri, base64 }) => { void form.setFieldValue('receipt', { uri, base64: base64 ?? '' }); }}
        noun="receipt"
        disabled={form.isLocked}
        multiple={false}
        freeStyleCropEnabled
        containerStyle={{ marginBottom: 4 }}
      />
      <DateTimeInput name="expense_date" label="Date" />
      <MoneyInput name="amount" label="Amount" maxLength={12} />
      <SelectInput name="expense_category_id" label="Select Category" options={categoryOptions(categories, expense)} />
      <FormInput name="notes" label="Notes" multiline />
    </FormScreen>
  );
}
