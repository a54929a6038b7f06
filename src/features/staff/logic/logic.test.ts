/*
 * Pins down the pure functions behind the staff screens: the phone pattern, reading and searching
 * members, the wording of rights and activities, the role options and the sorting of refusals by
 * person. Most are tables of an input and its expected result. Many inputs have gaps or odd types
 * on purpose, since the functions must give a usable value for those instead of throwing.
 */
import dayjs from 'dayjs';
import type { StaffActivity } from '../types';
import { formatActivity, getActivityTimeReference } from './activities';
import { PHONEREGEXP, refusedPeople } from './invitation';
import { readMember, searchStaff } from './member';
import { describeRights, permissionRows } from './rights';
import { roleOptions } from './roles';

// "0803 123-4567" passes as the group "0803 " followed by "123-4567". The two long texts guard the
// speed: a pattern that could split the digits in many ways would try them all before it failed.
test.each([
  ['eleven digits', '08031234567', true],
  ['in groups', '0803 123-4567', true],
  ['six digits', '123456', true],
  ['with the code of a country', '+2348031234567', false],
  ['with brackets', '(080)31234567', false],
  ['with a blank at its end', '08031234567 ', false],
  ['and then a letter, after many digits', `${'1'.repeat(5000)}x`, false],
  ['and then a dot, after many numbers', `${'0803 123 4567 '.repeat(50)}.`, false],
])('a phone number %s: %#', (_, text, isGood) => {
  expect(PHONEREGEXP.test(text)).toBe(isGood);
});

// A missing query finds everybody, because each text contains the empty one.
test.each([
  ['part of the name in other letters', 'ADE', true],
  ['part of the address', '@example', true],
  ['no text', undefined, true],
  ['something else', 'obi', false],
])('a search for %s', (_, text, isFound) => {
  expect(searchStaff({ id: 1, name: 'Sam Ade', email: 'sam@example.com' }, text)).toBe(isFound);
});

test('a record full of gaps has no rights, no locations and nothing to fail at', () => {
  // null in place of an area falls back to no rights, while the unknown note has to survive, as
  // areas go back whole.
  const permissions = { orders: null, products: { view: 1, note: 'x' } };
  // The ids arrive as texts and are read as numbers. Of the three locations only the one with an
  // id is left, and the empty phone becomes undefined.
  const odd = { id: '41', name: null, phone: '', status: 'PENDING', locations: [null, { id: '7' }, {}], permissions };
  expect(readMember(odd)).toMatchObject({ id: 41, name: '', phone: undefined, isPending: true, locationIds: [7] });
  // All four areas get a row, though the record names two, and orders without any right has an
  // empty description.
  expect(permissionRows(readMember(odd).permissions)).toMatchObject([
    { title: 'products', permissions: { view: 1, note: 'x' }, permissionDescription: 'Staff can view Products' },
    { title: 'orders', permissions: { view: false, manage: false }, permissionDescription: '' },
    { title: 'messaging' },
    { title: 'analytics' },
  ]);
});

// Flags may come as booleans, numbers or texts: 1 and "1" grant a right, "0" doesn't.
test.each<[object, string]>([
  [{ view: true, manage: true }, 'Staff can view, create and edit Order'],
  [{ manage: 1 }, 'Staff can add and edit Orders'],
  [{ view: '1', manage: '0' }, 'Staff can view Orders'],
  [{}, ''],
])('the rights %j are told by "%s"', (rights, text) => {
  expect(describeRights('orders', rights)).toBe(text);
});

test('each role is offered once as it is written, and none for those without a role', () => {
  // The roles read as "Sales", "", "sales" once the repeat is dropped. The empty one goes before
  // the numbering, so the ids are 0 and 1 without a gap.
  const staff = ['Sales', null, 'sales', 'Sales'].map((role, id) => ({ id, role }));
  expect(roleOptions(staff)).toEqual([
    { id: 0, label: 'Sales' },
    { id: 1, label: 'sales' },
  ]);
});

test('a refusal is told of the person whom it is about, and of nobody where it names none', () => {
  const staff = ['ada', 'sam'].map((name) => ({ name, email: `${name}@x.ng`, phone: '', location_ids: [] }));
  // Places count from zero, so "staff.1" is Sam. There is no eighth person for "staff.7", and
  // "role" has no place in it; both are left out.
  expect(refusedPeople({ 'staff.1.email': 'Taken', 'staff.7.email': 'Taken', role: 'Too long' }, staff)).toEqual({ 'sam@x.ng': 'Taken' });
});

const activity = (description?: string, subject_type?: string): StaffActivity => ({ id: 1, description, subject_type });
// "created" is looked for before "deleted", which settles the text that holds both. "App" is
// shorter than the prefix that is cut off, so no subject remains and the description stays.
// "Reloaded" is dropped because it contains "loaded".
test.each<[string, StaffActivity, string[]]>([
  ['what was added', activity('Created', 'App\\Order'), ['Added an order']],
  ['what was changed', activity('updated', 'App\\ProductVariation'), ['Updated a productvariation']],
  ['the first of two words', activity('deleted after it was created', 'App\\Tax'), ['Added a tax']],
  ['anything else as it stands', activity('exported', 'App\\Order'), ['exported']],
  ['nothing of what is unnamed', activity('created', 'App'), ['created']],
  ['nothing that was only looked at', activity('Reloaded', 'App\\Order'), []],
  ['nothing of accounts', activity('created', 'App\\User'), []],
])('the owner reads %s', (_, entry, texts) => {
  expect(formatActivity([entry]).map(({ description }) => description)).toEqual(texts);
});

// Measured from noon on 31 March 2024: 25 March at ten is six full days back, 23 March is eight
// and so one week. A date still to come counts as less than a day and shows its time.
test.each([
  ['2024-03-31 09:05:00', '9:05 AM'],
  ['2024-04-02 10:00:00', '10:00 AM'],
  ['2024-03-25 10:00:00', '6d ago'],
  ['2024-03-23 10:00:00', '1w ago'],
  ['2024-03-01 10:00:00', '0m ago'],
  ['2023-02-24 10:00:00', '1y ago'],
  ['soon', ''],
  [undefined, ''],
])('what happened at %s is shown with "%s"', (date, text) => {
  // Holds the clock still, as the function reads the current time itself.
  jest.useFakeTimers({ now: dayjs('2024-03-31T12:00:00').valueOf() });
  expect(getActivityTimeReference(date)).toBe(text);
  jest.useRealTimers();
});
