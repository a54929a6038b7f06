import { banks, type BankEntry } from '@/constants/banks';

/** The choices of a bank select. They go by their slugs; the back end's list may hold banks without one, or with that of another. */
export function mapBanksForSelect(entries: readonly BankEntry[]) {
  const taken = new Set<string>();
  return entries.map((bank) => {
    const value = bank.slug && !taken.has(bank.slug) ? bank.slug : `${bank.code} ${bank.name}`;
    taken.add(value);
    return { value, label: bank.name, ...bank };
  });
}

// Nothing uses these so far: several banks share a code, so choices and stored accounts go by the slug.

export const mapBanksForSelectWithCode = (entries: readonly BankEntry[]) => entries.map((bank) => ({ value: bank.code, label: bank.name, ...bank }));

/** For when the back end's own list is empty. */
export const getBanksForSelect = () => mapBanksForSelect(banks);
export const getContantBanksForSelectWithCode = () => mapBanksForSelectWithCode(banks);

const none: Partial<BankEntry> = {};
/** The last match: of the banks that share a code, the later one. */
export const getBankBySlug = (entries: readonly BankEntry[], slug: string): Partial<BankEntry> => entries.findLast((bank) => bank.slug === slug) ?? none;
export const getBankByCode = (entries: readonly BankEntry[], code: string): Partial<BankEntry> => entries.findLast((bank) => bank.code === code) ?? none;
