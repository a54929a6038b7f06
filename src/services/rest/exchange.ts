import { session } from '../session';

/** An answer with its whole body, or the reason why none came. */
export type Outcome = { response: Response; text: string } | { response?: undefined; failure: unknown };

async function send(url: string, init: RequestInit): Promise<Outcome> {
  try {
    const response = await fetch(url, init);
    // A browser's fetch doesn't wait for the body, so an answer may still break off here. Of a refused one a copy is read:
    // the caller gets it with its body unread.
    const text = await (response.ok ? response : response.clone()).text();
    return { response, text };
  } catch (failure) {
    // Platforms name an aborted request differently; the caller's signal doesn't err.
    return { failure: init.signal?.aborted ? Object.assign(new Error('Given up'), { name: 'AbortError' }) : failure };
  }
}

/**
 * Sends a request for the session of this token and hands the outcome to `settle`. When another session is the current one by
 * then, or none, the promise never settles: no message, callback or record of the last account may reach the next.
 */
export async function exchange<Result>(
  idToken: string | null, url: string, init: RequestInit, settle: (outcome: Outcome) => Result | Promise<Result>,
): Promise<Result> {
  const outcome = await send(url, init);
  // Nothing may wait between this test and `settle`: of ten refused requests the first ends the session, and the others must see it.
  if (session().read().idToken !== idToken) return new Promise<never>(() => {});
  return settle(outcome);
}

/** The parsed text, `undefined` when it is not JSON. */
export function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
