import { ONBOARDING_STATUS_COMPLETE } from '@/constants/values';
import { resetToMainTabs } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { setOnboardingStatus } from '@/state/global/actions';

/** The merchant has had enough of first steps: the main tabs come, and no more reminders. */
export function useFinishOnboarding() {
  return () => {
    dispatch(setOnboardingStatus(ONBOARDING_STATUS_COMPLETE));
    resetToMainTabs();
  };
}
