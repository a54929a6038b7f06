import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { fetchAccountInfo, fetchStoreInfo, setAccountInfo, updateStoreInfo } from '@/state/settings/actions';
import type { AccountInfo } from '@/state/settings/types';
import { withStoreInformation } from '../logic/storeInformation';
import type { StoreInformationRequest } from '../types';

/**
 * After a save the records change at once and are then fetched again. The next form starts from them and sends every field: from an old
 * record it would take back what has just been saved.
 */
export function useKeptSettings() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  return {
    keepStore: (sent: Partial<StoreInformationRequest>) => {
      dispatch(updateStoreInfo(withStoreInformation(store.getState().settings.store, sent)));
      dispatch(fetchStoreInfo());
    },
    keepAccount: (sent: Partial<AccountInfo>) => {
      dispatch(setAccountInfo({ ...store.getState().settings.account, ...sent }));
      dispatch(fetchAccountInfo());
    },
  };
}
