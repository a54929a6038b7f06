import { Request } from '@/services/rest';
import { RECOVER_ACCOUNT_URL } from '@/state/settings/urls';
import { LOGIN_URL, SEND_RECOVERY_MAIL_URL, STAFF_VERIFY_URL } from '../constants';
import type { AuthSession, SignInAnswer } from '../types';

/** A success without a body that can be read says as little as one without any. */
const withoutBody = (failure: unknown) => {
  if (failure instanceof SyntaxError) return undefined;
  throw failure;
};

/** For somebody who has no session yet that could have expired. */
const post = <Answer>(path: string, body: object, signal?: AbortSignal) =>
  Request.post<Answer>({ path, body, signal, isAuthRequired: false }).catch(withoutBody);

export const signIn = (body: { username: string; password: string }, signal?: AbortSignal) => post<SignInAnswer>(LOGIN_URL(), body, signal);
export const sendRecoveryMail = (email: string) => post<object>(SEND_RECOVERY_MAIL_URL(), { email });
export const acceptInvitation = (body: { email: string; password: string; password_confirmation: string; token: string }, signal?: AbortSignal) =>
  post<Partial<AuthSession>>(STAFF_VERIFY_URL(), body, signal);

/** `false` when the session had expired and nothing was sent; anything else is a success. */
export const restoreAccount = () => Request.post({ path: RECOVER_ACCOUNT_URL(), body: {} }).catch(withoutBody);
