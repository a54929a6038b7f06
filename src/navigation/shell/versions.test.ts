/*
 * Pins down how versions are ordered, and that NaN comes out wherever there is no order.
 */
import { compareVersions, isVersionInRange, parseVersion } from './versions';

test.each([
  ['1.9.0', '1.10.0', -1],
  ['1.10.0', '1.9.0', 1],
  ['1.9.0', '1.9.0', 0],
  ['2.0', '2.0.1', 0],
  ['2.0.1', '2.0', NaN],
  ['1.9.0', '1.x.0', NaN],
  ['1.9.0', '2.x', -1],
  ['1.9.0', '', NaN],
])('%s against %s', (installed, published, expected) => {
  // Only the sign counts: 9 - 10 gives -1. NaN stays NaN through Math.sign, and toBe takes it as
  // equal to itself.
  expect(Math.sign(compareVersions(parseVersion(installed), parseVersion(published)))).toBe(expected);
});

test.each([
  ['1.5.0', true],
  ['2.0.0', true],
  ['2.0.1', false],
  ['1.4.9', false],
  ['x', false],
])('%s lies between 1.5.0 and 2.0.0: %p', (version, expected) => {
  expect(isVersionInRange(version, '1.5.0', '2.0.0')).toBe(expected);
});
