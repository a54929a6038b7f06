import { onSignOut } from './signOut';

/** The last save of each record that is still under way: of a product by its id, of others by a name. */
const last = new Map<number | string, Promise<unknown>>();
// An answer to an earlier session never comes.
onSignOut(() => last.clear());

/** What a save has changed is kept a moment after its answer. */
const untilKept = () =>
  new Promise((resolve) => {
    setTimeout(resolve);
  });

/**
 * Saves a record once its last save has ended, also one begun on another screen or on one that was left meanwhile. Side by side, the older could
 * come last and win. And a save sends back what it doesn't change: made before that answer, it would bring back a product's old price, or a
 * variation that was just deleted, without its stock.
 */
export function saveInTurn<Answer>(id: number | string, save: () => Promise<Answer>): Promise<Answer> {
  const mine = last.get(id)?.then(save) ?? save();
  const end = mine.then(untilKept, untilKept).then(() => {
    if (last.get(id) === end) last.delete(id);
  });
  last.set(id, end);
  return mine;
}
