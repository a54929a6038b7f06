import { useStore } from 'react-redux';
import { dispatch } from '@/state/dispatch';
import { reload } from '@/state/reload';
import type { RootState } from '@/state/rootState';
import { fetchAccountInfo, fetchBankInfo, fetchStoreInfo, setAccountInfo, updateStoreInfo } from '@/state/settings/actions';
import { getAccount, selectStore } from '@/state/settings/selectors';
import type { AccountInfo } from '@/state/settings/types';
import { withStoreInformation } from '../logic/storeInformation';
import type { StoreInformationRequest } from '../types';

/**
 * After a save the records change at once and are then fetched again. The next form starts from them and sends every field: from an old
 * record it would take back what has just been saved.
 */
export function useKeptSettings() {
  const store = useStore<RootState>();
  return {
    keepStore: (sent: Partial<StoreInformationRequest>) => {
      dispatch(updateStoreInfo(withStoreInformation(selectStore(store.getState()), sent)));
      void reloadStore();
    },
    keepAccount: (sent: Partial<AccountInfo>) => {
      dispatch(setAccountInfo({ ...getAccount(store.getState()), ...sent }));
      void reloadAccount();
    },
  };
}

// For what waits until a record was loaded again, or could not be.
export const reloadStore = () => reload(fetchStoreInfo());
export const reloadAccount = () => reload(fetchAccountInfo());
export const reloadBank = () => reload(fetchBankInfo());
