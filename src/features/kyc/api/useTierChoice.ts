import { reloadAccount, useKeptSettings } from '@/features/settings/public';
import { tellProblem } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { useAppSelector } from '@/state/rootState';
import { getAccount } from '@/state/settings/selectors';
import { updateProfileRequest } from './requests';

/** Saves which tier the owner is heading for; who the owner is goes along as it stands. */
export function useTierChoice(handleDone?: (answered: unknown, tier: 1 | 2) => void) {
  const { first_name, middle_name, last_name, date_of_birth } = useAppSelector(getAccount);
  const { keepAccount } = useKeptSettings();
  return useChange({
    send: (desired_kyc_tier: 1 | 2) => updateProfileRequest({ first_name, middle_name, last_name, date_of_birth, desired_kyc_tier }),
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
