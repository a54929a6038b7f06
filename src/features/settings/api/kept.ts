import { useStore } from 'react-redux';
import { dispatch } from '@/state/dispatch';
import type { RootState } from '@/state/rootState';
import { fetchAccountInfo, fetchStoreInfo, setAccountInfo, updateStoreInfo } from '@/state/settings/actions';
import type { AccountInfo } from '@/state/settings/types';
import type { ActionCallback, StoreAction } from '@/state/slice';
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
      dispatch(updateStoreInfo(withStoreInformation(store.getState().settings.store, sent)));
      dispatch(fetchStoreInfo());
    },
    keepAccount: (sent: Partial<AccountInfo>) => {
      dispatch(setAccountInfo({ ...store.getState().settings.account, ...sent }));
      dispatch(fetchAccountInfo());
    },
  };
}

/** A newer load of a record silences the one before, which then never ends. */
const LONGEST_RELOAD_MS = 5000;

const reload = (fetch: (callback: ActionCallback) => StoreAction) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, LONGEST_RELOAD_MS);
    dispatch(
      fetch(() => {
        clearTimeout(timer);
        resolve();
      }),
    );
  });

// For what waits until a record was loaded again, or could not be; five seconds at most.
export const reloadStore = () => reload(fetchStoreInfo);
export const reloadAccount = () => reload(fetchAccountInfo);
