import { DateTimeInput } from '@/components/forms/DateTimeInput';
import { FormInput, MoneyInput } from '@/components/forms/FormInput';
import { FormScreen } from '@/components/forms/FormScreen';
import { AttachmentReceipt } from '@/components/images/AttachmentReceipt';
import { useAppSelector } from '@/state/rootState';
import { getCurrencySymbol } from '@/state/settings/selectors';
import { useExpenseCategories } from '../api/queries';
import type { Expense } from '../types';
import { CategoryField } from './CategoryField';
import { useExpenseForm } from './useExpenseForm';

interface ExpenseFormProps {
  /** Without one it adds an expense. */
  expense?: Expense;
  /** Hears that somebody else has deleted the expense. */
  handleGone?: () => void;
}

export function ExpenseForm({ expense, handleGone }: ExpenseFormProps) {
  const categories = useExpenseCategories();
  const form = useExpenseForm(expense, categories.rows, handleGone);
  return (
    <FormScreen title={`${expense ? 'Edit' : 'Add'} Expense`} form={form}>
      <AttachmentReceipt
        imageUrl={form.values.receipt}
        onSelectResult={({ uri, base64 }) => {
          void form.setFieldValue('receipt', { uri, base64: base64 ?? '' });
        }}
        noun="receipt"
        disabled={form.isLocked}
        multiple={false}
        freeStyleCropEnabled
        containerStyle={{ marginBottom: 4 }}
      />
      <DateTimeInput name="expense_date" label="Date" />
      <MoneyInput name="amount" label="Amount" maxLength={12} leftTextAffix={useAppSelector(getCurrencySymbol)} />
      <CategoryField categories={categories} expense={expense} />
      <FormInput name="notes" label="Notes" multiline />
    </FormScreen>
  );
}
