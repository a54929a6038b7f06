/*
 * Runs the sync when asked and turns its reports into progress state, a toast where nothing gets
 * installed by this press, and calls to the caller's own handlers.
 */
import { useState } from 'react';
import { updates, type DownloadProgress, type SyncStatus } from '@/platform/outside/updates';
import { showToast } from '@/services/feedback';

/** Downloads the waiting update and restarts into it; `react` hears of each step. */
export function useInstall(react: Partial<Record<SyncStatus, () => void>>) {
  const [progress, setProgress] = useState<DownloadProgress>({ receivedBytes: 0, totalBytes: 0 });
  const performAction = () => {
    // A total of 100 makes the fraction 0/100 = 0 from the press on; the resting 0/0 would give
    // NaN.
    setProgress({ receivedBytes: 0, totalBytes: 100 });
    void updates.sync({
      isImmediate: true,
      onProgress: setProgress,
      onStatus: (status) => {
        if (status === 'installing') setProgress({ receivedBytes: 100, totalBytes: 100 });
        if (status === 'upToDate') showToast('Your app is already up to date!');
        if (status === 'inProgress') showToast('A sync is already in progress.');
        react[status]?.();
      },
    });
  };
  return { progress, performAction };
}
