import { QUERY_KEYS } from '@/constants/queryKeys';
import { refreshQueries } from '@/services/queryCache';
import { dispatch } from '../dispatch';
import { resolveStats } from './actions';

/** After whatever the home screen and the reports count was added or deleted: both tell of the same day. */
export function refreshFigures(): void {
  dispatch(resolveStats());
  refreshQueries(QUERY_KEYS.ZAVLO_ANALYTICS);
}
