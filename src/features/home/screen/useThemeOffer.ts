import { useEffect, useState } from 'react';
import { STORE_SETUP_STATUS_COMPLETE } from '@/constants/values';
import { getGlobalData } from '@/state/global/selectors';
import { useAppSelector, type RootState } from '@/state/rootState';
import { selectStore } from '@/state/settings/selectors';
import { isOwner } from '../logic/status';

/** Whoever is still shown around is not to be kept from it. */
export function isSettledIn(state: RootState): boolean {
  const { userhasSeenWalkthrough, showOnboardingTaskScreenOnsignin, storeSetupStatus } = getGlobalData(state);
  return userhasSeenWalkthrough && !showOnboardingTaskScreenOnsignin && storeSetupStatus === STORE_SETUP_STATUS_COMPLETE;
}

function isOnOldTemplate(state: RootState) {
  const { is_using_themes, settings } = selectStore(state);
  return Boolean(is_using_themes) && !settings?.use_themes;
}

const PAUSE_MS = 1000;

/** Whether the owner is offered the themes: for as long as the shop's record says that it has not moved to them. */
export function useThemeOffer(): [isOffered: boolean, close: () => void] {
  const isDue = useAppSelector((state) => isOwner(state) && isSettledIn(state) && isOnOldTemplate(state));
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => setOpen(true), PAUSE_MS);
    return () => {
      clearTimeout(timer);
      setOpen(false);
    };
  }, [isDue]);
  return [isOpen, () => setOpen(false)];
}
