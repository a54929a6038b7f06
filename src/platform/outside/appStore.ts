import { env } from '@/platform/env';

export interface AppStore {
  /** The newest version that the store has for this phone; null when it doesn't tell. */
  latestVersion: () => Promise<string | null>;
  installedVersion: () => string;
  listing: () => string;
}

const listing = () => `https://play.google.com/store/apps/details?id=${env.APP_STORE_ID}&hl=en_US`;

export const appStore: AppStore = {
  // The store has no interface for this: the version stands in the data of its page.
  async latestVersion() {
    const page = await (await fetch(listing())).text();
    return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1] ?? null;
  },
  installedVersion: () => env.APP_VERSION,
  listing,
};
