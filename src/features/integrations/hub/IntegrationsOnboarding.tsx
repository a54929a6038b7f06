/*
 * Shows one page with a single way on: the button stores that the introduction has been passed and
 * then moves to the hub.
 */
import { useWindowDimensions } from 'react-native';
import { ConnectedApps } from '@/assets/pictures/ConnectedApps';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResultPage } from '@/components/results/ResultPage';
import { replaceRoute } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { INTEGRATIONS_ONBOARDING_STATUS_COMPLETE } from '../constants';
import { setIntegrationsOnboardingStatus } from '../state/actions';

/** Introduces the connected apps, once. */
export default function IntegrationsOnboarding() {
  // Both sides follow the width of the window, so the picture keeps its shape of 4 to 3: a width
  // of 400 gives 320 by 240.
  const { width } = useWindowDimensions();
  // The route is replaced and not added, so that going back from the hub doesn't lead here again.
  const goOn = () => {
    dispatch(setIntegrationsOnboardingStatus(INTEGRATIONS_ONBOARDING_STATUS_COMPLETE));
    replaceRoute('INTEGRATIONS');
  };
  return (
    <ResultPage
      picture={<ConnectedApps width={0.8 * width} height={0.6 * width} />}
      title="Connected Apps"
      body="Manage your payment methods and connected apps for your business."
      hasConfetti={false}
    >
      <PrimaryButton title="Continue" handlePress={goOn} />
    </ResultPage>
  );
}
