import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { ShowFlashMessage } from '@/services/feedback';
import { handleClientError } from '@/services/rest';

export const showUnknownFailure = () => ShowFlashMessage({ message: 'Error occurred', description: 'An unknown error occurred', type: 'danger' });

/**
 * Presents a failure on the way of signing in. One without words of the back end, such as a page of some server in between, would
 * otherwise pass in silence, as if the button had done nothing.
 */
export async function showFailure(failure: unknown) {
  const hasWords = failure === NETWORK_ERROR_HANDLED
    || await Promise.resolve(failure as Response).then((answer) => answer.clone().json()).then(() => true, () => false);
  if (hasWords) await handleClientError(failure);
  else showUnknownFailure();
}
