import { amountOf } from '@/utils/money';

/** Rounds by the digits as they are written: 1.005 becomes 1.01, for which the number itself lies a trace too low. */
function round(value: number, decimals: number): number {
  const shift = (number: number, by: number) => {
    const [digits, exponent = 0] = String(number).split('e');
    return Number(`${digits}e${Number(exponent) + by}`);
  };
  return shift(Math.round(shift(value, decimals)), -decimals);
}

export const calculatePercentageValue = (value: number, total: number, decimals: number): number => round((value / total) * 100, decimals);

interface Share {
  channel?: string;
  value?: number | string | null;
}

/** For a legend: the largest first, and what is only "others" last. */
export const sortSalesChannelData = <Entry extends Share>(entries: readonly Entry[] = []): Entry[] =>
  [...entries].sort((one, other) => Number(one.channel === 'others') - Number(other.channel === 'others') || amountOf(other.value) - amountOf(one.value));

/** Free on each side of the cards together, and of each of them. */
const ASIDE = 10;
export const CARD_MARGIN = 6;
const SMALLEST_CARD = 166;

/** How wide a card is, on a screen of that width: as many stand in a row as fit. */
export function getOverviewWidth(screenWidth: number): number {
  const room = screenWidth - 2 * ASIDE;
  if (room < 2 * SMALLEST_CARD) return screenWidth - 52;
  const count = Math.floor(room / SMALLEST_CARD);
  return (room - 2 * CARD_MARGIN * count) / count;
}
