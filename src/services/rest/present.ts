import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { ShowFlashMessage } from '../feedback';

type Json = Record<string, unknown>;

/** The back end may send a record where a text belongs: only texts and numbers can be shown. */
const shown = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');
const fieldsOf = (value: unknown): Json => (typeof value === 'object' && value !== null ? value as Json : {});

const showFailure = (message: string, description = '') => ShowFlashMessage({ message, description, type: 'danger', icon: 'danger' });

/** Presents a failure of `internalAPIResource` as a banner; gives the text shown, if there was one. */
export function handleError(error: unknown, message?: string): string | undefined {
  const { data, status } = fieldsOf(error);
  const body = fieldsOf(data);
  if (typeof body.errors === 'object' && body.errors) {
    const description = Object.values(body.errors).map((entry) => `\n${Array.isArray(entry) ? entry.map(shown).join(',') : shown(entry)}`).join('');
    showFailure(message ?? 'Validation Error', description);
    return description;
  }
  if (shown(body.error)) {
    showFailure(shown(body.error));
    return undefined;
  }
  if (shown(body.message)) {
    showFailure(shown(body.message), message);
    return shown(body.message);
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
    ShowFlashMessage({ message: 'Error occurred', description: shown(message) || shown(data) || 'An unknown error occurred', type: 'danger' });
  } catch {
    // No answer at all, or a page of the server: nothing in it is meant for the user.
  }
}
