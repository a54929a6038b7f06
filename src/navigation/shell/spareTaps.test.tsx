import { spareTaps } from './spareTaps';

type Tap = [at: number, x?: number];

beforeEach(() => { jest.useFakeTimers(); });
afterEach(() => { jest.useRealTimers(); });

test.each<[string, number | undefined, Tap[], boolean[]]>([
  ['the second tap on what the first one opened', 20, [[0], [180]], [false, true]],
  ['a third one', 20, [[0], [180], [400]], [false, true, true]],
  ['a second one on what came up late, on a slow phone', 250, [[0], [400]], [false, true]],
  ['none that comes after a look at the screen', 20, [[0], [350]], [false, false]],
  ['none on another spot: the merchant knows the way', 20, [[0], [180, 200]], [false, false]],
  ['none on the same screen, as on a keypad', undefined, [[0], [120], [240]], [false, false, false]],
])('spare is %s', (_, opensAt, taps, expected) => {
  let screen = 'list';
  const isSpare = spareTaps(() => screen);
  const found: boolean[] = [];
  if (opensAt !== undefined) setTimeout(() => { screen = 'order'; }, opensAt);
  for (const [at, x = 20] of taps) setTimeout(() => { found.push(isSpare({ at, x, y: 50 })); }, at);
  jest.runAllTimers();
  expect(found).toEqual(expected);
});
