/*
 * Checks how addresses are read and written, and how fields and lists are looked up, using plain
 * literals without shared state.
 */
import { resolveArrayToObject, safelyExtractField } from './object';
import { convertToqueryParams, extractUrlParams } from './url';

// Decoding comes before splitting: "x%3Dy" becomes "x=y", of which only "x" is kept. A second "?"
// ends the query, and the broken "%A" throws, giving false.
test.each([
  ['https://a.example/x', false],
  ['https://a.example/x?', { '': undefined }],
  ['app://x?action=VerifyStaff&token=x%3Dy', { action: 'VerifyStaff', token: 'x' }],
  ['app://x?a=1&a=2&b?c=3', { a: '2', b: undefined }],
  ['app://x?a=%E0%A4%A', false],
])('the parameters of %s', (address, expected) => {
  // toEqual ignores undefined properties, so a missing "b" would pass too.
  expect(extractUrlParams(address)).toEqual(expected);
});

test('parameters are written unescaped', () => {
  expect(convertToqueryParams({ page: 2, q: 'a b', from: undefined })).toBe('page=2&q=a b');
});

test('a field that holds nothing gives way to the fallback, 0 does not', () => {
  expect([safelyExtractField({ a: 0 }, 'a', 5), safelyExtractField({ a: null }, 'a', 5), safelyExtractField(null, 'a')]).toEqual([0, 5, null]);
});

test('the later of two items with one id stays', () => {
  expect(
    resolveArrayToObject(
      [
        { id: 7, n: 1 },
        { id: 7, n: 2 },
      ],
      'id',
    ),
  ).toEqual({ 7: { id: 7, n: 2 } });
});
