import { problemOf } from '@/services/rest';
import type { SignInAnswer } from '../types';

/**
 * For an account of which nobody knows whether it was made, as the answer was lost: its password signs in if it was. Gives nothing where
 * the back end doesn't know it.
 */
export async function sessionIfMade(signingIn: Promise<SignInAnswer | undefined | false>): Promise<SignInAnswer | undefined> {
  const answer = await signingIn.catch((failure: unknown) => {
    if (problemOf(failure).isUnsure) throw failure;
  });
  return answer && answer.access_token ? answer : undefined;
}
