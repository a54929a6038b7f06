/*
 * Checks the arithmetic behind the reports page with plain values, without drawing anything:
 * periods, percentages, legend order, card widths, axis texts, bars and pie slices. Most cases are
 * tables of input and expected result. The period tests depend on today's date, so they set the
 * clock through `on` before they call the code, and the clock is put back after each test.
 */
import { chartWidth, planBars } from './barPlan';
import { calculatePercentageValue, getOverviewWidth, sortSalesChannelData } from './figures';
import { funcCurrentPeriodSelect, getPeriodString } from './periods';
import { readBars, readSummary } from './readDataset';
import { slicesOf } from './slices';

/**
 * The time has no zone, so it is read as local time, and ten in the morning falls on the given day
 * wherever the tests run.
 */
const on = (today: string) => {
  jest.useFakeTimers({ now: new Date(`${today}T10:00`) });
};
afterEach(() => {
  jest.useRealTimers();
});

// The end is found first and the beginning from it: for "Last month" on March 31, March 1 less a
// day is February 28, whose month begins on February 1. "This Week" shows that capitals don't
// matter, and "All time" names no known unit, so it has no days.
test.each([
  ['2026-12-20', 'This week', '2026-12-20', '2026-12-20'],
  ['2026-12-20', 'Last week', '2026-12-13', '2026-12-19'],
  ['2026-12-23', 'This Week', '2026-12-20', '2026-12-23'],
  ['2025-03-31', 'Last month', '2025-02-01', '2025-02-28'],
  ['2025-03-31', 'This month', '2025-03-01', '2025-03-31'],
  ['2025-05-15', 'This quarter', '2025-04-01', '2025-05-15'],
  ['2025-01-10', 'Last quarter', '2024-10-01', '2024-12-31'],
  ['2025-01-10', 'This year', '2025-01-01', '2025-01-10'],
  ['2025-01-10', 'Last year', '2024-01-01', '2024-12-31'],
  ['2025-01-10', 'All time', undefined, undefined],
])('on %s "%s" is from %s to %s', (today, label, from, to) => {
  on(today);
  expect(funcCurrentPeriodSelect(label)).toEqual([from, to, label]);
});

// Only a start that was given moves on by a day: December 12 at 23:00 reads as Dec 13, while a
// missing or unreadable one is today as it stands. Two ends that read the same become one text.
test.each([
  ['2026-12-12 23:00', '2026-12-20 22:59', 'Dec 13 - Dec 20'],
  ['2025-12-19 23:00', '2026-01-03 22:59', 'Dec 20, 2025 - Jan 3, 2026'],
  ['2025-03-31', '2025-06-30', 'Apr 1 - Jun 30, 2025'],
  ['2026-12-19 23:00', '2026-12-20 22:59', 'Dec 20'],
  ['2025-12-19 23:00', '2025-12-20 22:59', 'Dec 20 - Dec 20, 2025'],
  ['2026-12-20', '2026-12-20', 'Dec 21 - Dec 20'],
  [undefined, null, 'Dec 20'],
  ['soon', '', 'Dec 20'],
])('from %s to %s reads "%s"', (from, to, text) => {
  on('2026-12-20');
  expect(getPeriodString(from, to)).toBe(text);
});

// 201 of 20,000 is 1.005, which must round up to 1.01. One of 1e10 gives a number that is written
// with an exponent, which the shifting of digits has to take apart.
test.each([
  [1, 3, 2, 33.33],
  [2, 3, 2, 66.67],
  [1, 8, 2, 12.5],
  [46, 1000, 0, 5],
  [44, 1000, 0, 4],
  [201, 20_000, 2, 1.01],
  [0, 5, 2, 0],
  [1, 1e10, 2, 0],
])('%d of %d, to %d decimals, is %d %%', (value, total, decimals, share) => {
  expect(calculatePercentageValue(value, total, decimals)).toBe(share);
});

test('a legend begins with the largest channel and ends with the others', () => {
  const entries = [
    { channel: 'others', value: 500 },
    { channel: 'instagram', value: '100' },
    { channel: 'walk-in', value: 300 },
  ];
  expect(sortSalesChannelData(entries).map(({ channel }) => channel)).toEqual(['walk-in', 'instagram', 'others']);
  // Sorting works on a copy, so the list that was passed in still begins with "others".
  expect([entries[0]!.channel, sortSalesChannelData()]).toEqual(['others', []]);
});

// A screen of 351 leaves 331, one short of two cards of 166, so one card takes 351 - 52 = 299. At
// 352 two fit: (332 - 24) / 2 = 154.
test.each([
  [351, 299],
  [352, 154],
  [360, 158],
  [411, 183.5],
  [768, 175],
])('on a screen %d wide a card is %d wide', (screen, card) => {
  expect(getOverviewWidth(screen)).toBe(card);
});

const points = (...values: number[]) => values.map((value, place) => ({ index: place + 1, value, label: '' }));
// For 16,000 a step of 2000 would reach only 10,000 in five steps, so 5000 is taken and four steps
// end at 20,000. Millions go by the largest value of both periods, not by the top line: 999,999
// keeps plain numbers although its axis ends at 1000000.
test.each([
  ['few', points(3), [], ['0', '1', '2', '3']],
  ['thousands', points(9000, 16_000), [], ['0', '5000', '10000', '15000', '20000']],
  ['just no million', points(999_999), [], ['0', '200000', '400000', '600000', '800000', '1000000']],
  ['a million', points(1_000_000), [], ['0M', '0.2M', '0.4M', '0.6M', '0.8M', '1M']],
  ['a million only before', points(500_000), points(1_000_000), ['0M', '0.2M', '0.4M', '0.6M', '0.8M', '1M']],
  ['less than before', points(2), points(90), ['0', '20', '40', '60', '80', '100']],
  ['fractions', points(0.35), [], ['0', '0.1', '0.2', '0.3', '0.4']],
])('the axis for %s', (_, current, previous, texts) => {
  expect(planBars(current, previous, 350).ticks.map(({ text }) => text)).toEqual(texts);
});

test('only less than before is a fall, and no bar hangs below the floor', () => {
  expect([-4, '-0.5', 0, null, 3].map((progress) => readSummary({ summary: { progress } }).isFalling)).toEqual([true, true, false, false, false]);
  expect(readBars({ current_period: { data: [{ value: -5 }, { value: '7' }] } }).current.map(({ value }) => value)).toEqual([0, 7]);
});

// At a width of 360 the bars share 250 points from x = 70 on, which puts the middle one at 195. A
// single bar has no distance to divide by and stands in the middle too.
test('bars stand within the chart, which grows with their number', () => {
  expect([chartWidth(400, 7), chartWidth(400, 10)]).toEqual([360, 495]);
  const { current } = planBars(points(5, 10, 0), [], 360);
  expect(current.map(({ x, height }) => [x, height])).toEqual([
    [70, 95],
    [195, 190],
    [320, 0],
  ]);
  expect(planBars(points(4), [], 360).current[0]!.x).toBe(195);
});

// The single slice is cut to 0.9999 of the circle, so its arc ends at about x = 99.94, just left
// of the top. Of 1 and 3, the first text lies at an eighth of the way round, upper right, and the
// second at five eighths, lower left.
test('a pie of one slice is whole, and slices follow each other clockwise from the top', () => {
  const [, end] = /^M100 100L100 0A100 100 0 1 1 ([\d.]+) /.exec(slicesOf([5], 5, 100, 40)[0]!.path)!;
  // An arc that ends where it begins would draw nothing.
  expect([Number(end) < 99.99, Number(end) > 99]).toEqual([true, true]);
  const [first, second] = slicesOf([1, 3], 4, 100, 40);
  expect([first!.text.x > 100, first!.text.y < 100, second!.text.x < 100, second!.text.y > 100]).toEqual([true, true, true, true]);
});
