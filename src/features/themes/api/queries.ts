import { useQuery, type QueryKey } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/constants/queryKeys';
import { endLoad, queryCache } from '@/services/queryCache';
import { queryKey } from '@/services/queryKey';
import { isOwned } from '../logic/owned';
import { fetchMySingleTheme, fetchMyThemes, fetchSingleTheme, fetchThemes } from './requests';

export const themesQuery = { queryKey: queryKey(QUERY_KEYS.ZAVLO_THEMES_LIST), queryFn: ({ signal }: { signal: AbortSignal }) => fetchThemes(signal)() };
/** Loaded to its end, without a signal, though its tab is left: what is on offer is shown without these. */
export const myThemesQuery = { queryKey: queryKey(QUERY_KEYS.ZAVLO_MY_THEMES_LIST), queryFn: fetchMyThemes() };

/** All that can be bought. */
export const useThemes = (enabled = true) => useQuery({ ...themesQuery, enabled, retry: 1 });
/** Those of the shop. Switched off it still follows what others have fetched. */
export const useMyThemes = (enabled = true) => useQuery({ ...myThemesQuery, enabled, retry: 1 });

const themeQuery = (id: number | undefined) => ({
  queryKey: queryKey(QUERY_KEYS.ZAVLO_THEME_BY_ID, { id }),
  queryFn: ({ signal }: { signal: AbortSignal }) => fetchSingleTheme(id ?? '', signal)(),
});
export const useSingleTheme = (id: number | undefined, enabled = true) => useQuery({ ...themeQuery(id), enabled: enabled && id !== undefined, retry: 1 });
export const useMySingleTheme = (id: number | undefined, enabled = true) =>
  useQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_MY_THEME_BY_ID, { id }),
    queryFn: ({ signal }) => fetchMySingleTheme(id ?? '', signal)(),
    enabled: enabled && id !== undefined,
    retry: 1,
  });

/** Keeps what was loaded outside the cache. A load that began before may not know of a payment. */
async function keep(key: QueryKey, answer: unknown) {
  await endLoad(key);
  queryCache.setQueryData(key, answer);
}

/** Whether the shop has bought a theme by now. What was loaded to find out shows everywhere. */
export async function isThemeBought(id: number) {
  const [theme, own] = await Promise.all([fetchSingleTheme(id)(), fetchMyThemes()()]);
  await Promise.all([keep(themeQuery(id).queryKey, theme), keep(myThemesQuery.queryKey, own)]);
  return isOwned(
    theme,
    own.find((one) => one.id === id),
  );
}
