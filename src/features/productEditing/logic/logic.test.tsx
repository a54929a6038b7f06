import { rangeOf, readLedgerEntry, type TimeFrame } from './ledger';
import { readStockResult } from './stockResult';

const user = { name: '', first_name: 'Ada', last_name: 'Obi' };
test.each<[string, object, object]>([
  ['a sale', { source_type: 'App\\Order', source_id: '40', action: 'sold', quantity: '-2' }, { orderId: 40, isSale: true, quantity: 2, name: 'user' }],
  [
    'what an order gave back',
    { source_type: 'App\\Order', source_id: 40, action: 'returned', quantity: 1, user: { ...user, name: 'Shop' } },
    { orderId: 40, isSale: false, name: 'Shop' },
  ],
  ['a removal', { source_type: 'App\\Product', source_id: 12, action: 'removed', quantity: -3, user }, { orderId: undefined, quantity: 3, name: 'Ada Obi' }],
  ['one by somebody with half a name', { user: { last_name: 'Obi' } }, { name: 'Obi', quantity: 0, date: '' }],
])('the ledger tells of %s', (_, entry, expected) => {
  expect(readLedgerEntry(entry)).toMatchObject(expected);
});

test('its times count to 24 hours', () => {
  expect(readLedgerEntry({ created_at: '2024-03-05 14:15:00' }).date).toBe('5/03/2024 at 14:15PM');
});

test.each<[TimeFrame, string, string]>([
  ['today', '2024-03-09', '2024-03-09'],
  ['week', '2024-03-03', '2024-03-09'],
  ['month', '2024-03-01', '2024-03-31'],
])('on a Saturday, %s goes from %s to %s', (frame, from_date, to_date) => {
  expect(rangeOf(frame, new Date(2024, 2, 9, 23, 30))).toEqual({ from_date, to_date });
});

test.each([
  [
    { action: 'remove', new_quantity: '3' },
    { isAdded: false, total: 3 },
  ],
  [
    { action: 'add', new_quantity: 9, variations: [{ variant: 'S', new_quantity: '5' }, { variant: 'M', new_quantity: 5 }, {}] },
    { isAdded: true, total: 10 },
  ],
])('the result %j is counted', (params, result) => {
  expect(readStockResult(params)).toMatchObject(result);
});
test.each([{}, { action: 'add', variations: 'S' }])('a link with %j has no result to show', (params) => {
  expect(readStockResult(params)).toBeUndefined();
});
