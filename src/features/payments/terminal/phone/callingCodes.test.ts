import { digitsBehindCode, loadCallingCodes } from './callingCodes';

beforeAll(loadCallingCodes);

test.each([
  ['NG', '0803 123 4567', '8031234567'],
  ['NG', '+234 803 123 4567', '8031234567'],
  ['GH', '024 123 4567', '241234567'],
  ['NG', '0803', '0803'],
  // Of another country: its own digits after this calling code could be a stranger's number.
  ['NG', '+44 7911 123456', '447911123456'],
])('of a number in %s, "%s" is %s behind the calling code', (country, typed, digits) => {
  expect(digitsBehindCode(country, typed)).toBe(digits);
});
