import { banks, type BankEntry } from '@/constants/banks';

const none: Partial<BankEntry> = {};

/** The choices of a bank select. Slugs are unique; several banks share a code. */
export const mapBanksForSelect = (entries: readonly BankEntry[]) => entries.map((bank) => ({ value: bank.slug, label: bank.name, ...bank }));
export const mapBanksForSelectWithCode = (entries: readonly BankEntry[]) => entries.map((bank) => ({ value: bank.code, label: bank.name, ...bank }));

/** For when the back end's own list is empty. */
export const getBanksForSelect = () => mapBanksForSelect(banks);
export const getContantBanksForSelectWithCode = () => mapBanksForSelectWithCode(banks);

/** The last match: of the banks that share a code, the later one. Where the chosen bank is known by its slug, look it up by that. */
export const getBankBySlug = (entries: readonly BankEntry[], slug: string): Partial<BankEntry> => entries.findLast((bank) => bank.slug === slug) ?? none;
export const getBankByCode = (entries: readonly BankEntry[], code: string): Partial<BankEntry> => entries.findLast((bank) => bank.code === code) ?? none;
