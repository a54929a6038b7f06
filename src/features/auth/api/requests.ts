import { internalAPIResource, Request } from '@/services/rest';
import { RECOVER_ACCOUNT_URL } from '@/state/settings/urls';
import * as urls from '../constants';
import type { AuthSession, SignInAnswer } from '../types';

/** A success without a body that can be read says as little as one without any. */
const withoutBody = (failure: unknown) => {
  if (failure instanceof SyntaxError) return undefined;
  throw failure;
};

/** For somebody who has no session yet that could have expired. */
const post = <Answer>(path: string, body: object, signal?: AbortSignal) =>
  Request.post<Answer>({ path, body, signal, isAuthRequired: false }).catch(withoutBody);

export const signIn = (body: { username: string; password: string }, signal?: AbortSignal) => post<SignInAnswer>(urls.LOGIN_URL(), body, signal);
export const sendPasswordResetLink = (email: string) => post<object>(urls.SEND_RECOVERY_MAIL_URL(), { email });
export const acceptInvitation = (body: { email: string; password: string; password_confirmation: string; token: string }, signal?: AbortSignal) =>
  post<Partial<AuthSession>>(urls.STAFF_VERIFY_URL(), body, signal);

/** `false` when the session had expired and nothing was sent; anything else is a success. */
export const restoreAccount = () => Request.post({ path: RECOVER_ACCOUNT_URL(), body: {} }).catch(withoutBody);

// For whoever registers. These leave it to their sender to tell of a failure.
const submit = (path: string, body: object) => internalAPIResource().post<unknown>(path, body, { isAuthRequired: false });
/** Signs in to an account that may have been made, which only the app wants to know. */
export const trySignIn = (username: string, password: string) => submit(urls.LOGIN_URL(), { username, password }) as Promise<SignInAnswer>;
export const register = (data: { queryString: string }) => submit(urls.REGISTER_URL(data.queryString), data);
export const requestCode = (body: object) => submit(urls.SEND_OTP_URL(), body);
export const checkCode = (queryString: string, otp: string) => submit(urls.VERIFY_OTP_URL(queryString), { otp });
export const sendGoogleCode = (parameters: object) => submit(urls.GOOGLE_AUTH_CALLBACK_URL(parameters), {});
export const checkEmail = (body: object) => submit(urls.CHECK_EMAIL_AVAILABILITY_URL(), body);
export const checkFields = (fields: object) => submit(urls.PREVALIDATE_SIGNUP_FIELDS_URL(), { ...fields });
