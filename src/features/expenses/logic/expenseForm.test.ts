import { expenseRequest, expenseSchema, expenseValues, readDay } from './expenseForm';
import { readExpense } from './readExpense';

test.each([
  ['2026-03-05', '5.3.2026'],
  ['2026-03-05 00:00:00', '5.3.2026'],
  ['2026-03-05T00:00:00.000000Z', '5.3.2026'],
  ['05/03/2026', '5.3.2026'],
  ['31/02/2026', null],
  ['5 March', null],
  ['', null],
  [null, null],
])('the day of %j is %s', (text, day) => {
  const read = readDay(text);
  expect(read && `${read.getDate()}.${read.getMonth() + 1}.${read.getFullYear()}`).toBe(day);
});

test.each<[string, object, string[]]>([
  ['a new expense', {}, ['Price must be greater than 0']],
  ['an amount with its grouping', { amount: '1,500' }, []],
  ['an emptied amount', { amount: undefined }, ['Please enter a valid amount']],
  ['a record without an amount', { amount: null }, ['Please enter a price for the item']],
  ['an amount that is none', { amount: 'twelve' }, ['Please enter a valid amount']],
  [
    'no category and no date',
    { amount: '1', expense_category_id: '', expense_date: null },
    ['Please select an expense category', 'Please choose a date for the expense'],
  ],
])('%s is told %s', (_, values, errors) => {
  const given = { ...expenseValues(undefined, [{ id: 3, name: 'Fuel' }]), ...values };
  const found = (() => {
    try {
      expenseSchema.validateSync(given, { abortEarly: false });
      return [];
    } catch (error) {
      return (error as { errors: string[] }).errors;
    }
  })();
  expect(found).toEqual(errors);
});

test('an expense opened and saved sends the same day and amount', () => {
  const record = { id: 1, expense_date: '05/03/2026', amount: '2500.00', expense_category_id: '3', notes: null };
  // The options to choose from have numbers.
  expect(expenseValues(record, []).expense_category_id).toBe(3);
  expect(expenseRequest(expenseValues(record, []))).toEqual({ expense_date: '05/03/2026', amount: '2500.00', expense_category_id: 3, notes: '' });
});

test.each([
  [{ name: 'Diesel', category: { name: 'Fuel' } }, 'Diesel'],
  [{ name: null, category: { name: 'Fuel' } }, 'Fuel'],
  [{ category: [] }, ''],
])('%j is called %j', (expense, title) => {
  expect(readExpense(expense).title).toBe(title);
});
