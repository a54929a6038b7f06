export interface AuthState {
  idToken: string | null;
  expiresIn: Date | string | null;
  permissions: object | null;
  tempRegistrationData: object | null;
  otpData: object | null;
}

declare module '@/state/rootState' {
  interface RootState { auth: AuthState }
}
