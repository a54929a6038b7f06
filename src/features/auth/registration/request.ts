import { formatPhoneNumber } from '@/utils/text';
import { isRecord } from '@/utils/answer';
import type { PendingRegistration } from '../types';

export interface Passwords {
  password: string;
  confirm_password: string;
}
/** What a step hands over for the account; a Google account needs no password. */
export type AccountDetails = PendingRegistration & Partial<Passwords>;

/** The query of a path that the back end gave. It authorises the next request. */
export const queryOf = (path = '') => path.slice(path.indexOf('?') + 1);

/** Whether the answer to a request for a code brought the path that checks it: without one no code could ever be checked. */
export const hasChallenge = (answer: unknown) => isRecord(answer) && Boolean(answer['submit-otp']);

/** What may be kept on the device. */
export function withoutPasswords(details: AccountDetails): PendingRegistration {
  const { password: _password, confirm_password: _confirmation, ...rest } = details;
  return rest;
}

/** What creates the account. The back end reads the query from the body too. */
export const registrationRequest = (pending: PendingRegistration | null, details: AccountDetails) => ({
  queryString: queryOf(pending?.register_link),
  ...pending,
  ...details,
  phone: formatPhoneNumber(details.phone ?? ''),
  origin: 'mobile',
});
