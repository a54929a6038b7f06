import { ShowFlashMessage } from './feedback';
import { inTurn, type Subject } from './recordChanges';
import { neededFirst, watchSession } from './rest';

/** Seconds before each look: most payments are booked during the first, and what is paid for can't be bought meanwhile. */
const SOON = [0, 2, 4];
const LATER = [10, 20, 40];

/**
 * Looks for a payment after the gateway's page was left. The gateway may book it seconds later, and whoever still sees the old price would pay
 * again. `hasCome` loads what shows the payment; `subject` is what was to be bought, and has the same key as the `useChange` that sells it.
 * Whoever sells it looks once more before, by `isPaidByNow`.
 */
export async function awaitPayment(subject: Subject, hasCome: () => Promise<boolean>): Promise<boolean> {
  const hasSessionEnded = watchSession();
  const look = async (pauses: readonly number[]) => {
    for (const pause of pauses) {
      await new Promise((resolve) => {
        setTimeout(resolve, pause * 1000);
      });
      if (hasSessionEnded()) return false;
      if (await hasCome().catch(() => false)) return true;
    }
    return false;
  };
  return (await inTurn(subject.key, () => look(SOON))) || look(LATER);
}

/** Asked before something is sold, in the turn of its subject. If that can't be found out, nothing is sold: it ends the change as one that was not sent. */
export const isPaidByNow = (hasCome: () => Promise<boolean>): Promise<boolean> => neededFirst(hasCome());

/** For whoever has left before the gateway's page could open: what began the payment would read as if it were done. */
export const tellUnpaid = () => ShowFlashMessage({ message: 'Nothing was paid yet', type: 'info', icon: 'info' });
