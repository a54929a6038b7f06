import { ROUTES } from '@/constants/routes';
import type { RootState } from '@/state/rootState';
import { extractUrlParams } from '@/utils/url';

type LinkParams = Record<string, string | undefined>;

/** What has become of the staff invitation that a link brought, since the app was started. */
interface Invitation {
  /** An invitation was seen; whoever was signed in has been signed out for it. */
  isSeen: boolean;
  /** Somebody signed in after that. From then on no invitation counts until the app is started again. */
  isUsed: boolean;
  /** The parameters of the one that waits to be accepted. */
  pending: LinkParams | null;
}

export const noInvitation: Invitation = { isSeen: false, isUsed: false, pending: null };

/** What an incoming link and the session make of the invitation; `mustSignOut` when the present user has to go first. */
export function followInvitation(before: Invitation, link: string | null, isSignedIn: boolean): { invitation: Invitation; mustSignOut: boolean } {
  const params = link ? extractUrlParams(link) : false;
  if (!params || params.action !== 'VerifyStaff' || before.isUsed) return { invitation: { ...before, pending: null }, mustSignOut: false };
  if (isSignedIn && before.isSeen) return { invitation: { isSeen: true, isUsed: true, pending: null }, mustSignOut: false };
  return { invitation: { isSeen: true, isUsed: false, pending: params }, mustSignOut: isSignedIn };
}

export interface SessionFacts {
  idToken: string | null;
  deletedAt: string | null | undefined;
  storeSetupStatus: number;
}

export const getSession = ({ auth, settings, global }: RootState): SessionFacts => ({
  idToken: auth.idToken,
  deletedAt: settings.account?.deleted_at,
  storeSetupStatus: global.storeSetupStatus,
});

/** The one screen that the root shows. Signing in and out, a deactivation and the end of the store's set-up change it, no navigation does. */
export function chooseScreen({ idToken, deletedAt, storeSetupStatus }: SessionFacts, pending: LinkParams | null) {
  if (idToken === null) return pending ? ROUTES.VERIFY_STAFF : ROUTES.AUTH;
  if (deletedAt) return ROUTES.DELETE_ACCOUNT_SUCCESS;
  return storeSetupStatus ? ROUTES.MAIN_TABS_CONTAINER : ROUTES.STORE_SETUP_HOME;
}
