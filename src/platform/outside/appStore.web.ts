/*
 * Stands in for the store in a browser: the newest version is whatever was answered beforehand,
 * and null when nothing was, so no page is fetched.
 */
import { env } from '@/platform/env';
import type { AppStore } from './appStore';
import { outside } from './standIn';

/** `outside.answer('appStore.latestVersion', '2.0.0')` before the start brings the update page up. */
export const appStore: AppStore = {
  latestVersion: async () => (outside.record('appStore', 'latestVersion') as string | undefined) ?? null,
  installedVersion: () => env.APP_VERSION,
  listing: () => `${env.WEBSITE_URL}/store/apps/details?id=${env.APP_STORE_ID}&hl=en_US`,
};
