import type { Point } from './readDataset';

/** Free around the bars for the axes' texts. */
export const INSETS = { left: 50, bottom: 40, right: 20, top: 10 };
/** Between the bars and the ends of the axes. */
const MARGIN = 20;
export const CHART_HEIGHT = 260;
/** This many bars fit on the screen; each further one makes the chart wider. */
const FITTING = 7;

export const chartWidth = (screenWidth: number, bars: number) => 0.9 * screenWidth + 45 * Math.max(0, bars - FITTING);
export const largestOf = (points: readonly Point[]) => points.reduce((largest, { value }) => Math.max(largest, value), 0);

/** Round steps for the axis: three to six of them cover the largest value, whole ones where anything is counted. */
function stepFor(largest: number): number {
  const size = 10 ** Math.floor(Math.log10(largest / 4));
  const step = [1, 2, 5, 10].map((factor) => factor * size).find((candidate) => candidate * 5 >= largest) ?? 10 * size;
  return largest >= 1 ? Math.max(1, step) : step;
}

const MILLION = 1_000_000;

/** Where everything in the chart stands, in points from its upper left corner. */
export function planBars(current: readonly Point[], previous: readonly Point[], width: number) {
  const all = [...current, ...previous];
  const [first, last] = [Math.min(...all.map(({ index }) => index)), Math.max(...all.map(({ index }) => index))];
  const [left, room] = [INSETS.left + MARGIN, width - INSETS.left - INSETS.right - 2 * MARGIN];
  const across = ({ index }: Point) => (first === last ? left + room / 2 : left + ((index - first) / (last - first)) * room);

  const largest = largestOf(all);
  const floor = CHART_HEIGHT - INSETS.bottom;
  const step = stepFor(largest);
  // No bar ends above the last line.
  const steps = Math.ceil(largest / step);
  const heightOf = (value: number) => (value / (steps * step)) * (floor - INSETS.top - MARGIN);
  const isInMillions = largest >= MILLION;
  const ticks = Array.from({ length: steps + 1 }, (_, place) => {
    // Adding up fractions leaves dust.
    const value = Number((place * step).toPrecision(12));
    return { y: floor - heightOf(value), text: isInMillions ? `${value / MILLION}M` : String(value) };
  });
  const columns = (points: readonly Point[]) => points.map((point) => ({ x: across(point), height: heightOf(point.value), label: point.label }));
  return { floor, ticks, current: columns(current), previous: columns(previous) };
}
