/*
 * Checks how the values shown in a form are merged with a newer version of its record, from single
 * fields to lists of rows. The tests of `follow` give it what is shown, what the record held
 * before and what it holds next, in that order, and compare the merged result. The loop near the
 * end runs `fillUntouched` first and hands its result to `follow` as the next version. The last
 * table covers `isSame`, the comparison by which both of them decide whether a field was touched.
 */
import { fillUntouched, follow, isSame } from './newerVersion';

const before = { title: 'Soap', price: '500', note: null as string | null, tags: ['bath'], address: { city: 'Ikeja', zip: '' }, buyer: { id: 1, name: 'Ada' } };

// Each case names only the fields that differ from `before`: what was typed, what the record newly
// holds, and the outcome. The spread is shallow, so a case about `address` has to give both `city`
// and `zip`.
test.each<[string, Partial<typeof before>, Partial<typeof before>, Partial<typeof before>]>([
  ['an untouched field follows, a touched one stays', { price: '600' }, { title: 'Bar', price: '550' }, { title: 'Bar', price: '600' }],
  ['a field emptied again counts as untouched', { note: '' }, { note: 'Fragile' }, { note: 'Fragile' }],
  ['an emptied field stays empty', { title: '' }, { title: 'Bar' }, { title: '' }],
  ['a list stays or follows as a whole', { tags: ['bath', 'gift'] }, { tags: ['home'] }, { tags: ['bath', 'gift'] }],
  [
    'the fields of an address follow one by one',
    { address: { city: 'Lekki', zip: '' } },
    { address: { city: 'Yaba', zip: '101' } },
    { address: { city: 'Lekki', zip: '101' } },
  ],
  [
    'a record chosen instead takes nothing from the former one',
    { buyer: { id: 2, name: 'Ada' } },
    { buyer: { id: 1, name: 'Ada Obi' } },
    { buyer: { id: 2, name: 'Ada' } },
  ],
])('%s', (_, typed, news, expected) => {
  expect(follow({ ...before, ...typed }, before, { ...before, ...news })).toEqual({ ...before, ...expected });
});

/**
 * `blue` is missing from the rows held before, so wherever it turns up in `next` it counts as
 * added by somebody else.
 */
const [red, green, blue] = [
  { id: 1, name: 'Red', quantity: 2 },
  { id: 2, name: 'Green', quantity: 6 },
  { id: 3, name: 'Blue', quantity: 1 },
];
/**
 * Has no id, so `followRows` can't look it up in either version and keeps it as it is.
 */
const own = { name: 'Own' };
test.each<[string, object[], object[], object[]]>([
  ['one that a colleague has added comes to a changed one', [{ ...red, name: 'Rose' }, green], [red, green, blue], [{ ...red, name: 'Rose' }, green, blue]],
  ['two changes of one row both count', [{ ...red, name: 'Rose' }, green], [{ ...red, quantity: 5 }, green], [{ ...red, name: 'Rose', quantity: 5 }, green]],
  ['one deleted here stays away, one deleted there goes', [own, red], [green, blue], [own, blue]],
  ['one changed here and deleted there stays', [{ ...red, name: 'Rose' }, green], [green], [{ ...red, name: 'Rose' }, green]],
])('rows with ids, in a list or by their ids: %s', (_, shown, next, expected) => {
  const before = { rows: [red, green] };
  expect(follow<object>({ rows: shown }, before, { rows: next })).toEqual({ rows: expected });
  // The same rows as a record keyed by id. A row without an id gets a key such as "90", because
  // `followField` takes a record for a map of rows only if its keys begin with a digit.
  const byId = (rows: object[]) => ({ rows: Object.fromEntries(rows.map((row, place) => ['id' in row ? row.id : `9${place}`, row])) });
  expect(follow<object>(byId(shown), byId(before.rows), byId(next))).toEqual(byId(expected));
});

test('a row that was changed here follows also where answers tell more or less of it', () => {
  // `reserved` is in neither the shown nor the former row. Rows are matched by id alone, so the
  // differing keys don't stop the merge: `name` stays "Rose" while `quantity` and `reserved` come
  // from `next`.
  const next = { ...red, quantity: 5, reserved: 1 };
  expect(follow<object>({ rows: [{ ...red, name: 'Rose' }] }, { rows: [red] }, { rows: [next] })).toEqual({ rows: [{ ...next, name: 'Rose' }] });
});

test('fields that belong together follow as one, or not at all', () => {
  const news = { ...before, title: 'Bar', price: '550' };
  // Changing `price` to 600 also holds back `title`, which nobody touched. With neither changed,
  // both take the news.
  const together = [['title', 'price']] as const;
  expect(follow({ ...before, price: '600' }, before, news, together)).toEqual({ ...before, price: '600' });
  expect(follow(before, before, news, together)).toEqual(news);
});

test('a field that the form had no value for stays, one that is new to the record comes', () => {
  // `code` differs from the nothing held before, so it counts as changed. `quantity` is absent
  // from both shown and before, which counts as the same, and so it takes 3.
  expect(follow<object>({ title: 'Soap', code: 'X' }, { title: 'Soap' }, { title: 'Soap', quantity: 3 })).toEqual({ title: 'Soap', code: 'X', quantity: 3 });
});

test('what is filled in never takes the place of what was typed, also when both were the same for a moment', () => {
  const start = { name: '', address: { first: '', last: '' } };
  const typed = { name: 'Ada', address: { first: 'Ada', last: '' } };
  let filled = start;
  // In each round `first` differs from the empty start, so `filled` keeps "" there. Had it taken
  // "Ada" in the second round, the typed "Ada" would look untouched and give way to "Adaeze" in
  // the third.
  for (const first of ['Ad', 'Ada', 'Adaeze']) filled = fillUntouched(filled, typed, { address: { first, last: 'Obi' } });
  expect(follow(typed, start, filled)).toEqual({ name: 'Ada', address: { first: 'Ada', last: 'Obi' } });
});

// Only undefined, null and "" count as empty, so 0 and false are values. Lists are compared place
// by place, and keys from both records are looked at, which makes an empty `code` equal to a
// missing one.
test.each<[unknown, unknown, boolean]>([
  ['', null, true],
  [undefined, '', true],
  [0, '', false],
  [false, null, false],
  [{ code: '' }, {}, true],
  [[1, 2], [2, 1], false],
  [new Date(5), new Date(5), true],
  [new Date(5), new Date(6), false],
])('%j and %j are the same: %s', (one, other, same) => {
  expect(isSame(one, other)).toBe(same);
});
