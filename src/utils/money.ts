import { LARGE_NUMBER_PRECISION } from '@/constants/values';
import { textOf } from './answer';
import { getCountryByName, getCurrencyByCurrencyCode, getCurrencyByCurrencyName } from './lookups';

/** The back end sends amounts as numbers and as texts. */
export type Amount = number | string | null | undefined;

const valueOf = (amount: unknown) => {
  if (typeof amount === 'string') return Number(amount.replaceAll(',', ''));
  return typeof amount === 'number' ? amount : NaN;
};

/** The one reader of amounts, to reckon with: whatever is missing or can't be read is 0. */
export const amountOf = (amount: unknown): number => {
  const value = valueOf(amount);
  return Number.isFinite(value) ? value : 0;
};
/** Whether there is an amount at all; 0 is one. */
export const hasAmount = (amount: unknown): boolean => (typeof amount !== 'string' || amount.trim() !== '') && Number.isFinite(valueOf(amount));

/**
 * An amount as it was typed or pasted, as the plain number that `amountOf` reads: "1,500", "₦1 500.00", "1.500,00" and "1500,50" mean
 * what a merchant means by them. In a percentage a comma never parts thousands. What is not a number stays, for the form's rules to judge.
 */
export function readTypedAmount(typed: string, isPercentage = false): string {
  const text = typed
    .trim()
    .replace(/^[^\d.,-]{1,4}(?=[\d.,-])/, '')
    .replaceAll(/[\s'’]/g, '');
  const last = Math.max(text.lastIndexOf(','), text.lastIndexOf('.'));
  const mark = text[last] ?? '';
  const [before, after] = [text.slice(0, last), text.slice(last + 1)];
  // Two points part thousands, or somebody has slipped: "12.5.3" is not 1253.
  if (mark === '.' && before.includes('.') && !/^-?\d{1,3}(\.\d{3})+$/.test(text)) return typed;
  const isGrouping = before.includes(mark) || (mark === ',' && !isPercentage && after.length > 2 && !/^-?0*[.,]?$/.test(before));
  const [whole, decimals] = mark && !isGrouping ? [before, after] : [text, ''];
  const plain = (whole.replaceAll(/[.,]/g, '') || '0') + (decimals && `.${decimals}`);
  return /\d/.test(text) && /^-?\d+(\.\d+)?$/.test(plain) ? plain : typed;
}

const group = (digits: string, separator: string) => digits.replace(/\B(?=(\d{3})+$)/g, separator);

const tiers: [from: number, divisor: number, suffix: string][] = [
  [1e18, 1e18, 'E'],
  [1e15, 1e15, 'P'],
  [1e12, 1e12, 'T'],
  [1e9, 1e9, 'B'],
  [1e6, 1e6, 'M'],
  [1e5, 1e3, 'k'],
];

/** "150k", "2.5M": from 100,000 upwards. A negative number is never shortened. */
export function formatLargeNumber(number: Amount, digits = 2): string {
  const value = valueOf(number);
  const [, divisor, suffix] = tiers.find(([from]) => value >= from) ?? [0, 1, ''];
  const text = (value / divisor).toFixed(digits);
  return (text.includes('.') ? text.replace(/\.?0+$/, '') : text) + suffix;
}

/** An explicit `null` for `largeDigits` means as many decimals as the currency has. */
const shorten = (amount: Amount, largeDigits: number | null, precision: number) => formatLargeNumber(amount, largeDigits ?? precision);

/** The money text of the app, such as "₦1,500.00". From a million on it is shortened, with `compact` from 100,000. */
export function formatPrice(amount: Amount, currencyCode?: string | null, compact = false, largeDigits: number | null = LARGE_NUMBER_PRECISION): string {
  const code = currencyCode ?? 'NGN';
  const byCode = getCurrencyByCurrencyCode(code);
  const currency = byCode.code ? byCode : getCurrencyByCurrencyName(code);
  if (!currency.code) return `${code} ${amount ?? 0}`;
  const { symbol, precision = 2, thousand_separator = ',', decimal_separator = '.' } = currency;
  const value = valueOf(amount);
  const size = Math.abs(value);
  if (size >= (compact ? 1e5 : 1e6)) return symbol + shorten(amount, largeDigits, precision);
  const [whole = '', decimals] = (size || 0).toFixed(precision).split('.');
  return `${symbol}${value < 0 ? '-' : ''}${group(whole, thousand_separator)}${decimals ? decimal_separator + decimals : ''}`;
}

/** A whole amount without its symbol, which the screen shows beside it. */
export function formatTotalOrderPrice(amount: Amount, currencyCode?: string | null, largeDigits: number | null = LARGE_NUMBER_PRECISION): string {
  const currency = getCurrencyByCurrencyCode(currencyCode ?? 'NGN');
  if (!currency.code) return String(amount ?? 0);
  const value = valueOf(amount);
  const size = Math.abs(value);
  const { precision = 2, thousand_separator = ',' } = currency;
  if (size >= 1e8) return shorten(amount, largeDigits, precision);
  const [whole = ''] = (size || 0).toFixed(precision).split('.');
  return (value < 0 ? '-' : '') + group(whole, thousand_separator);
}

/** "NGN 1,234.50": the code in place of the symbol, the same separators for every currency. */
export function formatMoney(amount: Amount, currencyCode?: string | null, decimals = 2): string {
  const value = valueOf(amount);
  if (Number.isNaN(value)) throw new RangeError('Invalid number value!');
  const [whole = '', rest] = value.toFixed(decimals).split('.');
  return `${currencyCode ?? 'NGN'} ${group(whole, ',')}${rest ? `.${rest}` : ''}`;
}

/** A stored phone number with its country's calling code, for calls and chat links. */
export function getInternationalPhoneNumberFormat(countryName?: string | null, phone?: string | null): string {
  const number = textOf(phone);
  if (number.includes('+')) return number;
  const { phonecode } = getCountryByName(countryName ?? 'Nigeria');
  return (phonecode ? `+${phonecode}` : '') + number.replaceAll(' ', '').slice(-10);
}

/** Both ends included. */
export const getRandomInteger = (lowest: number, highest: number) => Math.floor(Math.random() * (highest - lowest + 1)) + lowest;
