import { NETWORK_ERROR_HANDLED, REQUEST_ABORT_ERROR_HANDLED } from '@/constants/values';
import { isRecord, isRefusal, textOf } from '@/utils/answer';
import { capitalizeWord } from '@/utils/text';
import { ShowFlashMessage } from '../feedback';
import { fieldErrors, fieldTexts, toldAlready } from './present';

/** What went wrong with a request, whichever client sent it. */
export interface Problem {
  /**
   * - "told": the merchant has read of it, or is to read nothing
   * - "aborted": given up by the app itself
   * - "unanswered": no answer came
   * - "gone": the back end doesn't know the record any more
   * - "refused": it understood and said no
   * - "undone": it answered as if all were well, but without what shows that it was done
   * - "broken": its answer can't be used
   */
  kind: 'told' | 'aborted' | 'unanswered' | 'gone' | 'refused' | 'undone' | 'broken';
  status?: number;
  /** The back end's own words; empty where it gave none. */
  text: string;
  /** What it says of single fields. */
  fields: Record<string, string>;
  /** The first thing it says of each of them, a line each: for a form whose fields are no longer in sight. */
  summary: string;
  /** Nobody knows whether the back end did what it was asked: an answer was lost, or tells nothing. */
  isUnsure: boolean;
}

/** What refused answers of `Request` hold: their callers get them unread. */
export const bodyOfRefusal = new WeakMap<object, unknown>();

const problem = (kind: Problem['kind'], isUnsure: boolean, more: Partial<Problem> = {}): Problem => ({ kind, text: '', fields: {}, summary: '', isUnsure, ...more });

function kindOf(status: number): Problem['kind'] {
  if (status === 408) return 'unanswered';
  if (status === 404 || status === 410) return 'gone';
  return status >= 400 && status < 500 ? 'refused' : 'broken';
}

/** Reads a rejection of either client, or an answer that came through with a refusal in it. */
export function problemOf(failure: unknown): Problem {
  // `false` stands for a session that had expired before anything was sent.
  if (failure === false || (isRecord(failure) && toldAlready.has(failure))) return problem('told', false);
  if (failure === NETWORK_ERROR_HANDLED) return problem('told', true);
  if (failure === REQUEST_ABORT_ERROR_HANDLED || (failure instanceof Error && failure.name === 'AbortError')) return problem('aborted', true);
  if (failure === undefined || failure === null) return problem('unanswered', true);
  if (!isRecord(failure) || failure instanceof Error) return problem('broken', true);

  const isAnswer = !('headers' in failure);
  const data = isAnswer ? failure : bodyOfRefusal.get(failure) ?? failure.data;
  const body = isRecord(data) ? data : {};
  const said = {
    text: textOf(body.message) || textOf(body.error), fields: fieldErrors({ data: body }),
    summary: fieldTexts({ data: body }).map(([, [first]]) => first).join('\n'),
  };
  if (isAnswer && isRefusal(failure)) return problem('refused', false, said);
  if (isAnswer) return problem('undone', body.success !== false && !said.text && Object.keys(said.fields).length === 0, said);
  const status = Number(failure.status);
  const kind = kindOf(status);
  return problem(kind, kind === 'unanswered' || kind === 'broken', { ...said, status });
}

const reasons: Partial<Record<Problem['kind'], string>> = {
  unanswered: 'Please check your network connection and try again',
  gone: 'It may have been deleted meanwhile',
  broken: 'Please try again later',
};

/** "addresses.0.zip" as the merchant calls it: "Zip". */
const fieldTitle = (field: string) => capitalizeWord((field.split('.').findLast((part) => !/^\d*$/.test(part)) ?? field).replaceAll('_', ' '));

/** What the back end says of fields, each named unless the text itself does so. */
const tellFields = (fields: Record<string, string>) => Object.entries(fields)
  .map(([field, text]) => (text.toLowerCase().includes(fieldTitle(field).toLowerCase()) ? text : `${fieldTitle(field)}: ${text}`))
  .join('\n');

/**
 * Tells the merchant what went wrong, unless it was told already, in the back end's own words where it gave any. `what` says what
 * failed, as in "The customer could not be deleted": the back end's "Not found." alone says nothing.
 */
export function tellProblem({ kind, text, fields }: Problem, what = 'An error occurred'): void {
  if (kind === 'told' || kind === 'aborted') return;
  const said = kind === 'gone' ? '' : tellFields(fields) || text;
  ShowFlashMessage({ message: what, description: said || reasons[kind] || 'Please try again', type: 'danger', icon: 'danger' });
}

const isAccepted = (answer: unknown) => answer !== false && !isRefusal(answer) && !(isRecord(answer) && answer.success === false);

/**
 * The one way to send a change. It never rejects: it ends with the answer or with the problem. `isDone` tells an answer that did it from
 * one that didn't, where the back end marks that in a way of its own.
 */
export async function sendChange<Answer>(
  send: () => Promise<Answer>, isDone: (answer: Answer) => boolean = isAccepted,
): Promise<{ answer: Answer; problem?: undefined } | { answer?: undefined; problem: Problem }> {
  try {
    const answer = await send();
    return isAccepted(answer) && isDone(answer) ? { answer } : { problem: problemOf(answer ?? {}) };
  } catch (failure) {
    return { problem: problemOf(failure) };
  }
}
