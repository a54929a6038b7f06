import { fetchAhead, queryCache } from '@/services/queryCache';
import { myThemesQuery, themesQuery } from './queries';

/**
 * After a theme was bought or put on the website. The shop's own are fetched even while no screen asks for them: what is on offer is shown
 * without those, and a theme that was just paid for must not be sold again. A load that began before doesn't know of it.
 */
export function refreshThemes() {
  void queryCache.invalidateQueries({ queryKey: themesQuery.queryKey });
  void fetchAhead(myThemesQuery);
}
