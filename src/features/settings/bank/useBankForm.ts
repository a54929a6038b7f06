import { useEffect, useMemo, useState } from 'react';
import { object } from 'yup';
import { useRecordForm } from '@/components/forms/useRecordForm';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import type { BankEntry } from '@/constants/banks';
import { getReachedTier } from '@/features/kyc/public';
import { goBack, navigateToRoute, replaceRoute, resetToMainTabs } from '@/navigation/core/navigate';
import { trackEvent } from '@/services/analytics';
import { showToast } from '@/services/feedback';
import { dispatch } from '@/state/dispatch';
import { SetRedirectKycTo } from '@/state/global/actions';
import { useAppSelector } from '@/state/rootState';
import { readBank } from '@/state/settings/read';
import { getBank, hasSettlementAccount } from '@/state/settings/selectors';
import type { BankInfo } from '@/state/settings/types';
import { isRecord } from '@/utils/answer';
import { areObjectsEqual } from '@/utils/object';
import { reloadBank } from '../api/kept';
import { fetchSettlementAccount, updateBankInformationRequest } from '../api/requests';
import { bankChoices } from '../logic/banks';
import { settlementSubject } from '../logic/subjects';
import { ACCOUNT_NUMBER_LENGTH, accountRules, keepSavedAccount } from './settlementAccount';
import { useAccountHolder } from './useAccountHolder';

interface Stored {
  account: BankInfo;
  banks: readonly BankEntry[];
}
/** The name is the stored one; it goes with the first change, and the bank is asked for another. */
interface BankValues {
  bank: string;
  account_number: string;
  account_name: string;
}

const valuesOf = ({ account, banks }: Stored = { account: {}, banks: [] }): BankValues => ({
  bank: bankChoices(banks, account).value,
  account_number: account.account_number ?? '',
  account_name: account.account_name ?? '',
});

/** Changes the account that the shop's money is paid to. The name on it is never typed: the bank says it. */
export function useBankForm(banks: readonly BankEntry[], isLaunching: boolean) {
  const account = useAppSelector(getBank);
  const hasAccount = useAppSelector(hasSettlementAccount);
  const isVerified = useAppSelector(getReachedTier) > 0;
  const [isAdded, setAdded] = useState(false);
  const [failure, setFailure] = useState('');

  // What is known may be as old as the start of the app.
  useEffect(() => void reloadBank(), []);
  const record = useMemo(() => ({ account, banks }), [account, banks]);
  const { options } = useMemo(() => bankChoices(banks, account), [banks, account]);
  const chosenOf = (bank: string) => options.find(({ value }) => value === bank);
  const schema = object(accountRules((bank) => chosenOf(bank)?.code));

  const accountOf = ({ bank, account_number }: BankValues) => {
    const { name: bank_name, code } = chosenOf(bank)!;
    return { account_name: name, account_number, bank_name, code: code! };
  };
  const form = useRecordForm<BankValues, Stored, Awaited<ReturnType<typeof updateBankInformationRequest>>>({
    subject: settlementSubject,
    // Until the last save has ended, the form shows the former account.
    canWait: false,
    record,
    valuesOf,
    schema,
    together: [['bank', 'account_number', 'account_name']],
    // As it was opened it would put a former account in the place of one that was entered elsewhere meanwhile. Who must be verified first is told so.
    savesUnchanged: !isVerified,
    isReady: () => {
      if (hasAccount && !isVerified) {
        dispatch(SetRedirectKycTo('BANK_INFORMATION'));
        navigateToRoute('KYC_PROMPT');
        showToast('You Need to do KYC First');
        return false;
      }
      return name !== '';
    },
    send: (values) => updateBankInformationRequest(accountOf(values)),
    // An owner who isn't verified may enter only the first one: the next try would be refused for it.
    findMade: async (values) => {
      // Another one that was entered since takes its place, whatever became of it.
      if (!areObjectsEqual(values, form.values)) return undefined;
      const { account_number, bank_name, code } = accountOf(values);
      const bank = readBank(await fetchSettlementAccount());
      return areObjectsEqual([bank.account_number, bank.bank_name, bank.code], [account_number, bank_name, code]) ? { bank } : undefined;
    },
    isDone: (answer) => isRecord(answer?.bank),
    handleDone: (answer, values) => {
      void trackEvent(AnalyticsConstants.ZAVLO_BANK_INFO_EDIT);
      keepSavedAccount({ ...accountOf(values), slug: chosenOf(values.bank)!.slug }, answer!.bank);
      setAdded(!isLaunching);
    },
    staysOpen: () => !isLaunching,
    leave: () => {
      if (isLaunching) replaceRoute('ENABLE_PAYMENT_METHOD', { onboarding_completion_task: true });
      else goBack(resetToMainTabs);
    },
    handleProblem: ({ text, summary }) => {
      setFailure(text || summary || 'An error occured while updating your bank info, please try again.');
      return true;
    },
    reload: reloadBank,
  });

  const { bank, account_number, account_name } = form.values;
  const { holder, isLooking, problem } = useAccountHolder(chosenOf(bank)?.code ?? '', account_number, account_name === '');
  const name: string = account_name || holder || '';
  const change = (changes: { bank?: string; account_number: string }) => {
    setFailure('');
    void form.setValues((values) => ({ ...values, ...changes, account_name: '' }));
  };
  return {
    form,
    options,
    name,
    isLooking,
    lookupProblem: problem,
    failure,
    /** A number belongs to its bank. */
    chooseBank: (chosen: string) => change({ bank: chosen, account_number: '' }),
    typeNumber: (account_number: string) => change({ account_number }),
    isSaveDisabled: !form.isValid || Boolean(problem || failure) || (account_number.length === ACCOUNT_NUMBER_LENGTH && name === ''),
    isAdded,
    closeNotice: () => setAdded(false),
  };
}
