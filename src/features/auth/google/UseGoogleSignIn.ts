import { useState } from 'react';
import { googleSignIn } from '@/platform/outside/googleSignIn';
import { tellReason } from '../logic/tellRefusal';

/**
 * Signing in with Google, for a screen with a button for it. `onSuccess` gets the code by which the back end learns the account;
 * the screen stays busy until it says that the back end has answered.
 */
export function UseGoogleSignIn(onSuccess: (account: { serverAuthCode: string }) => unknown) {
  const [registeringWithGoogle, setRegisteringWithGoogle] = useState(false);
  const registerWithGoogle = async () => {
    setRegisteringWithGoogle(true);
    try {
      const account = await googleSignIn.signIn();
      if (typeof account === 'object') {
        const { serverAuthCode } = account;
        if (!serverAuthCode) throw new Error('Google gave no code for the back end');
        onSuccess({ serverAuthCode });
        return;
      }
      if (account === 'unavailable') tellReason('Google Play Services is not available or outdated.');
    } catch {
      tellReason('An unexpected error occurred');
    }
    setRegisteringWithGoogle(false);
  };
  return { registeringWithGoogle, registerWithGoogle, setRegisteringWithGoogle };
}
