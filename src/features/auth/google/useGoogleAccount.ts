import { dispatch } from '@/state/dispatch';
import { useWhileShown } from '../logic/useWhileShown';
import { serverGoogleAuthCallback } from '../state/actions';
import type { SignInAnswer } from '../types';
import { UseGoogleSignIn } from './UseGoogleSignIn';

/** Has the merchant choose a Google account, and hands on what the back end knows of it. A failure is shown by whoever met it. */
export function useGoogleAccount(readAnswer: (answer: SignInAnswer) => void) {
  // Whoever has left the page meanwhile is not to be signed in after all.
  const whileShown = useWhileShown();
  const { registeringWithGoogle, registerWithGoogle, setRegisteringWithGoogle } = UseGoogleSignIn(onGoogleRegisterSuccess);

  function onGoogleRegisterSuccess({ serverAuthCode }: { serverAuthCode: string }) {
    dispatch(
      serverGoogleAuthCallback(
        { code: serverAuthCode },
        whileShown((status, answer) => {
          setRegisteringWithGoogle(false);
          if (status === 'success') readAnswer((answer || {}) as SignInAnswer);
        }),
      ),
    );
  }
  return { registeringWithGoogle, registerWithGoogle };
}
