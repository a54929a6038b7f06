import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';
import { env } from '@/platform/env';

/** The code by which the back end learns the account; or why there is none. */
export type GoogleAccount = { serverAuthCode: string | null } | 'cancelled' | 'unavailable';

export interface GoogleSignInService {
  configure: () => void;
  /** Lets the user choose an account. "unavailable": the phone's Google services are missing or too old, which the system has told. */
  signIn: () => Promise<GoogleAccount>;
  revokeAccess: () => Promise<void>;
  signOut: () => Promise<void>;
}

const isOn = env.WEB_CLIENT_ID !== '';
const givenUp: unknown[] = [statusCodes.SIGN_IN_CANCELLED, statusCodes.IN_PROGRESS];

export const googleSignIn: GoogleSignInService = {
  configure() {
    if (!isOn) return;
    GoogleSignin.configure({
      webClientId: env.WEB_CLIENT_ID,
      iosClientId: env.IOS_CLIENT_ID,
      scopes: ['email', 'profile', 'openid'],
      offlineAccess: true,
      forceCodeForRefreshToken: true,
      googleServicePlistPath: '',
      profileImageSize: 120,
    });
  },
  async signIn() {
    if (!isOn) return 'unavailable';
    try {
      await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
      const answer = await GoogleSignin.signIn();
      return answer.type === 'success' ? { serverAuthCode: answer.data.serverAuthCode } : 'cancelled';
    } catch (error) {
      if (isErrorWithCode(error) && givenUp.includes(error.code)) return 'cancelled';
      if (isErrorWithCode(error) && error.code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE) return 'unavailable';
      throw error;
    }
  },
  async revokeAccess() {
    if (isOn) await GoogleSignin.revokeAccess();
  },
  async signOut() {
    if (isOn) await GoogleSignin.signOut();
  },
};
