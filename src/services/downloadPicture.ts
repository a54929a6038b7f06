import { download, savePicture } from '@/platform/files';
import { showToast } from './feedback';

/** Puts a picture from the web into the phone's album. It lies on other servers, which must not see the session's token. */
export async function downloadPicture(url: string, name: string): Promise<void> {
  try {
    await savePicture(await download(url, name), 'Download');
    showToast('Downloaded successfully');
  } catch {
    // The button is still there to try again.
  }
}
