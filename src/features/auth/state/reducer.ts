import { sliceReducer } from '@/state/slice';
import type { AuthState } from '../types';

export const initialState: AuthState = {
  idToken: null,
  expiresIn: null,
  permissions: null,
  tempRegistrationData: null,
  otpData: null,
};

export const AuthReducer = sliceReducer()(initialState, {});
