import { fetchAhead, queryCache } from '@/services/queryCache';
import type { StorefrontTheme } from '../types';
import { myThemesQuery, themesQuery } from './queries';

/**
 * After a theme was bought or put on the website. The shop's own are fetched even while no screen asks for them: what is on offer is shown
 * without those, and a theme that was just paid for must not be sold again. A load that began before doesn't know of it.
 */
export function refreshThemes() {
  void queryCache.invalidateQueries({ queryKey: themesQuery.queryKey });
  void fetchAhead(myThemesQuery);
}

/** After a theme was put on the website. At once: the merchant comes back to the list, where the theme before would still be the active one. */
export function keepActive(id: number | undefined) {
  queryCache.setQueryData(myThemesQuery.queryKey, (own?: StorefrontTheme[]) => own?.map((theme) => ({ ...theme, active: theme.id === id })));
  refreshThemes();
}
