import { useState } from 'react';
import { object } from 'yup';
import { useRecordForm } from '@/components/forms/useRecordForm';
import {
  accountSubject,
  fetchAccount,
  identityOf,
  identityRequest,
  isDateKnown,
  nameRules,
  reloadAccount,
  updateProfile,
  useKeptSettings,
  type Identity,
} from '@/features/settings/public';
import { ShowFlashMessage } from '@/services/feedback';
import type { Problem } from '@/services/rest';
import { useAppSelector } from '@/state/rootState';
import { readAccount } from '@/state/settings/read';
import { getAccountDetails } from '@/state/settings/selectors';
import { Colors } from '@/theme';
import { hasSucceeded } from '@/utils/answer';

const schema = object(nameRules);

interface IdentityReviewOptions {
  /** Where it goes on, also for owners with nothing to correct. */
  leave: () => void;
  tell: (problem: Problem) => void;
  /** For what follows the save in the same place. */
  handleSaved?: () => void;
}

/** Has the owner correct the name and the birthday on the account before they are held against the authorities' records. */
export function useIdentityReview({ leave, tell, handleSaved }: IdentityReviewOptions) {
  const account = useAppSelector(getAccountDetails);
  const { keepAccount } = useKeptSettings();
  const [isDateAsked, setDateAsked] = useState(false);
  const form = useRecordForm({
    subject: accountSubject,
    loadNewest: async () => readAccount(await fetchAccount()),
    record: account,
    valuesOf: identityOf,
    schema,
    send: (identity: Identity) => updateProfile(identityRequest(identity)),
    isDone: hasSucceeded,
    handleDone: (_, identity) => {
      keepAccount(identityRequest(identity));
      ShowFlashMessage({ message: 'Profile updated successfully', type: 'success', backgroundColor: Colors.primary });
      handleSaved?.();
    },
    leave,
    staysOpen: () => handleSaved !== undefined,
    handleProblem: (problem) => {
      if (Object.keys(problem.fields).length > 0) return false;
      // An answer that says neither yes nor no changes nothing.
      if (problem.kind !== 'undone' || problem.text) tell(problem);
      return true;
    },
    reload: reloadAccount,
    failed: 'Updating profile failed',
  });
  const hasDate = isDateKnown(form.values.date_of_birth);
  return {
    form,
    dateError: isDateAsked && !hasDate ? 'Date of birth is required' : undefined,
    /** Whether there is a date of birth; the field says so when there is none. */
    askDate: () => {
      setDateAsked(true);
      return hasDate;
    },
  };
}
