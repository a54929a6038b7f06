import { useRef, useState } from 'react';
import { endOfDeed, isDoublePress, type Deed } from '@/utils/deeds';
import { areObjectsEqual } from '@/utils/object';
import { showAlert, toasts } from './feedback';
import { sendChange, tellProblem, type Problem } from './rest';

export interface ChangeOptions<Input, Answer> {
  send: (input: Input) => Promise<Answer>;
  /** Where the back end marks in a way of its own that it was done. */
  isDone?: (answer: Answer) => boolean;
  handleDone?: (answer: Answer, input: Input) => unknown;
  /** What failed, as in "The order could not be cancelled". */
  failed?: string;
  /** Hears of every failure before the merchant does, also of one that is told in general: to count it, or to close what sent it. */
  handleFailed?: (problem: Problem) => void;
  /** In place of the general message. True says that it was for this to tell. */
  handleProblem?: (problem: Problem, input: Input) => boolean | void;
  /** Loads again whatever shows the record, which is not as the screen has it: the answer was lost, or somebody else has deleted the record. */
  reload?: () => unknown;
  /** For a form, which stays with what was typed: loaded again, a record that somebody else has deleted would close it. */
  isForm?: boolean;
  /** For a deletion: what somebody else has deleted counts as done. `handleDone` hears of it without an answer. */
  isDeletion?: boolean;
  /**
   * For what costs money or reaches customers, and so must never be done twice: after a lost answer the merchant reads that it may have
   * been done, and nothing can be sent again before `reload` has ended. A change of several requests, of which only some are so, is asked
   * after the failure.
   */
  isOnce?: boolean | (() => boolean);
  /**
   * For something new, which a second try would make twice: looks whether it was made though its answer was lost, and gives that answer. It is
   * asked at once, and again before the next try.
   */
  findMade?: (input: Input) => Promise<Answer | undefined>;
}

const unsure = {
  title: 'Please check first',
  desc: 'No answer came from your store, so this may have been done already. See how things stand before you try again.',
};
const madeBefore = { title: 'Done already', desc: 'Your first try had reached your store. What you have changed since then is not part of it.' };

/**
 * Sends a change when `run` is called, one at a time: a second call meanwhile does nothing, nor does the same one in the moment after it,
 * which is the second half of a double tap. `run` gives whether it was done.
 */
export function useChange<Input = void, Answer = unknown>(options: ChangeOptions<Input, Answer>) {
  const { send, isDone, handleDone, failed, handleFailed, handleProblem, reload, isForm = false, isDeletion = false, isOnce = false, findMade } = options;
  const isRunning = useRef(false);
  const last = useRef<{ input: Input; deed: Deed }>(undefined);
  /** What was sent while nobody knows whether it was made. */
  const doubted = useRef<{ input: Input }>(undefined);
  const [isBusy, setBusy] = useState(false);

  const sendOnce = async (input: Input) => {
    const made = doubted.current && (await findMade?.(doubted.current.input));
    if (made !== undefined) return made;
    doubted.current = undefined;
    return send(input);
  };
  const finish = async (answer: Answer, input: Input) => {
    const earlier = doubted.current;
    doubted.current = undefined;
    // Why the last try seemed to fail must not lie over its success.
    if (earlier) toasts.clear();
    if (earlier && !areObjectsEqual(earlier.input, input)) showAlert(madeBefore);
    await handleDone?.(answer, (earlier ?? { input }).input);
    return true;
  };

  const run = async (input: Input): Promise<boolean> => {
    const isRepeated = isDoublePress(last.current?.deed) && areObjectsEqual(last.current?.input, input);
    if (isRunning.current || isRepeated) return false;
    isRunning.current = true;
    setBusy(true);
    try {
      const { answer, problem } = await sendChange(() => sendOnce(input), isDone);
      const isGone = problem?.kind === 'gone';
      if (!problem || (isDeletion && isGone)) return await finish(answer as Answer, input);
      if (problem.isUnsure && findMade) {
        doubted.current ??= { input };
        const made = await findMade(doubted.current.input).catch(() => undefined);
        if (made !== undefined) return await finish(made, input);
      }
      handleFailed?.(problem);
      const reloaded = problem.isUnsure || (isGone && !isForm) ? Promise.resolve(reload?.()).catch(() => {}) : undefined;
      if (problem.isUnsure && (typeof isOnce === 'function' ? isOnce() : isOnce)) {
        await reloaded;
        // The word of a lost connection would lie over it, and asks to try again.
        toasts.clear();
        showAlert(unsure);
      } else if (handleProblem?.(problem, input) !== true) tellProblem(problem, failed);
      return false;
    } finally {
      isRunning.current = false;
      last.current = { input, deed: endOfDeed() };
      setBusy(false);
    }
  };
  return { run, isBusy };
}
