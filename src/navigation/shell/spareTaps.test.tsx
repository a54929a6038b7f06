import { spareTaps } from './spareTaps';

type Tap = [at: number, x?: number];

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

/** The screens that show one after the other, each from its time on. */
type Screens = [at: number, screen: string][];
const order: Screens = [[20, 'order']];

test.each<[string, Screens, Tap[], boolean[]]>([
  ['the second tap on what the first one opened', order, [[0], [180]], [false, true]],
  ['a third one', order, [[0], [180], [400]], [false, true, true]],
  ['a second one on what came up late, on a slow phone', [[250, 'order']], [[0], [400]], [false, true]],
  [
    'a second one on what a sheet uncovers once it is gone',
    [
      [20, 'sheet going'],
      [270, 'order'],
    ],
    [[0], [430]],
    [false, true],
  ],
  ['none that comes after a look at the screen', order, [[0], [350]], [false, false]],
  ['none on another spot: the merchant knows the way', order, [[0], [180, 200]], [false, false]],
  ['none on the same screen, as on a keypad', [], [[0], [120], [240]], [false, false, false]],
])('spare is %s', (_, screens, taps, expected) => {
  let screen = 'list';
  const isSpare = spareTaps(() => screen);
  const found: boolean[] = [];
  for (const [at, next] of screens)
    setTimeout(() => {
      screen = next;
    }, at);
  for (const [at, x = 20] of taps)
    setTimeout(() => {
      found.push(isSpare({ at, x, y: 50 }));
    }, at);
  jest.runAllTimers();
  expect(found).toEqual(expected);
});
