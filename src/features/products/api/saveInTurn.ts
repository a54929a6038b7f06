import { onSignOut } from '@/state/signOut';

/** The last save of each product that is still under way. */
const last = new Map<number, Promise<unknown>>();
// An answer to an earlier session never comes.
onSignOut(() => last.clear());

/** What a save has changed is kept a moment after its answer. */
const untilKept = () => new Promise((resolve) => { setTimeout(resolve); });

/**
 * Saves a product once its last save has ended, also one begun on another screen. A save sends back what it doesn't change: made before that
 * answer, it would bring back an old price, or a variation that was just deleted, without its stock.
 */
export function saveInTurn<Answer>(id: number, save: () => Promise<Answer>): Promise<Answer> {
  const mine = last.get(id)?.then(save) ?? save();
  const end = mine.then(untilKept, untilKept).then(() => { if (last.get(id) === end) last.delete(id); });
  last.set(id, end);
  return mine;
}
