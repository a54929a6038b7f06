import { useState } from 'react';
import { ListedRecordScreen } from '@/components/headers/ListedRecordScreen';
import { useParams } from '@/navigation/core/useParams';
import { useRecordId } from '@/navigation/core/useRecordId';
import { forgetDeletedExpense } from '../api/kept';
import { useKeptExpenses } from '../api/queries';
import { SCREEN_EDIT_EXPENSE } from '../constants';
import type { Expense } from '../types';
import { ExpenseForm } from './ExpenseForm';

const texts = { loading: 'Fetching expense...', gone: 'Expense no longer exists', failed: 'An error occured while fetching expense' };
const nothing = { rows: [] };

function EditExpense() {
  const id = useRecordId();
  const kept = useKeptExpenses();
  // The list starts again behind the form, and may then hold the newest expenses only: the one that was opened is still there.
  const [opened, setOpened] = useState<Expense>();
  const [isGone, setGone] = useState(false);
  const found = opened ?? kept.rows.find((expense) => expense.id === id);
  if (found !== opened) setOpened(found);
  const handleGone = () => {
    if (id !== undefined) forgetDeletedExpense(id);
    setGone(true);
  };
  const list = isGone ? nothing : opened ? { rows: [opened] } : kept;
  return (
    <ListedRecordScreen title="Edit Expense" list={list} texts={texts}>
      {(expense) => <ExpenseForm expense={expense} handleGone={handleGone} />}
    </ListedRecordScreen>
  );
}

export default function ExpenseScreen() {
  const { action } = useParams('EXPENSE');
  return action === SCREEN_EDIT_EXPENSE ? <EditExpense /> : <ExpenseForm />;
}
