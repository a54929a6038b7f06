import { isRecord, reader, textOf } from '@/utils/answer';

const nameOf = (value: unknown) => (isRecord(value) ? textOf(value.name) : '');

/** What is shown of an expense. */
export const readExpense = reader(({ name, category, amount, notes, formattedCreatedAt, attachment_receipt, receipt_url }) => {
  const title = textOf(name) || nameOf(category);
  const amountText = textOf(amount);
  return {
    title,
    category: nameOf(category),
    /** As it came, without grouping. */
    amountText,
    notes: textOf(notes),
    recordedOn: textOf(formattedCreatedAt),
    /** The address of its picture; empty without one. */
    receipt: attachment_receipt ? textOf(receipt_url) : '',
    searched: [title, amountText],
  };
});

export const readExpenseCategory = reader(({ name, description }) => ({
  name: textOf(name),
  description: textOf(description),
  searched: [textOf(name), textOf(description)],
}));
