/*
 * Checks which taps count as spare, meaning the leftover half of a double tap that lands on
 * something the first half brought up. The first table changes the screen between taps on a fake
 * clock; the second keeps one screen and changes the control under the finger. `spareTaps`
 * remembers earlier taps, so each case makes its own.
 */
import type { Control, Press } from '@/platform/GestureRoot';
import { spareTaps } from './spareTaps';

/**
 * The time in milliseconds, then the place across, which is 20 where a row leaves it out.
 */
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

// The rows fix the limits from both sides. With the order up at 20, a tap at 690 is spare and one
// at 710 is not; an order that came up at 600 still makes a tap at 750 spare.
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
  ['the second half of a slow one', order, [[0], [690]], [false, true]],
  ['one on what came up so late that nobody has read it', [[600, 'order']], [[0], [750]], [false, true]],
  ['none that comes after a look at the screen', order, [[0], [710]], [false, false]],
  ['none but the second: whoever taps on is heard', order, [[0], [500], [710]], [false, true, false]],
  ['none on another spot: the merchant knows the way', order, [[0], [180, 200]], [false, false]],
  ['none on the same screen, as on a keypad', [], [[0], [120], [240]], [false, false, false]],
])('spare is %s', (_, screens, taps, expected) => {
  let screen = 'list';
  // Takes a function, not a name, so that each tap is judged by the screen that is up at that
  // moment.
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

describe('on the same screen, the second of two taps', () => {
  /** A control between these edges. */
  const control = (name: string, left = 0, right = 60): Control => {
    const area = { left, right, top: 0, bottom: 60 } as DOMRect;
    return { node: {}, name, place: { isConnected: true, getBoundingClientRect: () => area } };
  };
  // A copy that reports itself as taken off the screen, as a removed row would.
  const gone = (one: Control): Control => ({ ...one, place: { ...one.place!, isConnected: false } });
  const less = control('One less');
  const save = control('Save');

  // What counts is whether the control was there for the first tap. Key 2 begins at 60, beside key
  // 1, so a tap at 65 is heard; a row that took the place of a removed one is not. `{ ...less }`
  // keeps the same node, so only its name has changed.
  test.each<[string, first: Control | undefined, second: Control | undefined, isSpare: boolean, how?: Partial<Press>]>([
    ['on the row that has moved up', gone(control('Remove Ada')), control('Remove Bola'), true],
    ['on the same, somewhat beside it', gone(control('Remove Ada')), control('Remove Bola'), true, { x: 65 }],
    ['on the same, later', gone(control('Remove Ada')), control('Remove Bola'), false, { at: 710 }],
    ['on the same, as two clicks of a mouse', gone(control('Remove Ada')), control('Remove Bola'), false, { count: 1 }],
    ['on a link that has come up over the button', save, control('How can I fix this?'), true],
    ['on a control that does something else now', less, { ...less, name: 'Remove' }, true],
    ['on the same control', save, save, false],
    ['on the next key of a keypad', control('1'), control('2', 60, 120), false, { x: 65 }],
    ['on a button that the first one missed', undefined, save, false],
    ['beside every control', gone(save), undefined, false],
  ])('%s', (_, first, second, isSpare, how = {}) => {
    const isSpareTap = spareTaps(() => 'list');
    expect(isSpareTap({ at: 0, x: 50, y: 30, control: first })).toBe(false);
    // `how` is spread last, so a row can replace the time of 400 or the place of 50.
    expect(isSpareTap({ at: 400, x: 50, y: 30, control: second, ...how })).toBe(isSpare);
  });
});
