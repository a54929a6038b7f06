import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { isRecord, textOf } from '@/utils/answer';
import { capitalizeWord } from '@/utils/text';
import { showAlert, ShowFlashMessage } from '../feedback';
import { problemOf, toldAlready, type Problem } from './problem';

const reasons: Partial<Record<Problem['kind'], string>> = {
  unanswered: 'Please check your network connection and try again',
  gone: 'It may have been deleted meanwhile',
  broken: 'Please try again later',
  unsent: 'What it rests on could not be loaded, so nothing was changed. Please check your network connection and try again',
};

/** "addresses.0.zip" as the merchant calls it: "Zip". */
const fieldTitle = (field: string) => capitalizeWord((field.split('.').findLast((part) => !/^\d*$/.test(part)) ?? field).replaceAll('_', ' '));

/** What the back end says of fields, each named unless the text itself does so. */
const tellFields = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([field, text]) => (text.toLowerCase().includes(fieldTitle(field).toLowerCase()) ? text : `${fieldTitle(field)}: ${text}`))
    .join('\n');

/** Why, in the back end's own words where it gave any. */
export const reasonOf = ({ kind, text, fields }: Problem, otherwise = reasons[kind] ?? 'Please try again') =>
  (kind === 'gone' ? '' : tellFields(fields) || text) || otherwise;

/** What the app says of a failure, with the back end's own reason below it where it gave one. */
export const withReason = (text: string, problem: Problem) => [text, reasonOf(problem, '')].filter(Boolean).join('\n');

const isSilent = ({ kind }: Problem) => kind === 'told' || kind === 'aborted';

/**
 * Tells the merchant what went wrong, unless it was told already, in the back end's own words where it gave any. `what` says what
 * failed, as in "The customer could not be deleted": the back end's "Not found." alone says nothing. `otherwise` stands where it gave no words.
 */
export function tellProblem(problem: Problem, what = 'An error occurred', otherwise?: string): void {
  if (!isSilent(problem)) ShowFlashMessage({ message: what, description: reasonOf(problem, otherwise), type: 'danger', icon: 'danger' });
}

/**
 * The same for forms that tell it in a dialog and first in the app's words, as their `handleProblem`. What the back end says of fields stands
 * at them. `what` says what was not done, as in "Adding expense failed"; `handleGone` closes the form of a record that somebody else deleted.
 */
export function alertProblem(problem: Problem, what?: string, handleGone?: () => void): boolean {
  if (Object.keys(problem.fields).length > 0) return false;
  if (problem.kind === 'gone' && handleGone) handleGone();
  else if (problem.kind === 'undone' && what) showAlert({ title: 'Action Failed', desc: withReason(`${what}. Please try again`, problem) });
  else if (!isSilent(problem)) showAlert({ title: 'An error occurred', desc: withReason('Please try again', problem) });
  return true;
}

const showFailure = (message: string, description = '') => ShowFlashMessage({ message, description, type: 'danger', icon: 'danger' });
const fieldsOf = (value: unknown) => (isRecord(value) ? value : {});

/** Presents a failure of `internalAPIResource` as a banner; gives the text shown, if there was one. What the client has said already stays as it is. */
export function handleError(error: unknown, message?: string): string | undefined {
  if (error === NETWORK_ERROR_HANDLED || toldAlready.has(fieldsOf(error))) return undefined;
  const { data, status } = fieldsOf(error);
  const body = fieldsOf(data);
  if (typeof body.errors === 'object' && body.errors) {
    const description = Object.values(body.errors)
      .map((entry) => `\n${Array.isArray(entry) ? entry.map(textOf).join(',') : textOf(entry)}`)
      .join('');
    showFailure(message ?? 'Validation Error', description);
    return description;
  }
  if (textOf(body.error)) {
    showFailure(textOf(body.error));
    return undefined;
  }
  if (textOf(body.message)) {
    showFailure(textOf(body.message), message);
    return textOf(body.message);
  }
  if (status === 408) {
    showFailure('Request timed out.', 'Request timed out. Please try again later.');
    return undefined;
  }
  showFailure('An error occurred', message);
  return '';
}

/** Presents a failure of `Request` as a banner. Nothing uses it so far: `tellProblem` says what failed, too. */
export function handleClientError(failure: unknown): void {
  const problem = problemOf(failure);
  if (!isSilent(problem)) ShowFlashMessage({ message: 'Error occurred', description: problem.text || 'An unknown error occurred', type: 'danger' });
}
