import DateTimePicker from '@react-native-community/datetimepicker';
import { asked, backEnd, fireEvent, later, open, press, pressTwice, screen, wait } from '@/testing';

const page = { transactions: { data: [{ id: 1, customer: { name: 'Ada' }, amount: '500' }], current_page: 1 } };
const queries = () => asked().map((path) => path.replace(/&limit=.*(&to_date)/, '$1'));

beforeEach(() => {
  jest.setSystemTime(new Date(2024, 2, 31, 9));
  backEnd({ 'GET transactions': page });
});

test('begins with all payments of the last month, which is shorter than this one', async () => {
  const answer = later();
  backEnd({ 'GET transactions': answer });
  await open('ALL_TRANSACTIONS_HISTORY');
  expect(screen.getByText('Loading more transactions...')).toBeTruthy();
  answer.give(page);
  await wait();
  expect(asked()).toEqual(['transactions?channel&from_date=29%2F02%2F2024&limit=10&location_id=7&orderBy=desc&orderByField=created_at&to_date=31%2F03%2F2024']);
  expect(screen.getByText('Ada')).toBeTruthy();
});

test('a filter counts once it is applied, and goes back to the channel that the list was opened for', async () => {
  await open('ALL_TRANSACTIONS_HISTORY', { defaultChannel: 'TERMINAL' });
  await press('Filter Transactions');
  expect(screen.getByRole('combobox', { name: 'Type' })).toHaveProp('accessibilityValue', { text: 'TERMINAL' });
  await press('Type');
  await press('WEB');
  expect(asked()).toHaveLength(1);
  await press('Filter Transactions');
  await press('Filter Transactions');
  await pressTwice('Apply Filter');
  await press('Clear filter');
  expect(queries()).toEqual(
    ['TERMINAL', 'WEB', 'TERMINAL'].map((channel) => `transactions?channel=${channel}&from_date=29%2F02%2F2024&to_date=31%2F03%2F2024`),
  );
});

test('whoever starts after the end reads why nothing is found', async () => {
  await open('ALL_TRANSACTIONS_HISTORY');
  await press('Filter Transactions');
  const message = () => screen.queryByText('End date must be after start date');
  for (const [day, isWrong] of [
    [31, false],
    [32, true],
  ] as const) {
    await press('Start Date');
    fireEvent(screen.UNSAFE_getByType(DateTimePicker), 'valueChange', {}, new Date(2024, 2, day, 9));
    await press('Confirm');
    expect(message() !== null).toBe(isWrong);
  }
});

test('whoever chooses no type reads what is missing, and may apply it all the same', async () => {
  await open('ALL_TRANSACTIONS_HISTORY', { defaultChannel: 'nothing' });
  await press('Filter Transactions');
  await press('Type');
  await press('Type', { role: 'radio' });
  expect(screen.getByText('Please select a channel')).toBeTruthy();
  await press('Apply Filter');
  await wait();
  expect(queries()[1]).toMatch(/^transactions\?channel=&/);
});
