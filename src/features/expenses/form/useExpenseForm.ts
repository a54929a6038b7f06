import { useEffect, useEffectEvent, useRef } from 'react';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { showAlert } from '@/services/feedback';
import { alertProblem } from '@/services/rest';
import { hasSucceeded } from '@/utils/answer';
import { areObjectsEqual } from '@/utils/object';
import { keepExpense, refreshExpenses } from '../api/kept';
import { saveExpense, uploadReceipt } from '../api/requests';
import { comparableExpense, expenseRequest, expenseSchema, expenseValues, type ExpenseValues } from '../logic/expenseForm';
import type { Expense, ExpenseCategory } from '../types';

const receiptFailed = { title: 'Uploading Image Failed', desc: 'Uploading attachment receipt failed. Please try uploading the image again' };
const done = { success: true };

/**
 * Adds an expense, or changes the one given. Its receipt is a request of its own. When one of the two fails, the next try sends what is missing
 * and nothing else: an expense that is there already must not be booked again.
 */
export function useExpenseForm(expense: Expense | undefined, categories: ExpenseCategory[], handleGone?: () => void) {
  const isNew = expense === undefined;
  /** Known as soon as the back end has the expense. */
  const id = useRef(expense?.id);
  const isAtReceipt = useRef(false);

  const form = useRecordForm<ExpenseValues, Expense>({
    record: expense,
    valuesOf: (record) => expenseValues(record, categories),
    schema: expenseSchema,
    comparable: comparableExpense,
    // The address of a receipt that is none counts as a change.
    savesUnchanged: Boolean(expense?.receipt_url) && !expense?.attachment_receipt,
    send: async ({ receipt, ...fields }, { stored, markStored }) => {
      const sendFields = async () => {
        isAtReceipt.current = false;
        const body = expenseRequest(fields);
        if (isNew && id.current !== undefined && areObjectsEqual(body, expenseRequest(stored))) return done;
        const answer = await saveExpense(body, id.current);
        if (!answer || !hasSucceeded(answer)) return answer;
        if (answer.expense) keepExpense(answer.expense, id.current === undefined);
        id.current ??= answer.expense?.id;
        markStored(fields);
        // Nobody knows of an expense without an id whether it is there.
        return id.current === undefined ? undefined : done;
      };
      const sendReceipt = async () => {
        isAtReceipt.current = true;
        if (receipt === null || typeof receipt === 'string' || areObjectsEqual(receipt, stored.receipt)) return done;
        const answer = await uploadReceipt(id.current!, receipt, isNew ? 'create' : 'edit');
        if (hasSucceeded(answer)) markStored({ receipt });
        return answer;
      };
      const [first, second] = isNew ? [sendFields, sendReceipt] : [sendReceipt, sendFields];
      const answer = await first();
      return hasSucceeded(answer) ? second() : answer;
    },
    isDone: hasSucceeded,
    isOnce: () => id.current === undefined,
    reload: refreshExpenses,
    handleDone: () => { if (isNew) void refreshExpenses(); },
    failed: `${isNew ? 'Adding' : 'Updating'} expense failed`,
    handleProblem: (problem) => {
      if (!isNew || !isAtReceipt.current || problem.kind !== 'undone') {
        return alertProblem(problem, `${id.current === undefined ? 'Adding' : 'Updating'} expense failed`, handleGone);
      }
      showAlert(receiptFailed);
      return true;
    },
  });

  // The categories may come after the form has opened.
  const newest = categories[0]?.id;
  const chooseNewest = useEffectEvent(() => { if (isNew && newest !== undefined) form.fill({ expense_category_id: newest }); });
  useEffect(() => chooseNewest(), [newest]);
  return form;
}
