import type { ActionCallback } from '@/state/slice';
import type { AuthState, OtpChallenge, PendingRegistration } from '../types';

export const REGISTER_USER = 'auth/REGISTER_USER';
export const SEND_OTP = 'auth/SEND_OTP';
export const VERIFY_OTP = 'auth/VERIFY_OTP';
export const CHECK_EMAIL_AVAILABILITY = 'auth/CHECK_EMAIL_AVAILABILITY';
export const PREVALIDATE_SIGNUP_FIELD = 'auth/PREVALIDATE_SIGNUP_FIELD';
export const SERVER_GOOGLE_AUTH_CALLBACK = 'auth/SERVER_GOOGLE_AUTH_CALLBACK';

/** Signs in: with a token in the store the root shows the signed-in screens. */
export const saveIdToken = (idToken: string, expiresIn: Date, permissions: AuthState['permissions'] = null) =>
  ({ type: 'auth/SAVE_ID_TOKEN', payload: { idToken, expiresIn, permissions } }) as const;
export const setTempRegistrationData = (details: PendingRegistration | null) => ({ type: 'auth/SET_REGISTRATION_DATA', payload: details }) as const;
export const addRegistrationLink = (link: string) => ({ type: 'auth/ADD_REGISTRATION_LINK', payload: link }) as const;
export const setOTPData = (challenge: OtpChallenge) => ({ type: 'auth/SET_OTP_DATA', payload: challenge }) as const;
/** Nothing sends it so far. */
export const resetReduxRegistrationdata = () => ({ type: 'auth/RESET_REGISTRATION_DATA' }) as const;

/** `queryString` is the query of the registration link; it authorises the request. */
export const registerUser = (data: PendingRegistration & { queryString: string }, callback: ActionCallback) =>
  ({ type: REGISTER_USER, payload: { data }, callback }) as const;
export const sendOTP = ({ email, first_name }: { email: string; first_name: string }, callback: ActionCallback) =>
  ({ type: SEND_OTP, payload: { email, first_name }, callback }) as const;
export const verifyOTP = (payload: { queryString: string; otp: string }, callback: ActionCallback) => ({ type: VERIFY_OTP, payload, callback }) as const;
/** Calls back with "error" and `EMAIL_TAKEN` for an address that is in use. Any other failure is the caller's to show: the form may have been left. */
export const checkEmailAvailability = (email: string, callback: ActionCallback) => ({ type: CHECK_EMAIL_AVAILABILITY, payload: { email }, callback }) as const;
/** Calls back with "error" and the back end's words for a value that it refuses; a check that fails otherwise calls nobody. */
export const prevalidateSignupField = (payload: object, callback: ActionCallback) => ({ type: PREVALIDATE_SIGNUP_FIELD, payload, callback }) as const;
export const serverGoogleAuthCallback = (payload: { code: string }, callback: ActionCallback) =>
  ({ type: SERVER_GOOGLE_AUTH_CALLBACK, payload, callback }) as const;
