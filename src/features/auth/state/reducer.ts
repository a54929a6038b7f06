import { sliceReducer, type CreatorsOf } from '@/state/slice';
import type { AuthState } from '../types';
import type * as actions from './actions';

export const initialState: AuthState = {
  idToken: null,
  expiresIn: null,
  permissions: null,
  tempRegistrationData: null,
  otpData: null,
};

export const AuthReducer = sliceReducer<CreatorsOf<typeof actions>>()(initialState, {
  'auth/SAVE_ID_TOKEN': (state, { idToken, expiresIn, permissions }) => ({ ...state, idToken, expiresIn, permissions }),
  'auth/SET_REGISTRATION_DATA': (state, tempRegistrationData) => ({ ...state, tempRegistrationData }),
  'auth/ADD_REGISTRATION_LINK': (state, register_link) => ({ ...state, tempRegistrationData: { ...state.tempRegistrationData, register_link } }),
  'auth/SET_OTP_DATA': (state, otpData) => ({ ...state, otpData }),
  'auth/RESET_REGISTRATION_DATA': (state) => ({ ...state, tempRegistrationData: null, otpData: null }),
});
