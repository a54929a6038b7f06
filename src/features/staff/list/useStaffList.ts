import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { ListState } from '@/services/usePagedQuery';
import { dispatch } from '@/state/dispatch';
import { useAppSelector } from '@/state/rootState';
import { UI_STATE_FETCHING_STAFFS } from '../constants';
import { fetchAllStaffs } from '../state/actions';
import type { StaffMember } from '../types';

/**
 * The staff as they were fetched last, and again each time that the list is opened: an invitation may have been accepted meanwhile. The worker fetches them, whoever asks, so that a load from before a change never ends after it. Each that
 * succeeds brings another list: one that ends with the same has failed.
 */
export function useStaffList(): ListState<StaffMember> {
  const staff = useAppSelector(({ staffaccount }) => staffaccount.storeStaffs);
  const isRefreshing = useAppSelector(({ staffaccount }) => staffaccount.uiState === UI_STATE_FETCHING_STAFFS);
  const [before, setBefore] = useState(staff);
  const refresh = useCallback(() => {
    setBefore(staff);
    dispatch(fetchAllStaffs());
  }, [staff]);
  const start = useEffectEvent(() => {
    if (!isRefreshing) dispatch(fetchAllStaffs());
  });
  // Before the first drawing, which would tell of a failure.
  useLayoutEffect(() => start(), []);
  const hasFailed = !isRefreshing && before === staff;
  return { rows: staff, isLoading: false, isRefreshing, failed: hasFailed ? (staff.length === 0 ? 'load' : 'refresh') : undefined, refresh };
}
