import { INTEGRATIONS_ONBOARDING_STATUS_COMPLETE } from '@/features/integrations/constants';
import { hasAllRequiredMetaScopes } from '@/features/integrations/public';
import { useAppSelector } from '@/state/rootState';
import { getSettings, hasSettlementAccount } from '@/state/settings/selectors';
import { menuFor } from './menu';

/** The menu of the signed-in user, as the store knows him. */
export function useMenu(checkForUpdates: () => unknown) {
  const permissions = useAppSelector((state) => state.auth.permissions);
  const { store, account } = useAppSelector(getSettings);
  const hasBankAccount = useAppSelector(hasSettlementAccount);
  const { meta, integrations_onboarding_state } = useAppSelector((state) => state.integrations);
  return menuFor({
    permissions,
    isLoaded: Boolean(account.id && store.id),
    hasBankAccount,
    usesThemes: Boolean(store.settings?.use_themes),
    isMetaConnected: hasAllRequiredMetaScopes(meta?.scopes),
    hasPassedAppsIntroduction: integrations_onboarding_state === INTEGRATIONS_ONBOARDING_STATUS_COMPLETE,
  }, checkForUpdates);
}
