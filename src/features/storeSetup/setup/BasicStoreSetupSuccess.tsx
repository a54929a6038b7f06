import { StoreReady } from '@/assets/pictures/StoreReady';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { scaleIfScreenSmall } from '@/components/screenSize';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { ONBOARDING_STATUS_INCOMPLETE, STORE_SETUP_STATUS_COMPLETE } from '@/constants/values';
import { useBackButton } from '@/navigation/core/useBackButton';
import { useNoWayBack } from '@/navigation/core/useNoWayBack';
import { trackEvent } from '@/services/analytics';
import { dispatch } from '@/state/dispatch';
import { setOnboardingStatus, setStoreSetupStatus, showOnboardingTasksScreenOnSignIn, userHasSeenWalkthroughs } from '@/state/global/actions';

const PICTURE = scaleIfScreenSmall(238);

/** The last page of the set-up. Each button ends it; the home screen, which comes then, reads from the flags what to begin with. */
export default function BasicStoreSetupSuccess() {
  useNoWayBack();
  useBackButton(() => {});

  // The status brings the home screen, which reads the flags once: all of them are set within one press.
  const handleLaunchWebsite = () => {
    dispatch(showOnboardingTasksScreenOnSignIn(true));
    dispatch(setStoreSetupStatus(STORE_SETUP_STATUS_COMPLETE));
    dispatch(setOnboardingStatus(ONBOARDING_STATUS_INCOMPLETE));
    void trackEvent(AnalyticsConstants.ZAVLO_LAUNCH_WEBSITE_OPTION, undefined, ['mixpanel', 'uxcam', 'customer_io']);
  };
  const handleExploreApp = () => {
    dispatch(setOnboardingStatus(ONBOARDING_STATUS_INCOMPLETE));
    dispatch(setStoreSetupStatus(STORE_SETUP_STATUS_COMPLETE));
    dispatch(userHasSeenWalkthroughs(false));
    void trackEvent(AnalyticsConstants.ZAVLO_EXPLORE_APP_OPTION, undefined, ['mixpanel', 'uxcam', 'customer_io']);
  };

  return (
    <ResultPage
      picture={<StoreReady width={PICTURE} height={PICTURE} />}
      title="Congratulations!"
      body="Your account has been setup & you're a few steps away from launching your website."
    >
      <PrimaryButton title="Start Your Website Launch Process" handlePress={handleLaunchWebsite} />
      <PrimaryButton title="Explore The App " mode="outlined" handlePress={handleExploreApp} containerStyle={{ elevation: 0 }} />
    </ResultPage>
  );
}
