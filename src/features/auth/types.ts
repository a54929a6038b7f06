interface Rights { view?: boolean; manage?: boolean }
/** What a member of staff may do, by area. The owner has none: the owner may do everything. */
export interface PermissionSet {
  orders?: Rights;
  products?: Rights;
  messaging?: Rights;
  analytics?: { view?: boolean };
}

export interface AuthState {
  idToken: string | null;
  /** The instant at which the token expires: a date, after a restart its text. */
  expiresIn: Date | string | null;
  permissions: PermissionSet | null;
  tempRegistrationData: object | null;
  otpData: object | null;
}

declare module '@/state/rootState' {
  interface RootState { auth: AuthState }
}
