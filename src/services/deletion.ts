import { hasSucceeded } from '@/utils/answer';
import { sendChange, type Problem, type RequestAnswer } from './rest';

interface DeletionOptions {
  send: (id: number) => Promise<RequestAnswer<{ success?: boolean }>>;
  /** Takes a deleted record from where the app keeps it. */
  forget: (id: number) => void;
  /** Loads again what shows it: after a lost answer nobody knows whether it is still there. */
  reload: () => void;
}

/**
 * Deletes records of one kind: `const removeTax = deletionOf({ send: deleteTax, forget: forgetDeletedTax, reload: refreshTaxes })`. It gives
 * what kept a record from being deleted; one that somebody else has deleted counts as done.
 */
export const deletionOf =
  ({ send, forget, reload }: DeletionOptions) =>
  async (id: number): Promise<Problem | undefined> => {
    const { problem } = await sendChange(() => send(id), hasSucceeded);
    if (!problem || problem.kind === 'gone') {
      forget(id);
      return undefined;
    }
    if (problem.isUnsure) reload();
    return problem;
  };
