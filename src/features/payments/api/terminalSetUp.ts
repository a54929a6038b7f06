import { problemOf } from '@/services/rest';
import { getStoreTerminals } from './requests';

const hasTerminal = async () => ((await getStoreTerminals()).data ?? []).length > 0;

/**
 * Sends what gives the shop its terminal. Where the answer is lost the terminal may be there already: then it counts as done, without an
 * answer, and as long as nobody can tell, nothing is sent a second time.
 */
export function terminalSetUp<Input, Answer>(send: (input: Input) => Promise<Answer>) {
  let isUnsure = false;
  return async (input: Input): Promise<Answer | undefined> => {
    if (isUnsure && await hasTerminal()) return undefined;
    try {
      return await send(input);
    } catch (failure) {
      isUnsure = problemOf(failure).isUnsure;
      if (isUnsure && await hasTerminal().catch(() => false)) return undefined;
      throw failure;
    }
  };
}
