import { useState } from 'react';
import { openAuthSession } from '@/platform/authSession';
import { googleClient } from '@/platform/googleClient';
import { getRandomInteger } from '@/utils/money';
import { googleAuthAddress, isAllowed } from '../logic/googleAuthorisation';

/** Asks Google for the permission to manage business profiles. `ask` gives whether the merchant has granted it. */
export function useGoogleAuthorisation() {
  const [client] = useState(googleClient);
  return {
    isReady: client.id !== '',
    ask: async () => {
      const state = String(getRandomInteger(1e8, 1e9));
      return isAllowed(await openAuthSession(googleAuthAddress(client, state), client.comesBackTo).catch(() => undefined), state);
    },
  };
}
