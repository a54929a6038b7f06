/*
 * Drives the Carousel without a real layout: the tests send the size and scroll events that a
 * device would send, move fake timers on, and look at what the scroller was told. Order matters in
 * each test, since the carousel doesn't turn before it knows the width of its content.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Text } from '@/components/text/Text';
import { Carousel } from './Carousel';
import { pageAt } from './carouselPages';

const pages = ['one', 'two', 'three'].map((name) => <Text key={name}>{name}</Text>);
const WIDTH = 300;

/** Lays the pages out and gives what the scroller was told since. */
function layOut(count: number) {
  const scroller = screen.UNSAFE_getByType(ScrollView);
  // Spying again on the same scroller gives the same mock, so it is cleared: calls from before
  // this layout don't count.
  const scrollTo = jest.spyOn(scroller.instance as ScrollView, 'scrollTo').mockClear();
  fireEvent(scroller, 'contentSizeChange', WIDTH * count, 100);
  return scrollTo;
}
const scroll = (x: number, count: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { x, y: 0 }, contentSize: { width: WIDTH * count, height: 100 }, layoutMeasurement: { width: WIDTH, height: 100 } },
  });
/**
 * The timers set state, and act redraws before the test goes on.
 */
const wait = (time: number) =>
  act(() => {
    jest.advanceTimersByTime(time);
  });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Pages are 300 wide here. An offset one short of a page's start already counts as that page, and
// one far past the end stays on the last.
test.each([
  [0, 1],
  [298, 1],
  [299, 2],
  [600, 3],
  [5000, 3],
])('an offset of %d shows page %d of three', (offset, page) => {
  expect(pageAt(offset, 3, 900)).toBe(page);
});

test('turns by itself, rests after a scroll, and goes from the last page back to the first', () => {
  render(<Carousel items={pages} />);
  const scrollTo = layOut(3);
  wait(6000);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 300, animated: true });
  scroll(600, 3);
  // The rest and the interval need separate waits: the interval starts only after the redraw that
  // ends the rest, and act redraws when its callback is over.
  wait(2000);
  wait(5999);
  expect(scrollTo).toHaveBeenCalledTimes(1);
  wait(1);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: true });
});

test.each([
  ['none', 0],
  ['one', 1],
])('with %s it stands still', (_, count) => {
  render(<Carousel items={pages.slice(0, count)} />);
  const scrollTo = layOut(count);
  scroll(0, count);
  wait(60_000);
  expect(scrollTo).not.toHaveBeenCalled();
});

test('stays inside a list that became shorter', () => {
  render(<Carousel items={pages} />);
  layOut(3);
  scroll(600, 3);
  screen.rerender(<Carousel items={pages.slice(0, 2)} />);
  const scrollTo = layOut(2);
  wait(2000);
  wait(6000);
  // Page 3 was in sight and only two are left, so the carousel takes itself to be on page 2, the
  // last, and turns to 0.
  expect(scrollTo.mock.calls).toEqual([[{ x: 0, animated: true }]]);
});

test('never moves by itself without auto-scroll', () => {
  render(<Carousel items={pages} autoScroll={false} />);
  const scrollTo = layOut(3);
  scroll(300, 3);
  wait(60_000);
  expect(scrollTo).not.toHaveBeenCalled();
});
