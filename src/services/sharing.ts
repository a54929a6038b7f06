import { NETWORK_ERROR_HANDLED } from '@/constants/values';
import { copy } from '@/platform/clipboard';
import { share } from '@/platform/share';
import { showToast } from './feedback';

/** Puts a text on the clipboard and says so with `message`. */
export async function copyToClipboard(text: string, message: string): Promise<void> {
  const isCopied = await copy(text).then(
    () => true,
    () => false,
  );
  showToast(isCopied ? message : 'Could not copy. Please try again');
}

/** Offers a text to the phone's other apps and ends when the share sheet closes. Without such a sheet the text is copied. */
export async function shareText(message: string): Promise<void> {
  try {
    if (!(await share(message))) await copyToClipboard(message, 'Copied to your clipboard');
  } catch (error) {
    if (error !== NETWORK_ERROR_HANDLED) showToast((error as Error).message);
  }
}
