import { useEffect } from 'react';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { ONBOARDING_STATUS_COMPLETE } from '@/constants/values';
import { useWhenShown } from '@/navigation/core/useWhenShown';
import { trackEvent } from '@/services/analytics';
import { dispatch } from '@/state/dispatch';
import { setOnboardingStatus, showOnboardingTasksScreenOnSignIn, userHasSeenWalkthroughs } from '@/state/global/actions';
import { fetchStoreInfo } from '@/state/settings/actions';

/** Tells the rest of the app that the checklist was shown, and once more when the back end calls the onboarding finished meanwhile. */
export function useChecklistOpened(isOnboardingCompleted: boolean, firstTimeInApp: boolean) {
  const isCompleted = useWhenShown(isOnboardingCompleted);
  useEffect(() => {
    if (isCompleted) {
      void trackEvent(AnalyticsConstants.ZAVLO_ONBOARDING_COMPLETE, undefined, ['mixpanel', 'customer_io', 'uxcam']);
      dispatch(setOnboardingStatus(ONBOARDING_STATUS_COMPLETE));
    }
    // The hints begin when the merchant comes to the home screen, which then no longer opens this page by itself.
    if (firstTimeInApp) dispatch(userHasSeenWalkthroughs(false));
    dispatch(showOnboardingTasksScreenOnSignIn(false));
    dispatch(fetchStoreInfo());
  }, [isCompleted, firstTimeInApp]);
}
