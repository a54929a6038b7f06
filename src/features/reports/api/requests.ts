/*
 * Asks the back end for one report: the tab's word goes into the path, the rest into its query
 * text, and the answer passes through `acceptedAnswer` before the caller gets it.
 */
import { Request } from '@/services/rest';
import { acceptedAnswer } from '@/utils/answer';
import { queryText } from '@/utils/url';
import { CUSTOMERS_TAB, FETCH_ANALYTICS_URL_V2, wordOf, type AnalyticsTab } from '../constants';
import type { AnalyticsDataset } from '../types';

/** Customers are those of all locations. */
export async function fetchAnalytics(
  tab: AnalyticsTab,
  from: string | undefined,
  to: string | undefined,
  dataset: string,
  locationId?: number,
  signal?: AbortSignal,
) {
  // With location 5 chosen, tab 0 passes on 5, while tab 2 has `location_id` undefined.
  const parameters = { from, to, dataset, location_id: tab === CUSTOMERS_TAB ? undefined : locationId };
  return acceptedAnswer(await Request.get<AnalyticsDataset>({ path: `${FETCH_ANALYTICS_URL_V2(wordOf(tab))}?${queryText(parameters)}`, signal }));
}
