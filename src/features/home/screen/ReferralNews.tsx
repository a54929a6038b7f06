import { useEffect } from 'react';
import { useAppFlags } from '@/components/account/useAppFlags';
import { ONBOARDING_STATUS_COMPLETE } from '@/constants/values';
import { ReferralPopUp } from '@/features/referrals/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { dispatch } from '@/state/dispatch';
import { ShowUserReferralProgramme } from '@/state/global/actions';
import { getGlobalData } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { getStoreDetails } from '@/state/settings/selectors';
import { onSignOut } from '@/state/signOut';
import { isSettledIn } from '../logic/status';

const FLAG = 'referral_live_popup';
const PAUSE_MS = 500;

/** The account's record tells it later, and not at all when the mark could not be stored; until then the home screen may be rebuilt. */
let wasPutAway = false;
onSignOut(() => {
  wasPutAway = false;
});

/** Tells of the referral programme, once, and not before the shop's record says that it hasn't joined. */
export function ReferralNews() {
  const { flags, processViewedFlag } = useAppFlags();
  const isOutside = useAppSelector((state) => getStoreDetails(state).id !== undefined && !getStoreDetails(state).has_activated_referral);
  const isReady = useAppSelector((state) => isSettledIn(state) && getGlobalData(state).onboardingStatus === ONBOARDING_STATUS_COMPLETE);
  const isShown = useAppSelector((state) => getGlobalData(state).showUserReferralProgramme);
  const isDue = !wasPutAway && isOutside && isReady && flags !== undefined && flags[FLAG]?.status !== 'viewed';

  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => dispatch(ShowUserReferralProgramme(true)), PAUSE_MS);
    return () => {
      clearTimeout(timer);
      dispatch(ShowUserReferralProgramme(false));
    };
  }, [isDue]);

  const close = () => {
    wasPutAway = true;
    processViewedFlag(FLAG);
    dispatch(ShowUserReferralProgramme(false));
  };
  const openReferrals = () => {
    close();
    navigateToRoute('REFERRAL_DASHBOARD');
  };
  return <ReferralPopUp isModalVisible={isShown && isDue} handleModalDismiss={close} handleModalButtonPress={openReferrals} />;
}
