import { dispatch } from '@/state/dispatch';
import { fetchAllStaffs, removeStaff, setChangedStaff } from '../state/actions';
import type { StaffMember } from '../types';

export const refreshStaff = () => dispatch(fetchAllStaffs());

/** The list shows a change at once and is then fetched again: until it comes, the old record would give a right back that was taken away. */
export function keepSavedMember(saved: StaffMember) {
  dispatch(setChangedStaff(saved));
  refreshStaff();
}

export function forgetRemovedMember(id: number) {
  dispatch(removeStaff(id));
  refreshStaff();
}
