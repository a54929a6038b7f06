import { download, savePicture } from '@/platform/files';
import { showToast } from '@/services/feedback';

/** Saves the picture of a payment to the phone's album. It lies with others, who are not to see the session's token. */
export async function saveProof(url: string): Promise<void> {
  try {
    await savePicture(await download(url, 'payment_proof.jpg'), 'Download');
    showToast('Downloaded successfully');
  } catch {
    // The picture is still there to look at, and the button to try again.
  }
}
