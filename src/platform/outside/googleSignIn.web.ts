/*
 * Plays the account choice without Google: every call is recorded, and signing in succeeds with a
 * fixed account unless another outcome was answered.
 */
import type { GoogleAccount, GoogleSignInService } from './googleSignIn';
import { outside } from './standIn';

/** The account that is chosen unless `outside.answer('googleSignIn.signIn', …)` names another outcome. */
const standing: GoogleAccount = { serverAuthCode: 'google-account' };

export const googleSignIn: GoogleSignInService = {
  configure: () => {
    outside.record('googleSignIn', 'configure');
  },
  // Only null or undefined falls back, so 'cancelled' and 'unavailable' come through.
  signIn: async () => (outside.record('googleSignIn', 'signIn') ?? standing) as GoogleAccount,
  revokeAccess: async () => {
    outside.record('googleSignIn', 'revokeAccess');
  },
  signOut: async () => {
    outside.record('googleSignIn', 'signOut');
  },
};
