/*
 * Pins down how amounts are read, typed and shown, and how phone numbers get their calling code.
 * The tables hold the borders where the result changes its form: missing values, rounding, the
 * sizes from which a number is shortened, and codes that the currency list doesn't have.
 */
import {
  amountOf,
  hasAmount,
  formatLargeNumber,
  formatMoney,
  formatPrice,
  formatTotalOrderPrice,
  getInternationalPhoneNumberFormat,
  readTypedAmount,
  type Amount,
} from './money';

// The size is compared before rounding: 999999.999 is below a million, so it is written out in
// full. 1.005 is stored as slightly less and rounds down, while 0.125 is exact and rounds up. From
// a million on a negative amount finds no tier, so it comes out whole and without separators.
// Codes are matched by case, and a currency's full name works too.
test.each<[Amount, string | undefined, boolean, string]>([
  [1500, undefined, false, '₦1,500.00'],
  [1234.5, 'EUR', false, '€1.234,50'],
  [1234.5, 'CHF', false, "CHF1'234.50"],
  [1234.5, 'PLN', false, 'zł1 234,50'],
  [1234.5, 'ILS', false, 'NIS 1,234.50'],
  [1234.5678, 'KWD', false, 'KWD 1,234.568'],
  [2.5, 'JPY', false, '¥3'],
  [-2500, undefined, false, '₦-2,500.00'],
  ['1500.5', undefined, false, '₦1,500.50'],
  ['', undefined, false, '₦0.00'],
  [undefined, undefined, false, '₦0.00'],
  [-0.001, undefined, false, '₦-0.00'],
  [1.005, undefined, false, '₦1.00'],
  [0.125, undefined, false, '₦0.13'],
  [999999.999, undefined, false, '₦1,000,000.00'],
  [1234567.89, undefined, false, '₦1.23456789M'],
  [-2500000, undefined, false, '₦-2500000'],
  [150000, undefined, true, '₦150k'],
  [99999, undefined, true, '₦99,999.00'],
  [1500, 'XYZ', false, 'XYZ 1500'],
  [null, 'UGX', false, 'UGX 0'],
  [1500, 'ngn', false, 'ngn 1500'],
  [1500, 'Nigerian Naira', false, '₦1,500.00'],
])('formatPrice(%p, %p, compact %p) is %s', (amount, code, compact, text) => {
  expect(formatPrice(amount, code, compact)).toBe(text);
});

// Leaving the argument out would take the app's default instead; null falls back to naira's two
// decimals.
test('an explicit null for the digits takes those of the currency', () => {
  expect(formatPrice(1234567, 'NGN', false, null)).toBe('₦1.23M');
});

// The amount is rounded to the currency's decimals first and then loses them: 1999.999 becomes
// 2000.00 and so 2,000, but 1234567.89 stays 1,234,567. Shortening starts at a hundred million
// here.
test.each<[Amount, string | undefined, number | undefined, string]>([
  [1234567.89, undefined, undefined, '1,234,567'],
  [1999.999, undefined, undefined, '2,000'],
  [-2500.75, undefined, undefined, '-2,500'],
  [1500, 'EUR', undefined, '1.500'],
  [123456789, undefined, undefined, '123.456789M'],
  [250000000, undefined, 3, '250M'],
  [1500, 'XYZ', undefined, '1500'],
  [undefined, 'UGX', undefined, '0'],
])('formatTotalOrderPrice(%p, %p, %p) is %s', (amount, code, digits, text) => {
  expect(formatTotalOrderPrice(amount, code, digits)).toBe(text);
});

// The tier is chosen before rounding, so 999999 becomes 999.999 thousand and then 1000k, not 1M.
// With no digits asked for there is no point in the text, and the zero of 150 must stay.
test.each<[number, number, string]>([
  [150000, 0, '150k'],
  [99999, 2, '99999'],
  [1234567, 3, '1.235M'],
  [1234.5678, 3, '1234.568'],
  [999999, 2, '1000k'],
  [0, 2, '0'],
  [-150000, 2, '-150000'],
])('formatLargeNumber(%p, %p) is %s', (number, digits, text) => {
  expect(formatLargeNumber(number, digits)).toBe(text);
});

test('formatMoney names the currency and refuses what is not a number', () => {
  expect([formatMoney(1234.5), formatMoney(1234567, 'USD', 0), formatMoney(-1234.5), formatMoney(1234.56789, 'NGN', 4)]).toEqual([
    'NGN 1,234.50',
    'USD 1,234,567',
    'NGN -1,234.50',
    'NGN 1,234.5679',
  ]);
  // The call is wrapped in a function so that `expect` can catch what it throws.
  expect(() => formatMoney(undefined)).toThrow('Invalid number value!');
});

// Without its spaces the number has eleven digits, and keeping the last ten drops the leading 0. A
// country that isn't found by its exact name adds no code, and a number with a plus comes back
// untouched.
test.each([
  ['Nigeria', '0803 123 4567', '+2348031234567'],
  ['Antarctica', '0803 123 4567', '8031234567'],
  ['nigeria', '0803 123 4567', '8031234567'],
  ['Nigeria', '+234 803 123 4567', '+234 803 123 4567'],
  [undefined, undefined, '+234'],
])('the phone number of %p %p is %s', (country, phone, text) => {
  expect(getInternationalPhoneNumberFormat(country, phone)).toBe(text);
});

// Both 0 and a missing amount read as 0; only the second result tells them apart. A lone space
// needs its own check, since `Number` turns it into 0.
test.each<[unknown, number, boolean]>([
  [1500.5, 1500.5, true],
  ['1500.50', 1500.5, true],
  ['1,234,567.89', 1234567.89, true],
  [0, 0, true],
  ['0.00', 0, true],
  [' ', 0, false],
  ['', 0, false],
  [null, 0, false],
  [undefined, 0, false],
  ['about 5', 0, false],
  [{}, 0, false],
  [true, 0, false],
  [-20, -20, true],
])('the amount of %p is %p', (amount, value, isThere) => {
  expect([amountOf(amount), hasAmount(amount)]).toEqual([value, isThere]);
});

// A single comma parts thousands when more than two digits follow, so 1,500 is 1500 but 1500,5 is
// 1500.5. After a bare 0 it is a decimal point, as in 0,125. A single point is always decimal, and
// several must part groups of three or the text stays as typed.
test.each<[string, string]>([
  ['1500', '1500'],
  ['1500.50', '1500.50'],
  ['1500,50', '1500.50'],
  ['1500,5', '1500.5'],
  ['1,500', '1500'],
  ['1,500.50', '1500.50'],
  ['1.500,50', '1500.50'],
  ['1,500,000', '1500000'],
  ['1.500.000', '1500000'],
  ['1 500', '1500'],
  ["1'500.5", '1500.5'],
  ['₦1,500.00', '1500.00'],
  ['NGN 1,234.50', '1234.50'],
  ['-1,500', '-1500'],
  // On the way to "1,500" and beyond.
  ['1,', '1'],
  ['1,5', '1.5'],
  ['1,5000', '15000'],
  ['1,500,', '1500'],
  ['1,500,5', '15005'],
  ['0,125', '0.125'],
  [',5', '0.5'],
  ['.5', '0.5'],
  ['12.125', '12.125'],
  ['', ''],
  ['.', '.'],
  ['-', '-'],
  ['ten', 'ten'],
  ['12x', '12x'],
  ['12.5.3', '12.5.3'],
  ['1.500.00', '1.500.00'],
])('the amount typed as %j reads %j', (typed, read) => {
  expect(readTypedAmount(typed)).toBe(read);
});

test('in a percentage the comma is the decimal point', () => {
  // Without the flag 7,125 would read as 7125.
  expect(['12,5', '7,125', '7.5'].map((typed) => readTypedAmount(typed, true))).toEqual(['12.5', '7.125', '7.5']);
});
