import { problemOf } from '@/services/rest';
import type { SignInAnswer } from '../types';

/** For whoever has changed something, be it the password, after a first try that had worked. */
export const FIRST_TRY_HOLDS = 'Your first try was saved, with the details and the password that you gave then.';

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
