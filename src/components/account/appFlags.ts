import { SET_APP_FLAGS_URL } from '@/constants/values';
import { env } from '@/platform/env';
import { queryCache } from '@/services/queryCache';
import { internalAPIResource } from '@/services/rest';
import type { AccountInfo, AppFlags, MobileUpdateFlag } from '@/state/settings/types';

export const APP_FLAGS_KEY = ['app_flags'] as const;

/** Stores what the account has been shown: always the whole of it. */
export const setAppFlags = (flags: AppFlags): Promise<unknown> => internalAPIResource().post(SET_APP_FLAGS_URL(), flags);

/**
 * The account's flags with `key` viewed just now, to be sent at once under `APP_FLAGS_KEY`. Marks sent earlier are in it even
 * while the account's record doesn't show them yet, or this one would undo them.
 */
export function withViewedFlag({ app_flags }: AccountInfo, key: string): AppFlags {
  const sent = queryCache.getMutationCache().findAll({ mutationKey: APP_FLAGS_KEY, predicate: ({ state }) => state.status !== 'error' });
  const viewed: MobileUpdateFlag = { status: 'viewed', app_version: env.APP_VERSION, viewed_at: new Date().toISOString() };
  const earlier = sent.map(({ state }) => (state.variables as AppFlags | undefined)?.mobile_updates);
  return { ...app_flags, mobile_updates: Object.assign({}, app_flags?.mobile_updates, ...earlier, { [key]: viewed }) };
}
