/*
 * Reads the session, the settings and the state of the integrations from the store, boils them
 * down to the facts that menuFor wants, and keeps the built menu between renders.
 */
import { useMemo } from 'react';
import { INTEGRATIONS_ONBOARDING_STATUS_COMPLETE } from '@/features/integrations/constants';
import { isMetaConnected } from '@/features/integrations/public';
import { useAppSelector } from '@/state/rootState';
import { getSettings, hasSettlementAccount } from '@/state/settings/selectors';
import { menuFor } from './menu';

/** The menu of the signed-in user, as the store knows them: the same one until it changes, or another function is given. */
export function useMenu(checkForUpdates: () => unknown) {
  const permissions = useAppSelector((state) => state.auth.permissions);
  const { store, account } = useAppSelector(getSettings);
  const hasBankAccount = useAppSelector(hasSettlementAccount);
  const isConnected = useAppSelector(isMetaConnected);
  const introductionState = useAppSelector(({ integrations }) => integrations.integrations_onboarding_state);
  // Needs both ids; until then KYC Tiers is left out of the menu.
  const isLoaded = Boolean(account.id && store.id);
  const usesThemes = Boolean(store.settings?.use_themes);
  const hasPassedAppsIntroduction = introductionState === INTEGRATIONS_ONBOARDING_STATUS_COMPLETE;
  // The dependencies are the single facts, since an object of them would be new at each render.
  // For the same reason a caller should pass a function that keeps its identity.
  return useMemo(
    () => menuFor({ permissions, isLoaded, hasBankAccount, usesThemes, isMetaConnected: isConnected, hasPassedAppsIntroduction }, checkForUpdates),
    [permissions, isLoaded, hasBankAccount, usesThemes, isConnected, hasPassedAppsIntroduction, checkForUpdates],
  );
}
