import type { RootState } from '@/state/rootState';
import { flagOf } from '@/utils/answer';
import type { PermissionSet } from '../types';

// Nothing uses these two so far.
export const getAuth = (state: RootState) => state.auth;
export const getAuthToken = (state: RootState) => state.auth.idToken;

export const getTempRegistrationData = (state: RootState) => state.auth.tempRegistrationData;
export const getOtPData = (state: RootState) => state.auth.otpData;

/** Staff have rights, the owner needs none. */
export const isOwner = ({ auth: { permissions } }: RootState): boolean => !permissions;

/** Whether the user may change an area's records: the owner always, staff who were given the right. Customers come under messaging. */
export const mayManage =
  (area: Exclude<keyof PermissionSet, 'analytics'>) =>
  ({ auth: { permissions } }: RootState) =>
    !permissions || flagOf(permissions[area]?.manage);
