import { useChange } from '@/services/useChange';
import { answerTo } from '../logic/answerTo';
import { useWhileShown } from '../logic/useWhileShown';
import { serverGoogleAuthCallback } from '../state/actions';
import type { SignInAnswer } from '../types';
import { UseGoogleSignIn } from './UseGoogleSignIn';

/** Has the merchant choose a Google account, and hands on what the back end knows of it. */
export function useGoogleAccount(readAnswer: (answer: SignInAnswer) => void) {
  // Whoever has left the page meanwhile is not to be signed in after all.
  const whileShown = useWhileShown();
  const { run: sendCode } = useChange({
    send: (code: string) => answerTo<SignInAnswer | undefined>((callback) => serverGoogleAuthCallback({ code }, callback)),
    handleDone: whileShown((answer) => readAnswer(answer || {})),
  });
  const { registeringWithGoogle, registerWithGoogle, setRegisteringWithGoogle } = UseGoogleSignIn(onGoogleRegisterSuccess);

  async function onGoogleRegisterSuccess({ serverAuthCode }: { serverAuthCode: string }) {
    await sendCode(serverAuthCode);
    setRegisteringWithGoogle(false);
  }
  return { registeringWithGoogle, registerWithGoogle };
}
