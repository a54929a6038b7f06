import { createContext } from 'react';

/** Puts the sign-in in the place of the invitation that a link brought. Only the root can do it: no navigation leads from one to the other. */
export const LeaveInvitation = createContext(() => {});
