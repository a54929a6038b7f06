import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { resetMessaging, unsubscribeFromIGWebhook } from '@/features/messaging/public';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { useChange } from '@/services/useChange';
import { dispatch } from '@/state/dispatch';
import { hasSucceeded } from '@/utils/answer';
import { unlinkMeta } from '../api/requests';
import { problemText } from '../logic/problemText';
import { disconnectMetaIntegration, fetchAllIntegrations } from '../state/actions';

/** Takes back the shop's connection with Facebook and Instagram. `run` gives whether it has. */
export function useUnlinkMeta() {
  return useChange({
    subject: { key: 'meta', name: 'Connection with Meta' },
    send: unlinkMeta,
    isDeletion: true,
    isDone: hasSucceeded,
    handleDone: () => {
      void trackEvent(AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_DISCONNECT_SUCCESS, undefined, 'uxcam');
      // In this order: the first needs the page and its token, which the second forgets.
      dispatch(unsubscribeFromIGWebhook());
      dispatch(disconnectMetaIntegration());
      dispatch(resetMessaging());
    },
    handleProblem: (problem) => {
      if (problem.kind === 'undone') {
        void trackEvent(AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_DISCONNECT_FAILURE, undefined, 'uxcam');
        showAlert({ title: 'Meta Disconnection Failed', desc: 'An error occurred while disconnecting your store from Meta. Please try again.' });
      } else {
        void trackEvent(AnalyticsConstants.ZAVLO_INTEGRATIONS_META_IG_DISCONNECT_ERROR, { error: problemText(problem) }, 'uxcam');
        // It may be gone already, and every further try would be refused: the card is to show what holds.
        dispatch(fetchAllIntegrations());
      }
      return true;
    },
  });
}
