import { problemOf } from './rest';

/**
 * For the `send` of a deletion: after a lost answer it looks for the record by `look`, and where that is gone it ends as if somebody else had deleted
 * it. Without that the merchant would read that it could not be deleted, and then, from its page, that it no longer exists.
 */
export const lookIfLost = <Answer>(deletion: Promise<Answer>, look: () => Promise<unknown>): Promise<Answer> =>
  deletion.catch(async (failure: unknown) => {
    if (problemOf(failure).isUnsure)
      await look().catch((missing: unknown) => {
        if (problemOf(missing).kind === 'gone') throw missing;
      });
    throw failure;
  });
