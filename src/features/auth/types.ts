import type { Location } from '@/state/global/types';
import type { StoreInfo } from '@/state/settings/types';

interface Rights {
  view?: boolean;
  manage?: boolean;
}
/** What a member of staff may do, by area. The owner has none: the owner may do everything. */
export interface PermissionSet {
  orders?: Rights;
  products?: Rights;
  messaging?: Rights;
  analytics?: { view?: boolean };
}

/** What every way of signing in is answered with. */
export interface AuthSession {
  access_token: string;
  /** In seconds, counted from the answer. */
  expires_in: number;
  permissions?: PermissionSet | null;
  logged_in_location?: Location;
  assigned_locations?: Location[];
  store?: StoreInfo;
}

/** The answer for a Google account that nobody has registered with yet: what a registration can go on from. */
interface GoogleNewcomer {
  /** The path of the registration request, with the query that authorises it. */
  'register-link': string;
  email: string;
  first_name: string;
  surname: string;
}

/** Which of the two it is shows only in its fields; it may also be neither. */
export type SignInAnswer = Partial<AuthSession> & Partial<GoogleNewcomer>;

/** What the steps of a registration have collected so far. It is kept on the device, so the password is no part of it. */
export interface PendingRegistration {
  first_name?: string;
  surname?: string;
  email?: string;
  phone?: string;
  hear_about_zavlo?: string;
  referral_code?: string;
  others?: string;
  referral?: string;
  checkMarketingComms?: boolean;
  /** The path of the registration request, with the query that authorises it. */
  register_link?: string;
}

/** The answer to a request for an e-mailed code. */
export interface OtpChallenge {
  /** The path that checks the code, with the query that belongs to it. */
  'submit-otp'?: string;
}

export interface AuthState {
  /** Null while nobody is signed in. */
  idToken: string | null;
  /** The instant at which the token expires: a date, after a restart its text. */
  expiresIn: Date | string | null;
  permissions: PermissionSet | null;
  tempRegistrationData: PendingRegistration | null;
  otpData: OtpChallenge | null;
}

declare module '@/state/rootState' {
  interface RootState {
    auth: AuthState;
  }
}
