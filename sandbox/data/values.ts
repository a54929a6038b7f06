import dayjs, { type Dayjs } from 'dayjs';

export const stamp = (time: Dayjs) => time.format('YYYY-MM-DD HH:mm:ss');
export const now = () => stamp(dayjs());
export const daysAgo = (days: number) => dayjs().subtract(days * 24 * 60, 'minute');

/** Amounts travel as texts with two decimals. */
export const money = (amount: number) => amount.toFixed(2);
const grouped = new Intl.NumberFormat('en-NG', { minimumFractionDigits: 2 });
export const naira = (amount: number) => `₦${grouped.format(amount)}`;

/** A number from 0 up to 1 that follows from the text alone. */
function drawn(key: string) {
  let hash = 0x811c9dc5;
  for (let index = 0; index < key.length; index++) hash = Math.imul(hash ^ key.charCodeAt(index), 0x01000193);
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/**
 * What is left to chance in a sample record. Every draw names its field, and only record and field decide it: "order 12" looks alike in every
 * world and every run, and one more field leaves all others as they were.
 *
 *   const { pick } = choices(`order ${id}`);
 *   const status = pick('status', ['OPEN', 'COMPLETED']);
 */
export function choices(record: string) {
  const between = (field: string, low: number, high: number) => low + Math.floor(drawn(`${record} ${field}`) * (high - low + 1));
  return {
    between,
    pick: <Item>(field: string, items: readonly Item[]): Item => items[between(field, 0, items.length - 1)]!,
    chance: (field: string, share: number) => drawn(`${record} ${field}`) < share,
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
