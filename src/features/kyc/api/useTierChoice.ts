import { accountSubject, fetchAccount, reloadAccount, useKeptSettings } from '@/features/settings/public';
import { inTurn } from '@/services/recordChanges';
import { neededFirst, tellProblem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { readAccount } from '@/state/settings/read';
import { updateProfileRequest } from './requests';

/** Saves which tier the owner is heading for; who the owner is goes along as it stands. */
export function useTierChoice(handleDone?: (answered: unknown, tier: 1 | 2) => void) {
  const { keepAccount } = useKeptSettings();
  return useChange({
    // In its turn and as they stand by now: a name that was corrected elsewhere, or is still being saved, would be taken back.
    send: (desired_kyc_tier: 1 | 2) =>
      inTurn(accountSubject.key, async () => {
        const newest = await neededFirst(fetchAccount());
        const { first_name, middle_name, last_name, date_of_birth } = readAccount(newest);
        return updateProfileRequest({ first_name, middle_name, last_name, date_of_birth, desired_kyc_tier });
      }),
    handleDone: (answer, tier) => {
      keepAccount({ desired_kyc_tier: tier });
      handleDone?.(answer?.user?.desired_kyc_tier ?? undefined, tier);
    },
    handleProblem: (problem) => {
      tellProblem(problem, 'Error!', 'Opps an error occurred');
      return true;
    },
    reload: reloadAccount,
  });
}
