import { act } from '@testing-library/react-native';
import { saveIdToken } from '@/features/auth/public';
import type { PermissionSet } from '@/features/auth/types';
import { outside } from '@/platform/outside/standIn';
import { queryCache } from '@/services/queryCache';
import { logout, setCurrentLocation } from '@/state/global/actions';
import type { StoreAction } from '@/state/slice';
import { store } from '@/state/store';

/** Changes the store, also while a screen is shown. */
export const dispatch = (...actions: StoreAction[]) =>
  act(() => {
    for (const action of actions) store.dispatch(action);
  });

export const signOut = () => dispatch(logout());

/** Signs in again: as the owner, or as a member of staff with these rights. The business location is 7, "Ikeja". */
export function signIn(rights: PermissionSet | null = null) {
  signOut();
  dispatch(saveIdToken('TOKEN', new Date('2099-01-01'), rights), setCurrentLocation({ id: 7, name: 'Ikeja' }));
}

beforeEach(() => {
  queryCache.clear();
  signIn();
  outside.reset();
});
