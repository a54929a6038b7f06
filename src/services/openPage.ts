import { openExternally } from '@/platform/browser';
import { ShowFlashMessage } from './feedback';

/** Opens an address in the browser, or in whatever app it is for, and says so when nothing does. One that isn't set can't be opened either. */
export async function openPage(url: string | undefined): Promise<void> {
  if (!url || !(await openExternally(url))) ShowFlashMessage({ type: 'warning', message: 'Oops...', description: 'Unable to open url' });
}
