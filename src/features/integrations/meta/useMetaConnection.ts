import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { navigateToRoute } from '@/navigation/core/navigate';
import { openAuthSession } from '@/platform/authSession';
import { trackEvent } from '@/services/analytics';
import { problemOf } from '@/services/rest';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { fetchMetaIntegration } from '../api/requests';
import { checkIntegration, type Outcome } from '../logic/checkIntegration';
import { getFbeV2Url } from '../logic/getFbeV2Url';
import { problemText } from '../logic/problemText';
import { setMetaIntegration } from '../state/actions';
import { useFirstSignIn } from './useFirstSignIn';

const tell = (event: string, properties?: object) => {
  void trackEvent(event, properties, ['mixpanel', 'customer_io', 'uxcam']);
};

/** Asks Meta for its permission in the browser, then the back end for what came of it. */
export function useMetaConnection() {
  const navigation = useNavigation();
  const store = useAppSelector(getStoreDetails);
  const { isFirst, start } = useFirstSignIn();
  const [isChecking, setChecking] = useState(false);

  async function checkForFbeIntegration() {
    setChecking(true);
    const { event, properties, integration } = await fetchMetaIntegration().then(checkIntegration, (failure: unknown): Outcome => ({
      event: AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_CONNECTION_ERROR,
      properties: { error: problemText(problemOf(failure)) },
    }));
    setChecking(false);
    tell(event, properties);
    if (integration) dispatch(setMetaIntegration(integration));
    // A merchant who has left meanwhile finds the connection where it is shown.
    if (!navigation.isFocused()) return;
    if (!integration) navigateToRoute('META_ERROR', start);
    else navigateToRoute(isFirst ? 'META_ONBOARDING_SUCCESS' : 'META_CONNECTED');
  }

  return {
    isChecking,
    /** Without the shop's id nobody would know to whom the permission belongs. */
    isReady: store.id !== undefined,
    startMetaConnection: async () => {
      tell(AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_CONNECTION_STAGE_2);
      try {
        await openAuthSession(getFbeV2Url(store));
      } catch {
        // No browser opened: nothing was asked, and the button is there again.
        return;
      }
      await checkForFbeIntegration();
    },
  };
}
