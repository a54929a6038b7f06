import { useChange } from '@/services/useChange';
import { reload } from '@/state/reload';
import { fetchStoreInfo } from '@/state/settings/actions';
import { migrateTheme } from './requests';

/** Moves the shop from its single template to the themes. */
export const useMigrateStoreTheme = (handleDone: () => void, handleFailed: () => void) =>
  useChange({
    subject: { key: 'themes', name: 'Your website' },
    send: migrateTheme,
    handleDone,
    handleFailed,
    // It may have been done all the same, which the shop's record then tells: nobody moves a shop twice.
    reload: () => reload(fetchStoreInfo()),
  });
