import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useAppFlags } from '@/components/account/useAppFlags';
import { ROUTES } from '@/constants/routes';
import { ONBOARDING_STATUS_COMPLETE } from '@/constants/values';
import { ReferralPopUp } from '@/features/referrals/public';
import { navigateToRoute } from '@/navigation/core/navigate';
import { ShowUserReferralProgramme } from '@/state/global/actions';
import { getGlobalData } from '@/state/global/selectors';
import { useAppSelector } from '@/state/rootState';
import { selectStore } from '@/state/settings/selectors';
import { onSignOut } from '@/state/signOut';
import { isSettledIn } from '../logic/status';

const FLAG = 'referral_live_popup';
const PAUSE_MS = 500;

/** The account's record tells it later, and not at all when the mark could not be stored; until then the home screen may be built anew. */
let wasPutAway = false;
onSignOut(() => { wasPutAway = false; });

/** Tells of the referral programme, once, and not before the shop's record says that it hasn't joined. */
export function ReferralNews() {
  const dispatch = useDispatch();
  const { flags, processViewedFlag } = useAppFlags();
  const isOutside = useAppSelector((state) => selectStore(state).id !== undefined && !selectStore(state).has_activated_referral);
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
  }, [isDue, dispatch]);

  const close = () => {
    wasPutAway = true;
    processViewedFlag(FLAG);
    dispatch(ShowUserReferralProgramme(false));
  };
  const openReferrals = () => {
    close();
    navigateToRoute(ROUTES.REFERRAL_DASHBOARD);
  };
  return <ReferralPopUp isModalVisible={isShown && isDue} handleModalDismiss={close} handleModalButtonPress={openReferrals} />;
}
