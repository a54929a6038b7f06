import { mapOf, newestFirst, recordsIn, withChanges, withChangesSince, withoutRecord, withRecord } from './recordMap';

interface Item {
  id: number;
  name?: string;
  created_at?: string | null;
}
const kept: Record<string, Item> = { 1: { id: 1, name: 'Ada', created_at: '2026-05-05' }, 2: { id: 2, name: 'Obi' } };
const before = JSON.stringify(kept);
afterEach(() => {
  expect(JSON.stringify(kept)).toBe(before);
});

test('a record takes the place of another whole, a change keeps what it does not name, and an id is the same as a text', () => {
  expect(withRecord(kept, { id: 1 })).toEqual({ ...kept, 1: { id: 1 } });
  expect(withChanges(kept, { id: 1, name: 'Ade' })).toEqual({ ...kept, 1: { id: 1, name: 'Ade', created_at: '2026-05-05' } });
  expect(withChanges<Item>(null, { id: 3 })).toEqual({ 3: { id: 3 } });
  expect(withoutRecord(kept, '2')).toEqual({ 1: kept[1] });
  expect(withoutRecord(kept, 7)).toEqual(kept);
  expect(withoutRecord(kept, 2, 1, 7)).toEqual({});
});

test('nothing was fetched yet: that stays so when a record goes', () => {
  expect(withoutRecord(null, 1)).toBeNull();
});

test('of two records with one id the later stays; gaps and missing lists hold nothing', () => {
  expect(mapOf([{ id: 1 }, null, { id: 1, name: 'Ada' }] as Item[])).toEqual({ 1: { id: 1, name: 'Ada' } });
  expect(mapOf<Item>(undefined)).toEqual({});
  expect(recordsIn([] as never)).toEqual({});
});

test.each<[string, Record<string, Item> | null, Record<string, Item> | null, (string | undefined)[]]>([
  ['nothing was changed', kept, { ...kept }, ['Ada B.', 'Obi B.', 'New']],
  ['one was deleted', kept, { 1: kept[1]! }, ['Ada B.', undefined, 'New']],
  ['one was saved', kept, { ...kept, 2: { id: 2, name: 'Obi C.' } }, ['Ada B.', 'Obi C.', 'New']],
  ['one was added, to a list that had not come', null, { 3: { id: 3, name: 'Uche' } }, ['Ada B.', 'Obi B.', 'Uche']],
  ['all were given up', kept, null, ['Ada B.', 'Obi B.', 'New']],
])('an answer, while %s', (_, then, now, names) => {
  const fetched = mapOf<Item>([
    { id: 1, name: 'Ada B.' },
    { id: 2, name: 'Obi B.' },
    { id: 3, name: 'New' },
  ]);
  const records = withChangesSince(then, now, fetched);
  expect([1, 2, 3].map((id) => records[id]?.name)).toEqual(names);
});

test('the newest come first, equal ones in the order of their ids', () => {
  const list = [
    { id: 9, created_at: '2026-01-02' },
    { id: 2, created_at: '2026-01-02' },
    { id: 10, created_at: '2026-01-03' },
  ];
  expect(newestFirst(mapOf(list)).map(({ id }) => id)).toEqual([10, 2, 9]);
});
