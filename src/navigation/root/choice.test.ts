/*
 * Tests the rules of choice.ts without a store or a screen. One table gives a session to
 * chooseScreen; the other sends series of links and sign-ins through followInvitation and looks at
 * what is left.
 */
import { chooseScreen, followInvitation, noInvitation, type SessionFacts } from './choice';

const shop: SessionFacts = { idToken: 'T', deletedAt: null, storeSetupStatus: 1 };
// The deactivated shop also has a set-up status of 0, which proves that the deactivation is looked
// at first. The last row shows that a session goes before an invitation.
test.each<[string, SessionFacts, boolean, string]>([
  ['signed out', { ...shop, idToken: null }, false, 'AUTH'],
  ['signed out with an invitation', { ...shop, idToken: null }, true, 'VERIFY_STAFF'],
  ['deactivated before the shop was set up', { ...shop, deletedAt: '2024-01-01', storeSetupStatus: 0 }, false, 'DELETE_ACCOUNT_SUCCESS'],
  ['not set up', { ...shop, storeSetupStatus: 0 }, false, 'STORE_SETUP_HOME'],
  ['an invitation beside a session', shop, true, 'MAIN_TABS_CONTAINER'],
])('%s', (_, session, hasInvitation, route) => {
  expect(chooseScreen(session, hasInvitation ? { token: 'x' } : null)).toBe(route);
});

const link = 'app://staff?action=VerifyStaff&token=x';
/** Plays the links and sign-ins one after the other; what is left waiting, and how many sign-outs that took. */
function play(...steps: [link: string | null, isSignedIn: boolean][]) {
  let invitation = noInvitation;
  let signOuts = 0;
  // Each step starts from the invitation that the one before left behind, as in the running app. A
  // sign-out is only counted, so the steps must state the new session themselves.
  for (const [incoming, isSignedIn] of steps) {
    const next = followInvitation(invitation, incoming, isSignedIn);
    invitation = next.invitation;
    if (next.mustSignOut) signOuts += 1;
  }
  return [invitation.pending?.token, signOuts];
}

// In the third row the sign-in uses the invitation up, so the same link brings nothing back after
// the user is signed out again.
test.each<[string, Parameters<typeof play>, [string | undefined, number]]>([
  ['waits while nobody is signed in', [[link, false]], ['x', 0]],
  [
    'signs the present user out, once',
    [
      [link, true],
      [link, false],
      [link, false],
    ],
    ['x', 1],
  ],
  [
    'is done with once somebody signed in',
    [
      [link, false],
      [link, true],
      [link, false],
    ],
    [undefined, 0],
  ],
  [
    'gives way to another link',
    [
      [link, false],
      ['app://x?action=Other', false],
    ],
    [undefined, 0],
  ],
  ['is told apart by its exact action', [[link.replace('Verify', 'verify'), true]], [undefined, 0]],
  [
    'may be followed by a newer one',
    [
      [link, false],
      [link.replace('=x', '=y'), false],
    ],
    ['y', 0],
  ],
])('an invitation %s', (_, steps, expected) => {
  expect(play(...steps)).toEqual(expected);
});
