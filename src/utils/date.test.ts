/*
 * Checks how dates are read, written and compared, mostly through tables of a result beside what
 * it should be. Results in the first table are worked out while the table is built, before its
 * tests run. The sessions and the day counts are set relative to the present moment, so they hold
 * on whatever day they run.
 */
import {
  checkExpired,
  getApiDateFormat,
  getFriendlyDate,
  getNumberOfDaysPassedSinceDate,
  incrementDateByDays,
  parseApiDateToDescriptiveDateAndTime,
  parseApiDateToDescriptiveFormat,
  parseApiDateToLocalFormat,
  readDate,
} from './date';

/**
 * Months count from 0, so this is 9 January, in local time. A day and a month below ten show that
 * both are padded.
 */
const morning = new Date(2024, 0, 9, 8, 5);

// The Instagram text carries its own offset and is compared in UTC, so the machine's time zone
// doesn't matter. Thirty days from 9 January use up the 22 left in that month and end on 8
// February.
test.each<[string, unknown, unknown]>([
  ['day first', getApiDateFormat(morning), '09/01/2024'],
  ['year first, with the time', getApiDateFormat(morning, 1, true), '2024-01-09 08:05'],
  ['a text of the back end', getApiDateFormat('2024-03-05 14:20:00', 0, true), '05/03/2024 14:20'],
  ['a text of Instagram', readDate('2024-03-05T14:20:00+0000').toISOString(), '2024-03-05T14:20:00.000Z'],
  ['any other format', getApiDateFormat(morning, true), morning],
  ['friendly', getFriendlyDate(morning), 'Jan 09 2024'],
  ['friendly, with the time', getFriendlyDate(morning, 1, true), '09 Jan 2024, 08:05'],
  ['none', getFriendlyDate(''), 'No date set'],
  ['one that is none', getFriendlyDate('soon'), 'No date set'],
  ['one that was never given', getFriendlyDate('0000-00-00'), 'No date set'],
  ['short', parseApiDateToLocalFormat('2024-03-05 10:00:00'), '05/03/24'],
  ['a first', parseApiDateToDescriptiveFormat('2024-03-01 10:00:00'), 'Friday 1st March, 2024'],
  ['a thirteenth', parseApiDateToDescriptiveFormat('2024-03-13 10:00:00'), 'Wednesday 13th March, 2024'],
  ['with its time', parseApiDateToDescriptiveDateAndTime('2024-03-05T14:20:00'), '05 March, 2024   14:20'],
  ['days later, at the same time of day', incrementDateByDays(morning, 30), new Date(2024, 1, 8, 8, 5)],
])('%s', (_, text, expected) => {
  // `toEqual` compares two dates by their time; `toBe` would refuse the row that makes a new one.
  expect(text).toEqual(expected);
});

test.each<[string | Date | null, boolean]>([
  [null, true],
  ['', true],
  ['no date', true],
  [new Date(Date.now() + 60_000), false],
  [new Date(Date.now() + 60_000).toISOString(), false],
  [new Date(Date.now() - 60_000), true],
])('a session that ends at %p has expired: %p', (expiry, expected) => {
  expect(checkExpired(expiry)).toBe(expected);
});

test('days are cut towards now', () => {
  // The extra second keeps each value off a whole hour. 25 hours ahead is about -1.04 days and
  // gives -1, where rounding down would give -2; 47 hours ago is about 1.96 and gives 1.
  expect([-25, 25, 47].map((hours) => getNumberOfDaysPassedSinceDate(Date.now() - hours * 3_600_000 - 1000))).toEqual([-1, 1, 1]);
});
