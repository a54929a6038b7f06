import { googleSignIn } from '@/platform/outside/googleSignIn';
import { showToast, toasts } from '../feedback';
import { FEEDBACK_SESSION_EXPIRED } from '../feedbackTexts';
import { session } from '../session';

/** The hints of the first walk through the app go before the screens that they point at. */
const WALKTHROUGH_END_MS = 300;
let isEnding = false;

/** Withdraws the app's access to the Google account, so that the next sign-in can choose another. */
async function revokeGoogleAccess(): Promise<void> {
  await googleSignIn.revokeAccess().catch(() => {});
  await googleSignIn.signOut().catch(() => {});
}

/** At the user's own wish. The support chat and everything fetched forget them when the store does. */
export function signOut(): void {
  if (session().read().userOnGoogleSignin) void revokeGoogleAccess();
  session().logout();
}

/** Tells the user and signs out. Several requests may find out together: the user is told once. */
export function handleSessionExpired(): false {
  if (isEnding) return false;
  if (!toasts.items().some(({ content }) => content === FEEDBACK_SESSION_EXPIRED)) showToast(FEEDBACK_SESSION_EXPIRED);
  const { userOnGoogleSignin, showsWalkthrough } = session().read();
  if (userOnGoogleSignin) void revokeGoogleAccess();
  if (!showsWalkthrough) {
    session().logout();
    return false;
  }
  isEnding = true;
  session().endWalkthroughs();
  setTimeout(() => {
    isEnding = false;
    session().logout();
  }, WALKTHROUGH_END_MS);
  return false;
}

/** Gives a function that tells whether this moment's session has ended since: what failed by that was told by the sign-out. */
export function watchSession(): () => boolean {
  const { idToken } = session().read();
  return () => idToken !== null && (isEnding || session().read().idToken !== idToken);
}
