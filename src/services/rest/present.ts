import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { textOf } from '@/utils/answer';
import { ShowFlashMessage } from '../feedback';

type Json = Record<string, unknown>;

const fieldsOf = (value: unknown): Json => (typeof value === 'object' && value !== null ? value as Json : {});

const showFailure = (message: string, description = '') => ShowFlashMessage({ message, description, type: 'danger', icon: 'danger' });

/** What the back end says of each field, of a refusal that speaks of fields. It sends one text for a field, or a list of them. */
export function fieldTexts(failure: unknown): [name: string, texts: string[]][] {
  const { errors } = fieldsOf(fieldsOf(failure).data);
  // One without a text would leave its field silent: the refusal is then to be shown as a whole.
  return Object.entries(fieldsOf(errors)).map(([name, message]): [string, string[]] => [name, [message].flat().map(textOf).filter(Boolean)])
    .filter(([, texts]) => texts.length > 0);
}
export const fieldErrors = (failure: unknown): Record<string, string> =>
  Object.fromEntries(fieldTexts(failure).map(([name, texts]) => [name, texts.join(' ')]));

/** Refused requests of which the user has been told: their session had ended. */
export const toldAlready = new WeakSet<object>();

/** Presents a failure of `internalAPIResource` as a banner; gives the text shown, if there was one. */
export function handleError(error: unknown, message?: string): string | undefined {
  if (toldAlready.has(fieldsOf(error))) return undefined;
  const { data, status } = fieldsOf(error);
  const body = fieldsOf(data);
  if (typeof body.errors === 'object' && body.errors) {
    const description = Object.values(body.errors).map((entry) => `\n${Array.isArray(entry) ? entry.map(textOf).join(',') : textOf(entry)}`).join('');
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

/** Presents a refused request of `Request` as a banner; a failure that the client has already shown is left alone. */
export async function handleClientError(error: unknown): Promise<void> {
  if (error === NETWORK_ERROR_HANDLED) return;
  try {
    const { message, data } = fieldsOf(await (error as Response).json());
    ShowFlashMessage({ message: 'Error occurred', description: textOf(message) || textOf(data) || 'An unknown error occurred', type: 'danger' });
  } catch {
    // No answer at all, or a page of the server: nothing in it is meant for the user.
  }
}
