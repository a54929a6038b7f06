import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { ROUTES } from '@/constants/routes';
import { noteFollowed, wasFollowed } from '@/platform/followed';
import { onLink } from '@/platform/outside/links';
import { logout } from '@/state/global/actions';
import { useAppSelector, type RootState } from '@/state/rootState';
import { openRoute } from '../core/navigate';
import { onceLeft } from '../core/question';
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
    const isSignedInNow = () => store.getState().auth.idToken !== null;
    const follow = () => {
      const isSignedIn = isSignedInNow();
      wasSignedIn = isSignedIn;
      const next = followInvitation(invitation, link, isSignedIn);
      if (link && invitation.pending && next.invitation.isUsed) noteFollowed('accepted-invitation', link);
      invitation = next.invitation;
      if (link && invitation.pending) noteFollowed('followed-invitation', link);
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
      onLink((incoming, isFirst) => {
        if (wasFollowed('accepted-invitation', incoming)) return;
        const take = () => {
          link = incoming;
          follow();
        };
        if (!followInvitation(invitation, incoming, isSignedInNow()).mustSignOut) take();
        else if (!isFirst || !wasFollowed('followed-invitation', incoming)) {
          // Nobody is signed out over changes without a question.
          openRoute(ROUTES.MAIN_TABS);
          onceLeft(take);
        }
      }),
      store.subscribe(() => {
        if (link && wasSignedIn !== isSignedInNow()) follow();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [store]);

  const route = useAppSelector((state) => chooseScreen(getSession(state), pending));
  return { route, params: route === ROUTES.VERIFY_STAFF ? pending : null, leaveInvitation: () => forget.current() };
}
