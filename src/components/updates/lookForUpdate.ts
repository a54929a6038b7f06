import { updates } from '@/platform/outside/updates';
import { showToast } from '@/services/feedback';
import { reportChecked, reportCheckFailed, UPDATE_FAILED } from './events';

/** A check that the user asked for: it offers the update, or says that there is none. */
export async function lookForUpdate(offer: () => void): Promise<void> {
  try {
    const update = await updates.check();
    reportChecked();
    if (update) offer();
    else showToast('There are no new updates available at this time.');
  } catch (error) {
    reportCheckFailed(error);
    showToast(UPDATE_FAILED);
  }
}
