import { NETWORK_ERROR_HANDLED, REQUEST_ABORT_ERROR_HANDLED } from '@/constants/values';
import { isRecord, isRefusal, saysNo, saysYes, textOf } from '@/utils/answer';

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
   * - "unsent": nothing was sent, since what it rests on could not be loaded
   */
  kind: 'told' | 'aborted' | 'unanswered' | 'gone' | 'refused' | 'undone' | 'broken' | 'unsent';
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

/** What kept a change from being sent, as the load of what it rests on. */
export class NotSent {
  constructor(readonly cause: unknown) {}
}
/** Of what a change rests on: if that can't be loaded, the change ends as one that was not sent. */
export const neededFirst = <Loaded>(load: Promise<Loaded>): Promise<Loaded> => load.catch((cause: unknown) => Promise.reject(new NotSent(cause)));

/** Refused requests of which the user has been told: their session had ended. */
export const toldAlready = new WeakSet<object>();

const fieldsOf = (value: unknown) => (isRecord(value) ? value : {});

/** What the back end says of each field, of a refusal that speaks of fields. It sends one text for a field, or a list of them. */
function fieldTexts(failure: unknown): [name: string, texts: string[]][] {
  const { errors } = fieldsOf(fieldsOf(failure).data);
  // One without a text would leave its field silent: the refusal is then to be shown as a whole.
  return Object.entries(fieldsOf(errors))
    .map(([name, message]): [string, string[]] => [name, [message].flat().map(textOf).filter(Boolean)])
    .filter(([, texts]) => texts.length > 0);
}
export const fieldErrors = (failure: unknown): Record<string, string> =>
  Object.fromEntries(fieldTexts(failure).map(([name, texts]) => [name, texts.join(' ')]));

const problem = (kind: Problem['kind'], isUnsure: boolean, more: Partial<Problem> = {}): Problem => ({
  kind,
  text: '',
  fields: {},
  summary: '',
  isUnsure,
  ...more,
});

function kindOf(status: number): Problem['kind'] {
  if (status === 408) return 'unanswered';
  if (status === 404 || status === 410) return 'gone';
  return status >= 400 && status < 500 ? 'refused' : 'broken';
}

/** Reads a rejection of either client, or an answer that came through with a refusal in it. */
export function problemOf(failure: unknown): Problem {
  if (failure instanceof NotSent) {
    const { kind, status } = problemOf(failure.cause);
    // A load that fails may be silent, so this is always told.
    return problem(kind === 'gone' || kind === 'aborted' ? kind : 'unsent', false, { status });
  }
  // `false` stands for a session that had expired before anything was sent.
  if (failure === false || (isRecord(failure) && toldAlready.has(failure))) return problem('told', false);
  if (failure === NETWORK_ERROR_HANDLED) return problem('told', true);
  if (failure === REQUEST_ABORT_ERROR_HANDLED || (failure instanceof Error && failure.name === 'AbortError')) return problem('aborted', true);
  if (failure === undefined || failure === null) return problem('unanswered', true);
  if (!isRecord(failure) || failure instanceof Error) return problem('broken', true);

  const isAnswer = !('headers' in failure);
  const body = fieldsOf(isAnswer ? failure : (bodyOfRefusal.get(failure) ?? failure.data));
  const said = {
    text: textOf(body.message) || textOf(body.error) || textOf(body.data),
    fields: fieldErrors({ data: body }),
    summary: fieldTexts({ data: body })
      .map(([, [first]]) => first)
      .join('\n'),
  };
  if (isAnswer && isRefusal(failure)) return problem('refused', false, said);
  // "Campaign queued successfully", without the campaign: its own text would read as the reason why it was not.
  if (isAnswer && saysYes(body)) return problem('undone', true, { text: 'Your store says that this was done. Please check before you try again.' });
  if (isAnswer) return problem('undone', !saysNo(body) && !said.text && Object.keys(said.fields).length === 0, said);
  const status = Number(failure.status);
  const kind = kindOf(status);
  return problem(kind, kind === 'unanswered' || kind === 'broken', { ...said, status });
}
