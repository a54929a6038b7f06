/*
 * Checks the size helpers against window sizes chosen per test. Since those helpers take their
 * measurements at load, `on` loads a fresh copy of the module for each size.
 */
import type * as ReactNative from 'react-native';
import type * as ScreenSize from './screenSize';

/** The window is read once, when the module loads. */
function on(width: number, height: number) {
  const window = { width, height, scale: 2, fontScale: 1 };
  let sizes!: typeof ScreenSize;
  jest.isolateModules(() => {
    // Has to come before the next line, which reads the window as it loads. Both run in the same
    // isolated registry, so they share one Dimensions.
    (require('react-native') as typeof ReactNative).Dimensions.set({ window, screen: window });
    sizes = require('./screenSize') as typeof ScreenSize;
  });
  return sizes;
}

test('sizes shrink on a small screen and grow with a large one', () => {
  const small = on(360, 640);
  // 100 × 640 / 700 is 91.43. The other two round to half points at scale 2: 100 × 360 / 375 is
  // 96, and 100 × 640 / 812 is 78.82, so 79.
  expect([small.scaleIfScreenSmall(100), small.getWidth(100), small.getHeight(100)]).toEqual([expect.closeTo(91.43, 2), 96, 79]);
  const large = on(411.4, 914.3);
  // A height of 914 is over 700, so the first stays 100. The width rounds to 411 first: 100 × 411
  // / 375 is 109.6, so 109.5.
  expect([large.scaleIfScreenSmall(100), large.getWidth(100), large.getHeight(100)]).toEqual([100, 109.5, 112.5]);
});

// The limit is 1000 − 20 = 980: 600 + 379 falls one short, 600 + 380 just reaches it.
test.each([
  [379, false],
  [380, true],
])('an offset of %d is near the end: %s', (y, isNear) => {
  expect(on(360, 640).isCloseToBottom({ layoutMeasurement: { height: 600 }, contentOffset: { y }, contentSize: { height: 1000 } })).toBe(isNear);
});
