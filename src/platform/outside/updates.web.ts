import { outside } from './standIn';
import type { SyncOptions, UpdatePackage, UpdateService } from './updates';

/** `outside.answer('updates.check', { description, isMandatory })` offers a package; `update.status` and `update.progress` play its installation. */
export const updates: UpdateService = {
  check: async () => (outside.record('updates', 'check') as UpdatePackage | undefined) ?? null,
  async sync({ isImmediate = false, onStatus, onProgress }: SyncOptions = {}) {
    outside.record('updates', 'sync', { isImmediate });
    if (onStatus) outside.on('update.status', onStatus);
    if (onProgress) outside.on('update.progress', onProgress);
  },
};
