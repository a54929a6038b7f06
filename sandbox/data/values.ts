import dayjs, { type Dayjs } from 'dayjs';

export const stamp = (time: Dayjs) => time.format('YYYY-MM-DD HH:mm:ss');
export const now = () => stamp(dayjs());
export const daysAgo = (days: number) => dayjs().subtract(days * 24 * 60, 'minute');

/** Amounts travel as texts with two decimals. */
export const money = (amount: number) => amount.toFixed(2);
const grouped = new Intl.NumberFormat('en-NG', { minimumFractionDigits: 2 });
export const naira = (amount: number) => `₦${grouped.format(amount)}`;

/** The same choices for the same seed, so that a record looks alike in every world and every run. */
export function choices(seed: number) {
  let state = (seed + 1) * 0x9e3779b9;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  const between = (low: number, high: number) => low + Math.floor(next() * (high - low + 1));
  return {
    between,
    pick: <Item>(items: readonly Item[]): Item => items[between(0, items.length - 1)]!,
    chance: (share: number) => next() < share,
  };
}

/** Sample records are made once for a whole run, however many worlds ask for them. */
export function madeOnce<Record>(make: (index: number, count: number) => Record) {
  const made = new Map<number, readonly Record[]>();
  return (count: number): readonly Record[] => {
    const records = made.get(count) ?? Array.from({ length: count }, (_, index) => make(index, count));
    made.set(count, records);
    return records;
  };
}
