import { useRef } from 'react';
import { useStore } from 'react-redux';
import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { fetchAccount } from '@/features/settings/public';
import { trackEvent } from '@/services/analytics';
import { showAlert } from '@/services/feedback';
import { withReason } from '@/services/rest';
import { useChange } from '@/services/useChange';
import { dispatch } from '@/state/dispatch';
import type { RootState } from '@/state/rootState';
import { setAccountInfo } from '@/state/settings/actions';
import { getAccountDetails } from '@/state/settings/selectors';
import { restoreAccount } from '../api/requests';

/** Takes a deleted account back. The root shows the app again as soon as the account's own record says so. */
export function useRecovery() {
  const store = useStore<RootState>();
  /** The account may be back already, but its record has not been loaded since. */
  const isUnsettled = useRef(false);

  const loadAccount = async () => dispatch(setAccountInfo(await fetchAccount()));

  return useChange({
    send: async () => {
      if (isUnsettled.current) {
        await loadAccount();
        isUnsettled.current = false;
        if (!getAccountDetails(store.getState()).deleted_at) return undefined;
      }
      return restoreAccount();
    },
    handleDone: async () => {
      void trackEvent(AnalyticsConstants.ZAVLO_ACCOUNT_RECOVER);
      await loadAccount().catch(() => {
        isUnsettled.current = true;
        showAlert({ title: 'Your account is back', desc: 'It could not be loaded yet. Please try again' });
      });
    },
    handleProblem: (problem) => {
      const { kind, isUnsure } = problem;
      // Nothing was sent: the session had expired.
      if (kind === 'told' && !isUnsure) return true;
      isUnsettled.current = isUnsure;
      void trackEvent(AnalyticsConstants.ZAVLO_ACCOUNT_RECOVER_ERROR);
      if (kind !== 'told') {
        showAlert({ title: 'Recover Account Failed', desc: withReason('An error occurred while recovering your account. Please try again', problem) });
      }
      return true;
    },
  });
}
