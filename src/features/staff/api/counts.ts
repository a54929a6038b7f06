import { AnalyticsConstants } from '@/constants/analyticsEvents';
import { trackEvent } from '@/services/analytics';
import type { Problem } from '@/services/rest';

/** Tells the statistics how a change of the staff ended. What was neither done nor refused counts as tried only. */
export function countsOf(change: 'INVITE' | 'EDIT' | 'DELETE') {
  const count = (end: 'SUCCESS' | 'FAILURE' | 'SUBMITTED', properties?: object) =>
    void trackEvent(AnalyticsConstants[`ZAVLO_STAFF_ACCOUNT_${change}_STAFF_${end}`], properties);
  return {
    countDone: (properties?: object) => {
      count('SUCCESS', properties);
      count('SUBMITTED');
    },
    countFailed: ({ kind }: Problem) => {
      if (kind !== 'undone') count('FAILURE');
      count('SUBMITTED');
    },
  };
}
