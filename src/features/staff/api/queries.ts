import { QUERY_KEYS } from '@/constants/queryKeys';
import { queryKey } from '@/services/queryKey';
import { usePagedQuery } from '@/services/usePagedQuery';
import { listOf } from '@/utils/answer';
import { formatActivity } from '../logic/activities';
import type { StaffActivity } from '../types';
import { fetchStaffActivity } from './requests';

const kinds = {
  activity: { query: {}, shown: formatActivity },
  login: { query: { type: 'login' }, shown: (entries: StaffActivity[]) => entries },
} as const;

/**
 * What a member of staff did, or when they signed in. The answer doesn't say whether more follows: an empty page is the end. Pages with
 * nothing to show are passed over, for an empty list can't be scrolled to the next. `latest` asks once, for so many of the newest.
 */
export function useStaffActivities(id: number | undefined, kind: keyof typeof kinds, latest?: number) {
  const limit = latest ?? 50;
  const { query, shown } = kinds[kind];
  return usePagedQuery({
    queryKey: queryKey(QUERY_KEYS.ZAVLO_STAFF_ACTIVITIES, { id, kind, limit }),
    fetchPage: async (first = 1, signal) => {
      for (let page = first; ; page++) {
        const answer = await fetchStaffActivity(id!, { ...query, page, limit }, signal);
        const entries = answer && answer.success === true ? answer.activities?.data : undefined;
        if (!Array.isArray(entries)) throw new Error('The answer holds no activities');
        const data = shown(listOf(entries));
        if (latest || data.length > 0 || entries.length === 0) return { data, current_page: page, next_page_url: entries.length > 0 ? 'next' : null };
      }
    },
    pageOf: (page) => page,
    pageSize: 1,
    enabled: id !== undefined,
  });
}
