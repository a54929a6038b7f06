/**
 * What the REST clients need of the signed-in session. The store lies above them, so it registers itself here.
 */
interface SessionStore {
  /** The token and the instant at which it expires, as they are now. */
  read: () => { idToken: string | null; expiresIn: Date | string | null; userOnGoogleSignin: boolean; showsWalkthrough: boolean };
  endWalkthroughs: () => void;
  logout: () => void;
}

let current: SessionStore | undefined;

export const registerSession = (store: SessionStore) => {
  current = store;
};

export function session(): SessionStore {
  if (!current) throw new Error('The store has not registered its session yet');
  return current;
}
