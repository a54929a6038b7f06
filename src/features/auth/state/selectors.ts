import type { RootState } from '@/state/rootState';

export const getAuth = (state: RootState) => state.auth;
export const getAuthToken = (state: RootState) => state.auth.idToken;
export const getTempRegistrationData = (state: RootState) => state.auth.tempRegistrationData;
export const getOtPData = (state: RootState) => state.auth.otpData;
