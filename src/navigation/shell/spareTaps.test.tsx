import { spareTaps } from './spareTaps';

type Tap = [at: number, screen: string, x?: number];

test.each<[string, Tap[], boolean[]]>([
  ['the second tap on what the first one opened', [[0, 'list'], [180, 'order']], [false, true]],
  ['a third one', [[0, 'list'], [180, 'order'], [400, 'order']], [false, true, true]],
  ['none that comes after a look at the screen', [[0, 'list'], [350, 'order']], [false, false]],
  ['none on another spot: the merchant knows the way', [[0, 'list'], [180, 'order', 200]], [false, false]],
  ['none on the same screen, as on a keypad', [[0, 'list'], [120, 'list'], [240, 'list']], [false, false, false]],
])('spare is %s', (_, taps, expected) => {
  let screen = '';
  const isSpare = spareTaps(() => screen);
  expect(taps.map(([at, shown, x = 20]) => {
    screen = shown;
    return isSpare({ at, x, y: 50 });
  })).toEqual(expected);
});
