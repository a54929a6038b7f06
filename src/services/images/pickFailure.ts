import { Linking } from 'react-native';
import { ShowFlashMessage } from '@/services/feedback';

const SETTINGS_DELAY_MS = 1000;
const CANCELLED = 'E_PICKER_CANCELLED';

function reasonFor(failure: unknown) {
  const { code, message } = (failure ?? {}) as { code?: string; message?: string };
  return code ?? message ?? '';
}

/** Says why no photo came. */
export function showPickFailure(failure: unknown, limit?: number) {
  const reason = reasonFor(failure);
  const texts: Record<string, string | undefined> = {
    INVALID_IMAGE_SIZE: `file size is more than ${limit} MB`,
    INVALID_IMAGE_TYPE: 'invalid image type',
    E_NO_LIBRARY_PERMISSION: 'You need to grant Zavlo access to your photos.',
    [CANCELLED]: 'You cancelled the file upload',
  };
  ShowFlashMessage({ message: texts[reason] ?? 'file upload failed', type: 'danger', icon: 'danger' });
  // Time enough to read why.
  if (reason === 'E_NO_LIBRARY_PERMISSION')
    setTimeout(() => {
      void Linking.openSettings();
    }, SETTINGS_DELAY_MS);
}

/** Passes a failure on and says why, unless the user has backed out: that needs no word. */
export function showUnlessCancelled(failure: unknown): never {
  if (reasonFor(failure) !== CANCELLED) showPickFailure(failure);
  throw failure;
}
