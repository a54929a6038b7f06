import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';
import { addUpdatesStateChangeListener } from 'expo-updates/build/UpdatesEmitter';

/** A new version of the app's script. What its maker says of it travels in the `extra` of its manifest. */
export interface UpdatePackage {
  description: string;
  isMandatory: boolean;
}
export type SyncStatus = 'downloading' | 'installing' | 'failure' | 'upToDate' | 'inProgress';
export interface DownloadProgress {
  receivedBytes: number;
  totalBytes: number;
}
export interface SyncOptions {
  /** Restart into the new version as soon as it is there; otherwise it runs from the next start on, unless it is mandatory. */
  isImmediate?: boolean;
  onStatus?: (status: SyncStatus) => void;
  onProgress?: (progress: DownloadProgress) => void;
}
export interface UpdateService {
  check: () => Promise<UpdatePackage | null>;
  sync: (options?: SyncOptions) => Promise<void>;
}

async function check(): Promise<UpdatePackage | null> {
  if (!isEnabled) return null;
  const { isAvailable, manifest } = await checkForUpdateAsync();
  if (!isAvailable) return null;
  const extra = (manifest && 'extra' in manifest ? manifest.extra : {}) as Partial<UpdatePackage>;
  return { description: extra.description ?? '', isMandatory: extra.isMandatory === true };
}

let isSyncing = false;

// The service itself refuses a package whose signature doesn't fit the certificate that the app was built with.
async function sync({ isImmediate = false, onStatus, onProgress }: SyncOptions = {}): Promise<void> {
  if (isSyncing) {
    onStatus?.('inProgress');
    return;
  }
  isSyncing = true;
  const progress = addUpdatesStateChangeListener(({ context }) => {
    if (context.isDownloading) onProgress?.({ receivedBytes: Math.round(context.downloadProgress * 100), totalBytes: 100 });
  });
  try {
    const update = await check();
    if (!update) {
      onStatus?.('upToDate');
      return;
    }
    onStatus?.('downloading');
    await fetchUpdateAsync();
    onStatus?.('installing');
    if (isImmediate || update.isMandatory) await reloadAsync();
  } catch {
    onStatus?.('failure');
  } finally {
    isSyncing = false;
    progress.remove();
  }
}

export const updates: UpdateService = { check, sync };
