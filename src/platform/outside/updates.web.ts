/*
 * Plays the update service: `check` gives the answer that was set, and `sync` only connects the
 * caller's callbacks to events.
 */
import { outside } from './standIn';
import type { SyncOptions, UpdatePackage, UpdateService } from './updates';

const ignore = () => {};
let listening: (() => void)[] = [];

/** `outside.answer('updates.check', { description, isMandatory })` offers a package; `update.status` and `update.progress` play its installation. */
export const updates: UpdateService = {
  check: async () => (outside.record('updates', 'check') as UpdatePackage | undefined) ?? null,
  async sync({ isImmediate = false, onStatus = ignore, onProgress = ignore }: SyncOptions = {}) {
    outside.record('updates', 'sync', { isImmediate });
    // Drops the callbacks of the sync before, or one `update.status` would reach both. The promise
    // resolves at once, before any status is emitted.
    for (const stop of listening) stop();
    listening = [outside.on('update.status', onStatus), outside.on('update.progress', onProgress)];
  },
};
