import type { BankEntry } from '@/constants/banks';
import { mapBanksForSelect } from '@/state/settings/banks';
import type { BankInfo } from '@/state/settings/types';

/** The value of a choice that stands for the bank of the stored account. No bank has it for its letters. */
const STORED = 'stored';

/**
 * The choices of a bank picker and which of them is the stored account's. Several banks share a code, so the choices go by their
 * letters; the stored letters may still be those of an earlier bank. A bank that has left the list is a choice of its own: otherwise its
 * owner could never name another one.
 */
export function bankChoices(entries: readonly BankEntry[], stored: BankInfo = {}) {
  const options = mapBanksForSelect(entries);
  if (!stored.code) return { options, value: '' };
  const alike = options.filter(({ code }) => code === stored.code);
  const bank = alike.find(({ name }) => name === stored.bank_name) ?? (alike.length === 1 ? alike[0] : undefined);
  if (bank) return { options, value: bank.value };
  const name = stored.bank_name ?? stored.code;
  return { options: [{ value: STORED, label: name, name, code: stored.code, slug: stored.slug ?? '' }, ...options], value: STORED };
}
