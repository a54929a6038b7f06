import { string } from 'yup';
import { dispatch } from '@/state/dispatch';
import { updateBankInfo } from '@/state/settings/actions';
import type { BankInfo } from '@/state/settings/types';
import { textOf } from '@/utils/answer';
import { reloadBank, reloadStore } from '../api/kept';

/** Of every account number. */
export const ACCOUNT_NUMBER_LENGTH = 10;

/** What a form asks of the account that the shop is paid to. A bank without a code can't be paid to. */
export const accountRules = (codeOf: (bank: string) => string | null | undefined) => ({
  bank: string()
    .required('Please select a bank')
    .test('code', 'Please select a bank', (bank) => Boolean(codeOf(bank))),
  account_number: string().required('Please enter your account number').length(ACCOUNT_NUMBER_LENGTH, 'Please enter a valid account number'),
});

/** After the account was saved. The answer may tell only a part of it, and the letters of the former bank would lead the money there. */
export function keepSavedAccount(saved: BankInfo & { slug: string }, answered?: BankInfo) {
  dispatch(updateBankInfo({ ...saved, ...answered, slug: textOf(answered?.slug) || saved.slug }));
  // An answer that was on its way before the save would bring the former account back.
  void reloadBank();
  void reloadStore();
}
