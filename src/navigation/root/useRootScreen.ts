import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ROUTES } from '@/constants/routes';
import { onLink } from '@/platform/outside/links';
import { logout } from '@/state/global/actions';
import { useAppSelector, type RootState } from '@/state/rootState';
import { noteAccepted, wasAccepted } from './acceptedInvitation';
import { chooseScreen, followInvitation, getSession, noInvitation } from './choice';

/** The screen that the root shows, with its parameters and the way out if it is the one for invitations. */
export function useRootScreen() {
  const store = useStore<RootState>();
  const [pending, setPending] = useState(noInvitation.pending);
  const forget = useRef(() => {});

  useEffect(() => {
    let invitation = noInvitation;
    let link: string | null = null;
    let wasSignedIn: boolean | undefined;
    // Reads the store itself: what the last drawing knew may be a sign-out behind.
    const follow = () => {
      const isSignedIn = store.getState().auth.idToken !== null;
      wasSignedIn = isSignedIn;
      const next = followInvitation(invitation, link, isSignedIn);
      if (link && invitation.pending && next.invitation.isUsed) noteAccepted(link);
      invitation = next.invitation;
      setPending(invitation.pending);
      if (next.mustSignOut) store.dispatch(logout());
    };
    // Not noted as accepted: the same link may be followed once more.
    forget.current = () => {
      link = null;
      invitation = noInvitation;
      setPending(null);
    };
    const stops = [
      onLink((incoming) => {
        if (wasAccepted(incoming)) return;
        link = incoming;
        follow();
      }),
      store.subscribe(() => {
        if (link && wasSignedIn !== (store.getState().auth.idToken !== null)) follow();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [store]);

  const route = useAppSelector((state) => chooseScreen(getSession(state), pending));
  return { route, params: route === ROUTES.VERIFY_STAFF ? pending : null, leaveInvitation: () => forget.current() };
}
